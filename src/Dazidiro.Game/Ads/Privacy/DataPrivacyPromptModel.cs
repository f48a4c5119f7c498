using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.Ads;

/// <summary>Settles with the player what must be settled first, and then starts the game.</summary>
public sealed class DataPrivacyPromptModel(ISceneManagementService scenes, IDataPrivacyProcessor processor, IPlayerPrefs preferences) : IInitializable
{
    /// <summary>A frame later, as the game cannot begin while this scene is still being made.</summary>
    public void Initialize() =>
        processor.InitializePrivacyFlowAsync(string.IsNullOrWhiteSpace(preferences.SavegameId), () => MainThread.Post(_ => scenes.InitializeGame())).Forget();
}
