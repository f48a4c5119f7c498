using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.Ads;

/// <summary>Starts the game as soon as everything is settled with the player.</summary>
public sealed class DataPrivacyPromptModel(ISceneManagementService scenes, DataPrivacyInitializer privacy) : IInitializable
{
    /// <summary>What fails is reported and keeps nobody from playing. A frame later, as the game cannot begin while this scene is still being made.</summary>
    public void Initialize() => privacy.InitializeAsync().Handle(Do.Throw).FinallyContinueWith(Promise.NewFrame).Then(scenes.InitializeGame);
}
