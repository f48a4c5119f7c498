using Dazidiro.Engine.Composition;

namespace Dazidiro.App;

public sealed class InitSceneInitializer(ISceneManagementService sceneManagementService) : IInitializable
{
    public void Initialize() => sceneManagementService.InitializeGame();
}
