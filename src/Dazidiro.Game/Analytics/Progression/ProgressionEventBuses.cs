/*
 * Gives milestones and tutorial steps a payload and a bus each, so that a listener can take one
 * kind without the other. The milestone payload uses the properties of its base, so a missing
 * context reads as an empty dictionary.
 */
namespace Dazidiro.Analytics;

/// <summary>One that everybody hears of who listens to their bus.</summary>
public sealed record ProgressionMilestoneEventPayload(string ProgressionMilestone, IReadOnlyDictionary<string, object>? Context = null)
    : ProgressionMilestonePayload(ProgressionMilestone, Context);

/// <summary>
/// The context must be given here, as nothing replaces a null.
/// </summary>
public sealed record TutorialEventPayload(string EventKey, IReadOnlyDictionary<string, object> Context) : IDataPlatformPayload
{
    public string GetEventName() => "Tutorial";
}

public interface IProgressionMilestoneEventBus : IDedicatedEventBus<ProgressionMilestoneEventPayload>;

public sealed class ProgressionMilestoneEventBus(IDisposer disposer)
    : AbstractDataPlatformPayloadEventBus<ProgressionMilestoneEventPayload>(disposer), IProgressionMilestoneEventBus;

public interface ITutorialEventBus : IDedicatedEventBus<TutorialEventPayload>;

public sealed class TutorialEventBus(IDisposer disposer) : AbstractDataPlatformPayloadEventBus<TutorialEventPayload>(disposer), ITutorialEventBus;
