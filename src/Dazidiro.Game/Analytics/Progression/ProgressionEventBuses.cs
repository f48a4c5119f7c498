namespace Dazidiro.Analytics;

/// <summary>The player has come to a point that is counted.</summary>
public sealed record ProgressionMilestoneEventPayload(string ProgressionMilestone, IReadOnlyDictionary<string, object> Context) : IDataPlatformPayload
{
    public string GetEventName() => nameof(DataPlatformEventName.ProgressionMilestone);
}

public sealed record TutorialEventPayload(string EventKey, IReadOnlyDictionary<string, object> Context) : IDataPlatformPayload
{
    public string GetEventName() => "Tutorial";
}

public interface IProgressionMilestoneEventBus : IDedicatedEventBus<ProgressionMilestoneEventPayload>;

public sealed class ProgressionMilestoneEventBus(IDisposer disposer)
    : AbstractDataPlatformPayloadEventBus<ProgressionMilestoneEventPayload>(disposer), IProgressionMilestoneEventBus;

public interface ITutorialEventBus : IDedicatedEventBus<TutorialEventPayload>;

public sealed class TutorialEventBus(IDisposer disposer) : AbstractDataPlatformPayloadEventBus<TutorialEventPayload>(disposer), ITutorialEventBus;
