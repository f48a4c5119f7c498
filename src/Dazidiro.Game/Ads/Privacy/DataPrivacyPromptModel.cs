using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.Ads;

/// <summary>Settles with the player what must be settled first, and then starts the game.</summary>
public sealed class DataPrivacyPromptModel(
    ISceneManagementService scenes, IDataPrivacyProcessor processor, IPlayerPrefs preferences, AppStartMetricsProvider metrics) : IInitializable
{
    public void Initialize()
    {
        metrics.MarkProgressionMilestone(AppStartProgression.PrivacyFlowStarted);
        processor.InitializePrivacyFlowAsync(string.IsNullOrWhiteSpace(preferences.SavegameId), Continue).Forget();
    }

    /// <summary>A frame later, as the game cannot begin while this scene is still being made.</summary>
    void Continue()
    {
        metrics.MarkProgressionMilestone(AppStartProgression.PrivacyFlowFinished);
        MainThread.Post(_ => scenes.InitializeGame());
    }
}
