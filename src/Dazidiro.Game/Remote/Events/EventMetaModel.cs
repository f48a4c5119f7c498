/*
 * Turns the saved dates of an event into a live state and two countdowns. Each tick of the server
 * time, and each change of the two player flags, recalculates all three in one subscription. The
 * state itself is decided by the IEventStateProvider; this class only feeds it and publishes the
 * answer. The properties end with the disposer handed to the constructor.
 */
using System.Reactive.Linq;
using Dazidiro.Backend;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Remote;

/// <summary>When an event takes place, and where it stands now.</summary>
public interface IEventMetaModel
{
    string Id { get; }
    DateTime AnnounceAtUtc { get; }
    DateTime StartAtUtc { get; }
    DateTime EndAtUtc { get; }
    IReadOnlyReactiveProperty<EventState> State { get; }
    IReadOnlyReactiveProperty<double> StartsInSeconds { get; }
    IReadOnlyReactiveProperty<double> EndsInSeconds { get; }
}

public sealed class EventMetaModel<TMetaPersistence> : IEventMetaModel where TMetaPersistence : IRemoteEventMetaPersistence
{
    public interface IFactory : IFactory<IRemoteEventPersistence<TMetaPersistence>, IEventStateProvider, IDisposer, IEventMetaModel>;

    public sealed class Factory(CustomFactory factory)
        : CustomFactory<IRemoteEventPersistence<TMetaPersistence>, IEventStateProvider, IDisposer, IEventMetaModel, EventMetaModel<TMetaPersistence>>(
            factory), IFactory;

    readonly TMetaPersistence meta;
    readonly ReactiveProperty<EventState> state;
    readonly ReactiveProperty<double> startsInSeconds, endsInSeconds;

    public EventMetaModel(
        IRemoteEventPersistence<TMetaPersistence> persistence, IEventStateProvider eventStateProvider, IDisposer disposer,
        IServerTimeBroadcastService serverTimeBroadcastService)
    {
        meta = persistence.MetaPersistence;
        state = new ReactiveProperty<EventState>(EventState.Inactive).AddTo(disposer);
        startsInSeconds = new ReactiveProperty<double>(0).AddTo(disposer);
        endsInSeconds = new ReactiveProperty<double>(0).AddTo(disposer);
        // CombineLatest stays silent until the clock and both flags have each given a value. Until
        // then the state is Inactive and both countdowns are 0.
        serverTimeBroadcastService.SecondPrecisionUtcNow
            .CombineLatest(persistence.HasParticipatedInEvent, persistence.IsEventFullyDone)
            .Subscribe((now, started, ended) =>
            {
                // The countdowns are set before the state, so whoever reacts to a new state reads
                // seconds of the same tick. Max keeps them from going negative: 30 seconds before
                // the start gives 30, 10 seconds after it gives 0.
                startsInSeconds.Value = Math.Max(0, (StartAtUtc - now).TotalSeconds);
                endsInSeconds.Value = Math.Max(0, (EndAtUtc - now).TotalSeconds);
                state.Value = eventStateProvider.GetState(now, started, ended);
            }).AddTo(disposer);
    }

    public string Id => meta.Id;
    /// <summary>
    /// The dates are read from the persistence at each call, so a date moved by
    /// UpdateFromRemoteEvent counts from the next recalculation on.
    /// </summary>
    public DateTime AnnounceAtUtc => meta.AnnounceAtUtc;
    public DateTime StartAtUtc => meta.StartAtUtc;
    public DateTime EndAtUtc => meta.EndAtUtc;
    public IReadOnlyReactiveProperty<EventState> State => state;
    public IReadOnlyReactiveProperty<double> StartsInSeconds => startsInSeconds;
    public IReadOnlyReactiveProperty<double> EndsInSeconds => endsInSeconds;
}
