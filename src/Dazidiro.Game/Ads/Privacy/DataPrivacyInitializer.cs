using Dazidiro.Analytics;
using Dazidiro.Frame;

namespace Dazidiro.Ads;

/// <summary>Settles with the player what must be settled first. How long he takes for that is measured apart from loading.</summary>
public sealed class DataPrivacyInitializer(IDataPrivacyProcessor processor, IClientMetadata client, AppStartMetricsProvider metrics)
{
    /// <returns>Resolved when he has answered, and also if he could not be asked.</returns>
    public IPromise InitializeAsync()
    {
        metrics.MarkProgressionMilestone(AppStartProgression.PrivacyFlowStarted);
        return Promise.Create(resolver =>
                processor.InitializePrivacyFlowAsync(isFirstTimeInstall: string.IsNullOrWhiteSpace(client.SavegameId), resolver.Resolve).Forget())
            .Then(() => metrics.MarkProgressionMilestone(AppStartProgression.PrivacyFlowFinished));
    }
}
