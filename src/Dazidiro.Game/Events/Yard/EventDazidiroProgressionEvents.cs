/*
 * Adds the event id, the milestone and the state of the statue to what is reported from the event
 * yard. EventDazidiroProgressionEventFactory wraps the common factory: its Create methods pass the
 * payload through AddEventDazidiroContext, which returns an extended copy. Its constructor
 * registers the same three keys for UI interactions and keeps two of them up to date.
 * EventDazidiroProgressionEventModel watches the current milestone and publishes what the factory
 * makes of it. The installer binds both next to the general progression models.
 */
using System.Reactive.Linq;
using Dazidiro.Analytics;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Progression;
using static Dazidiro.Analytics.ProgressionEventContext;

namespace Dazidiro.Events;

/// <summary>Says of everything that is reported from the event yard which event it was and how far the player is in it.</summary>
public interface IEventDazidiroProgressionEventFactory : IProgressionEventFactory;

public sealed class EventDazidiroProgressionEventFactory : IEventDazidiroProgressionEventFactory
{
    /// <summary>
    /// Asked for by its class and not as IProgressionEventFactory, since this class implements that
    /// interface as well.
    /// </summary>
    readonly ProgressionEventFactory factory;
    readonly IEventDazidiroModel currentEvent;
    readonly IPermanentEventStatueBoostModel statue;
    readonly IMilestoneModel milestones;

    public EventDazidiroProgressionEventFactory(
        ProgressionEventFactory factory, IEventDazidiroModel currentEvent, IPermanentEventStatueBoostModel statue, IMilestoneModel milestones,
        IUiInteractionPayloadRegistry touches, IDisposer disposer)
    {
        (this.factory, this.currentEvent, this.statue, this.milestones) = (factory, currentEvent, statue, milestones);
        // Registered once, while the two values below can change during the event and are
        // registered again with each change.
        touches.RegisterKeyValue(EventDazidiroPombrookId, currentEvent.MetaModel.Id, disposer);
        milestones.CurrentMilestone.Subscribe(milestone => touches.RegisterKeyValue(EventDazidiroCurrentMilestone, milestone.Id, disposer)).AddTo(disposer);
        statue.IsActive.Subscribe(isActive => touches.RegisterKeyValue(EventDazidiroPurchasedStatue, isActive, disposer)).AddTo(disposer);
    }

    public Task<ProgressionMilestoneEventPayload> CreateStationUnlockMilestonePayload(StationType stationType, int stationId) =>
        AddEventDazidiroContext(factory.CreateStationUnlockMilestonePayload(stationType, stationId));

    public Task<ProgressionMilestoneEventPayload> CreateMissionCompletionMilestonePayload(int missionId) =>
        AddEventDazidiroContext(factory.CreateMissionCompletionMilestonePayload(missionId));

    public Task<ProgressionMilestoneEventPayload> CreateMilestoneCompletionMilestonePayload(int milestoneId) =>
        AddEventDazidiroContext(factory.CreateMilestoneCompletionMilestonePayload(milestoneId));

    /// <summary>
    /// Works on the task, so that the three methods above need not wait themselves; if the creation
    /// fails, the await passes the exception on to the caller.
    /// </summary>
    async Task<ProgressionMilestoneEventPayload> AddEventDazidiroContext(Task<ProgressionMilestoneEventPayload> creation)
    {
        var payload = await creation;
        // The values are read after the await, so they show the state at that time. The context is
        // copied, which leaves the first payload as it was, and a key that is already there is
        // overwritten. If the highest completed milestone is 4, the current one is given as 5.
        return new(payload.ProgressionMilestone + ProgressionEvent.EventDazidiroSuffix, new Dictionary<string, object>(payload.Context)
        {
            [EventDazidiroPombrookId] = currentEvent.MetaModel.Id,
            [EventDazidiroCurrentMilestone] = milestones.HighestCompletedMilestoneId + 1,
            [EventDazidiroPurchasedStatue] = statue.IsActive.Value,
        });
    }
}

/// <summary>Reports each milestone of the event that is reached.</summary>
public sealed class EventDazidiroProgressionEventModel(
    IEventDazidiroProgressionEventFactory factory, IProgressionMilestoneEventBus bus, IMilestoneModel milestones, IDisposer disposer) : IInitializable
{
    /// <summary>
    /// Compares ids alone, so a milestone that changes without a higher id is not reported.
    /// </summary>
    public void Initialize() => milestones.CurrentMilestone.Select(milestone => milestone.Id).RegisterIncrease()
        .SubscribeBlind(Report).AddTo(disposer);

    /// <summary>
    /// The id is read here and not taken from the stream. It is fixed before the await, so a
    /// milestone that follows meanwhile does not change it.
    /// </summary>
    async Task Report() => bus.Publish(await factory.CreateMilestoneCompletionMilestonePayload(milestones.CurrentMilestone.Value.Id));
}

/// <summary>Event yard, while there is an event.</summary>
public sealed class EventDazidiroAnalyticsEventLevelInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<EventDazidiroProgressionEventFactory>();
        binder.Bind<MarketingProgressionEventModel>();
        binder.Bind<ProgressionEventModel>();
        binder.Bind<EventDazidiroProgressionEventModel>();
    }
}
