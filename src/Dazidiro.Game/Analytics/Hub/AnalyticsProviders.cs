namespace Dazidiro.Analytics;

// Who wants to hear of a kind of event.

public interface IEconomyAnalyticsProvider
{
    void OnEconomyTransactionEvent(EconomyTransactionPayload eventPayload);
}

public interface IPrivacyStateChangedAnalyticsProvider
{
    void OnPrivacyStateChangedEvent(PrivacyStateChangedPayload eventPayload);
}

public interface ILevelSwitchedAnalyticsProvider
{
    void OnLevelSwitched(LevelSwitchedPayload levelSwitchedPayload);
}

public interface IProgressionMilestoneAnalyticsProvider
{
    void OnProgressionMilestoneEvent(ProgressionMilestoneEventPayload eventPayload);
}

public interface IGenericAnalyticsProvider
{
    void OnGenericEvent(IDataPlatformPayload eventPayload);
}

/// <summary>Named events with a few words, for those who pay for advertisements.</summary>
public interface IMarketingAnalyticsProvider
{
    void TrackEvent(string name, IReadOnlyDictionary<string, string>? payload = null);
    void TrackEvent(string name, IReadOnlyDictionary<string, object> payload);
}

/// <summary>For those who foretell how long a player stays: what they said of him, and how well the game ran.</summary>
public interface IMistravenAnalyticsProvider
{
    void OnMistravenEvent(IDataPlatformPayload eventPayload);
}

/// <summary>Has the game's own analytics client note everything down.</summary>
public sealed class DataPlatformAnalyticsProvider(IDataPlatformSdk client)
    : IEconomyAnalyticsProvider, IPrivacyStateChangedAnalyticsProvider, ILevelSwitchedAnalyticsProvider, IProgressionMilestoneAnalyticsProvider,
        IGenericAnalyticsProvider, IMistravenAnalyticsProvider
{
    public void OnEconomyTransactionEvent(EconomyTransactionPayload eventPayload) => client.Publish(eventPayload);
    public void OnPrivacyStateChangedEvent(PrivacyStateChangedPayload eventPayload) => client.Publish(eventPayload);
    public void OnLevelSwitched(LevelSwitchedPayload levelSwitchedPayload) => client.Publish(levelSwitchedPayload);
    public void OnProgressionMilestoneEvent(ProgressionMilestoneEventPayload eventPayload) => client.Publish(eventPayload);
    public void OnGenericEvent(IDataPlatformPayload eventPayload) => client.Publish(eventPayload);
    public void OnMistravenEvent(IDataPlatformPayload eventPayload) => client.Publish(eventPayload);
}
