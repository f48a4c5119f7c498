using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.Ads;

/// <summary>Starts the game as soon as everything is settled with the player.</summary>
public sealed class DataPrivacyPromptModel(ISceneManagementService scenes, DataPrivacyInitializer privacy) : IInitializable
{
    /// <summary>A frame later, as the game cannot begin while this scene is still being made.</summary>
    public void Initialize() => privacy.InitializeAsync().OnMainThread().Then(scenes.InitializeGame, Do.Throw);
}
