/*
 * Decides anew at session start, when the number of stored events changes and with every tick of
 * the server's seconds. Update takes the unfinished event that starts first and makes it current,
 * or waits for its announcement; if there is none, it removes a current one that is over. The
 * choice lies in activeEvent and its id in CurrentEventId, from which Initialize takes it up
 * again. What a run subscribes to belongs to activeEventLifecycle.
 */
using System.Reactive.Linq;
using Dazidiro.Backend;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Remote;

/// <summary>
/// Says which event of a kind is the current one: the earliest that is announced, or that the player has begun and not yet
/// finished. What is over is forgotten.
/// </summary>
public sealed class ActiveEventDecisionModel<TPersistence, TMetaPersistence, TRemoteEventModel, TAppearance>(
    IRemoteEventPersistenceCollection<TPersistence, TAppearance> events, IRemoteEventScheduler<TRemoteEventModel> eventScheduler,
    IServerTimeService serverTimeService, IServerTimeBroadcastService serverTimeBroadcastService, ISessionService sessionService,
    ICustomLifecycle activeEventLifecycle, IDisposer disposer) : IInitializable
    where TPersistence : class, IRemoteEventPersistence<TMetaPersistence>
    where TMetaPersistence : IRemoteEventMetaPersistence
    where TRemoteEventModel : class, IRemoteEventModel
{
    readonly ReactiveProperty<TPersistence?> activeEvent = new ReactiveProperty<TPersistence?>(null).AddTo(disposer);

    DateTime Now => serverTimeService.UtcNow;

    public void Initialize()
    {
        activeEvent.Value = events.GetEventById(events.CurrentEventId.Value);
        var count = events.AllCurrentAndFutureEvents.ObserveCountChanged(notifyCurrentCount: true);
        sessionService.OnSessionStart.Select(_ => 0).Merge(count).Merge(serverTimeBroadcastService.SecondPrecisionUtcNow.Select(_ => 0))
            .Subscribe(_ => Update()).AddTo(disposer);
        count.CombineUsingB(activeEvent).Subscribe(active =>
        {
            // The event has already gone from the collection, so the choice is cleared and nothing
            // is deleted.
            if (active is not null && !events.AllCurrentAndFutureEvents.ContainsKey(active.MetaPersistence.Id)) Clear();
        }).AddTo(disposer);
    }

    void Update()
    {
        // Drops the timer or subscription of the last run; otherwise every second would add
        // another.
        activeEventLifecycle.Reset();
        if (events.AllCurrentAndFutureEvents.Values.Where(IsCandidate).MinBy(candidate => candidate.MetaPersistence.StartAtUtc) is { } next)
        {
            if (IsActive(next)) MakeCurrent(next);
            else WaitFor(next);
        }
        else if (activeEvent.Value is { } over && ShouldFinish(over)) RemoveCurrent();
    }

    void MakeCurrent(TPersistence next)
    {
        activeEvent.Value = next;
        events.CurrentEventId.Value = next.MetaPersistence.Id;
        eventScheduler.State.Subscribe(_ =>
        {
            // A new scheduler state may mean the end of the event; if so, it is removed and the
            // next one chosen.
            if (activeEvent.Value is not { } current || !ShouldFinish(current)) return;
            RemoveCurrent();
            Update();
        }).AddTo(activeEventLifecycle);
    }

    void WaitFor(TPersistence next)
    {
        if (activeEvent.Value is { } over && ShouldFinish(over)) RemoveCurrent();
        // The clock is read again here, so the announcement may have just passed; the wait is then
        // zero instead of negative.
        var wait = next.MetaPersistence.AnnounceAtUtc - Now;
        Observable.Timer(SystemTimeUtility.MaxTime(wait, TimeSpan.Zero), MainThread.UnscaledScheduler).Subscribe(_ => Update()).AddTo(activeEventLifecycle);
    }

    void RemoveCurrent()
    {
        // Goes first, so that a change of count caused by the deletion finds no active event.
        Clear();
        events.DeleteCurrentEventPersistence();
    }

    void Clear()
    {
        activeEventLifecycle.Reset();
        activeEvent.Value = null;
    }

    bool EndsLater(TPersistence saved) => Now < saved.MetaPersistence.EndAtUtc;
    /// <summary>
    /// Taking part outweighs the dates: such an event stays active after its end until it is fully
    /// done.
    /// </summary>
    bool IsActive(TPersistence saved) => saved.HasParticipatedInEvent.Value || saved.MetaPersistence.AnnounceAtUtc <= Now && EndsLater(saved);
    bool IsCandidate(TPersistence saved) => !saved.IsEventFullyDone.Value && (EndsLater(saved) || saved.HasParticipatedInEvent.Value);
    /// <summary>
    /// For an end at 12:00, an event without participation may go from 12:00 on, and so may a
    /// finished one. One finished at 11:00 is no candidate any more, but is not removed before
    /// 12:00; one begun and unfinished stays.
    /// </summary>
    bool ShouldFinish(TPersistence saved) => !EndsLater(saved) && (saved.IsEventFullyDone.Value || !saved.HasParticipatedInEvent.Value);
}
