/*
 * Wires the event into three contexts. The game context holds the calendar, entrance, payout,
 * cleanup and completion flow, which have to outlive a change of yard; a main yard gets the
 * bubble; the event yard gets missions, milestones, wheel and cheats. The event yard's installer
 * takes the current event and its saved state from the game context and binds them for the rest,
 * so the game installer has to have run before it.
 */
using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Progression;
using Dazidiro.Remote;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>Game context: the calendar of the event yard, its announcement and its end.</summary>
public sealed class EventDazidiroGameInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // Brings in the feature model and the event records that the yard's own installer asks for
        // later.
        binder.Install<EventDazidiroRemoteEventInstaller>();
        binder.Bind<EventYardEntrance>();
        binder.Bind<EventYardCleanup>();
        binder.Bind<EventPayout>();
        // Its constructor takes the cleanup and the payout bound above.
        binder.Bind<EventDazidiroCompletionFlow>();
        // The same view type is pooled in the yard too, under another id. Whoever asks for a pool
        // has to name the matching one.
        binder.BindViewPoolWithId<EventDazidiroMilestoneRewardView>(EventDazidiroMilestoneRewardViewType.WithBottomNumber);
        binder.BindPanel<EventDazidiroAnnouncementPanelController, EventDazidiroAnnouncementPanelView>();
    }
}

/// <summary>
/// Holds the chain from what the service sends to a running event: validator and repository for the
/// incoming data, factories for the models, then the scheduler, the decision on the active event
/// and the feature model.
/// </summary>
public sealed class EventDazidiroRemoteEventInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<EventDazidiroRemoteEventValidator>();
        binder.Bind<EventDazidiroAppearanceFactory>();
        binder.Bind<EventRepository<EventDazidiroAppearance>>().With(RemoteEventKeys.EventDazidiro);
        binder.Bind<EventStateProvider.Factory>();
        binder.Bind<EventMetaModel<EventDazidiroMetaPersistence>.Factory>();
        binder.Bind<EventAutoPopupTriggerModel<EventDazidiroAnnouncementPanelView>.Factory>();
        binder.Bind<EventDazidiroMetaModel.Factory>();
        binder.Bind<EventRestarts>().Eager();
        binder.Bind<EventDazidiroModel.Factory>();
        binder.Bind<RemoteEventScheduler<IEventDazidiroModel, EventDazidiroPersistence, EventDazidiroAppearance>>();
        binder.Bind<ActiveEventDecisionModel<EventDazidiroPersistence, EventDazidiroMetaPersistence, IEventDazidiroModel, EventDazidiroAppearance>>();
        binder.Bind<EventDazidiroFeatureModel>().Eager();
    }
}

/// <summary>Context of a junkyard of the main progression.</summary>
public sealed class EventDazidiroAnnouncementInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<EventDazidiroBubbleView>();
        binder.Bind<EventDazidiroBubbleController>();
    }
}

/// <summary>Context of the event yard. Without an event it is a yard with nothing to do.</summary>
public sealed class EventDazidiroLevelSceneInstaller(
    IEventDazidiroFeatureModel feature, IRemoteEventPersistenceCollection<EventDazidiroPersistence, EventDazidiroAppearance> events,
    IMissionDataProvider missionData, ILogger logger) : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // Between events nothing below is bound, so code in this context can't count on an event
        // model being there.
        if (feature.Current.Value.FirstOrDefault() is not { } current) return;
        binder.Make(_ => current);
        // The model comes from the feature, the saved state from the collection by its current id.
        // If the second is missing, the model stays bound but missions, wheel and cheats are left
        // out.
        if (events.GetEventById(events.CurrentEventId.Value) is not { } persistence)
        {
            logger.Error("Can not find persistence for {0}, RNG model initialize failed!", events.CurrentEventId.Value);
            return;
        }
        // Bound under its narrow interface, ahead of the installers whose classes ask for it, such
        // as the cheat container.
        binder.Make<IEventDazidiroPersistence>(_ => persistence);

        binder.Bind<EventDazidiroMilestoneDataProvider>();
        binder.Bind<RepeatingMissionDataProvider>();
        // Hands over the provider that this installer was given, so the event's own provider can
        // build on it.
        binder.Bind<EventMissionDataProvider>().With(missionData);
        // Milestones are measured in cash, and the last one is not repeated once it has been
        // reached.
        binder.Bind<EventCurrencyMilestoneTrackingStrategy>()
            .With(new EventCurrencyMilestoneTrackingStrategy.Setting(CurrencyType.Cash, RepeatLastMilestone: false));
        binder.Bind<EventMilestoneRecorder>();
        binder.Bind<EventDazidiroMissionCollectionModel>();
        binder.Bind<PermanentEventStatueBoostModel>().Eager();
        binder.Bind<EventDazidiroInitializationModel>();
        binder.Install<EventDazidiroAnalyticsEventLevelInstaller>();
        binder.Install<LuckyWheelInstaller>();
        binder.Install<EventDazidiroMissionsUiLevelInstaller>();
        // Installed after the early returns, because its cheats need the saved event state.
        binder.Install<EventDazidiroCheatInstaller>();
    }
}

/// <summary>What the HUD and the yard show only at the event.</summary>
public sealed class EventDazidiroMissionsUiLevelInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Install<MissionItemsUiInstaller>();
        binder.Bind<EventMilestoneBar>();
        binder.Bind<EventDazidiroMissionMilestoneController>();
        // The plain variant for the yard, next to the numbered one of the game context.
        binder.BindViewPoolWithId<EventDazidiroMilestoneRewardView>(EventDazidiroMilestoneRewardViewType.Simple);
        binder.BindPanel<EventDazidiroMilestoneRewardPanelController<EventDazidiroMilestoneOverviewPanelView>, EventDazidiroMilestoneOverviewPanelView>();
        binder.Bind<EventDazidiroInfoView>();
        binder.Bind<EventDazidiroInfoController>();
        binder.Bind<EventStatueView>();
    }
}
