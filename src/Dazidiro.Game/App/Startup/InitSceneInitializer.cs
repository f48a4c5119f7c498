using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.App;

public sealed class InitSceneInitializer(ISceneManagementService sceneManagementService) : IInitializable
{
    public void Initialize() => sceneManagementService.InitializeGame();
}
