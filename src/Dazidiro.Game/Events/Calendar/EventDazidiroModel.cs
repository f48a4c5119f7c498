/*
 * Keeps the player's part in one event: participation, popup flags, cash tracking and the yard's
 * preparation. The event state switches TrackCash through a subscription made in the constructor,
 * while callers report start and end. Flags are read from and written to the persistence and not
 * copied here. The first start prepares the yard before participation is recorded; the end
 * disposes the cash tracker.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Remote;
using Dazidiro.Savegames;

namespace Dazidiro.Events;

public sealed class EventDazidiroModel : IEventDazidiroModel
{
    public sealed class Factory(CustomFactory factory)
        : CustomFactory<EventDazidiroPersistence, IDisposer, IEventDazidiroModel, EventDazidiroModel>(factory);

    readonly EventDazidiroPersistence persistence;
    readonly IStageCurrencyTrackerRepository trackers;
    readonly IIdleBoltCollectionPersistence idleBolts;
    readonly EventYardCleanup cleanup;
    readonly EventRestarts restarts;
    readonly IPlayerPrefs preferences;
    readonly ITimeService time;

    public EventDazidiroModel(
        EventDazidiroPersistence persistence, IDisposer disposer, IFactory<EventDazidiroPersistence, IDisposer, IEventDazidiroMetaModel> metaModels,
        EventAutoPopupTriggerModel<EventDazidiroAnnouncementPanelView>.IFactory popups, IStageCurrencyTrackerRepository trackers,
        IIdleBoltCollectionPersistence idleBolts, EventYardCleanup cleanup, EventRestarts restarts, IPlayerPrefs preferences, ITimeService time)
    {
        (this.persistence, this.trackers, this.idleBolts, this.cleanup) = (persistence, trackers, idleBolts, cleanup);
        (this.restarts, this.preferences, this.time) = (restarts, preferences, time);
        // Has to come before the lines below, because State reads through it.
        DazidiroMetaModel = metaModels.Create(persistence, disposer);
        // Reduced to on or off before duplicates are dropped, so a move between two states other
        // than Active does not stop tracking again.
        State.Select(state => state == EventState.Active).DistinctUntilChanged().Subscribe(TrackCash).AddTo(disposer);
        // Once both popups have been seen there is nothing left to trigger.
        if (!Flags.HasSeenEventStartPopup.Value || !Flags.HasSeenEventEndedPopup.Value)
            popups.Create(State, Flags, FeatureId.EventDazidiro, disposer);
    }

    public StageId StageId => persistence.StageId;
    public IEventDazidiroMetaModel DazidiroMetaModel { get; }
    public IEventMetaModel MetaModel => DazidiroMetaModel.EventMetaModel;
    public IReadOnlyReactiveProperty<EventState> State => MetaModel.State;
    public IReactiveProperty<MilestoneSavegame> CurrentMilestoneSavegame => persistence.CurrentMilestone;
    public IReadOnlyReactiveProperty<bool> HasSeenEventEndedPopup => Flags.HasSeenEventEndedPopup;
    public bool HasParticipatedInEvent => Flags.HasParticipatedInEvent.Value;
    public int LastPaidMilestone => restarts.GetLastPaidMilestone(MetaModel.Id);

    IEventFlagPersistence Flags => persistence.FlagPersistence;

    public void SetEventAsStarted()
    {
        // The flag is what tells a first start from a later one, so it is set only after the
        // preparation. A second call finds it set and leaves the yard alone.
        if (!HasParticipatedInEvent) PrepareFirstStart();
        Flags.HasParticipatedInEvent.Value = true;
    }

    public void SetEventAsEnded()
    {
        // For a player who never took part nothing is noted, yet the event is still marked as
        // done.
        if (HasParticipatedInEvent) restarts.NoteBeforeCleanup(persistence);
        Flags.IsEventFullyDone.Value = true;
        trackers.TryDisposeTracker(StageId, CurrencyType.Cash);
    }

    public void MarkEventStartPopupAsSeen() => Flags.HasSeenEventStartPopup.Value = true;
    public void MarkEventEndPopupAsSeen() => Flags.HasSeenEventEndedPopup.Value = true;

    /// <summary>The yard may go on for a moment after the end, but not towards a milestone.</summary>
    void TrackCash(bool isOn)
    {
        // Stopping leaves the tracker in place; it is disposed only at the end of the event or
        // before a first start.
        if (isOn) trackers.TryStartTracking(StageId, CurrencyType.Cash);
        else trackers.TryStopTracking(StageId, CurrencyType.Cash);
    }

    /// <summary>An earlier event may have been left before it was cleared away.</summary>
    void PrepareFirstStart()
    {
        // The order counts: TakeYard comes before the cleanup and BringBack after it. The other
        // way round, the cleanup would run over what had just been brought back.
        restarts.TakeYard(StageId);
        trackers.TryDisposeTracker(StageId, CurrencyType.Cash);
        cleanup.Run(StageId).Forget(); // the balance is at hand: nothing waits
        restarts.BringBack(MetaModel.Id, StageId);
        // Sets the last collection to now, so that time since a collection in an earlier event
        // does not count.
        idleBolts.GetOrAdd(StageId).LastIdleBoltCollectionTime.Value = time.UtcNow;
        // The earliest date there is, so any waiting time measured from the last showing has
        // already passed.
        preferences.EventDazidiroIdleBoltPopupLastShowTime = DateTime.MinValue;
    }
}
