using Dazidiro.Analytics;
using Dazidiro.Frame;

namespace Dazidiro.Ads;

/// <summary>Settles with the player what must be settled first. How long he takes for that is measured apart from loading.</summary>
public sealed class DataPrivacyInitializer(IDataPrivacyProcessor processor, IClientMetadata client, AppStartMetricsProvider metrics)
{
    /// <returns>Completes when he has answered, and also if he could not be asked.</returns>
    public async Task InitializeAsync()
    {
        metrics.MarkProgressionMilestone(AppStartProgression.PrivacyFlowStarted);
        var settled = new TaskCompletionSource();
        await processor.InitializePrivacyFlowAsync(isFirstTimeInstall: string.IsNullOrWhiteSpace(client.SavegameId), settled.SetResult);
        await settled.Task;
        metrics.MarkProgressionMilestone(AppStartProgression.PrivacyFlowFinished);
    }
}
