/*
 * Compares the service's clock with its last reading once a second and tells subscribers the
 * difference. That is about 1, but a clock set forward by 300 seconds gives one update of about
 * 301, and one set back gives a negative value.
 */
using System.Reactive;
using System.Reactive.Concurrency;
using System.Reactive.Linq;
using System.Reactive.Subjects;

namespace Dazidiro.Backend;

/// <summary>How far the service's clock moves from second to second. A correction of that clock is part of it.</summary>
public interface IServerDeltaTimeProvider
{
    float DeltaTime { get; }
    IObservable<Unit> OnUpdate { get; }
}

public sealed class ServerDeltaTimeProvider : IServerDeltaTimeProvider
{
    readonly Subject<Unit> onUpdate = new();
    DateTime timeLastUpdate;

    public ServerDeltaTimeProvider(IServerTimeService serverTime, IScheduler scheduler, IDisposer disposer)
    {
        timeLastUpdate = serverTime.UtcNow;
        Observable.Interval(TimeSpan.FromSeconds(1), scheduler).SubscribeBlind(() =>
        {
            var now = serverTime.UtcNow;
            DeltaTime = (float)(now - timeLastUpdate).TotalSeconds;
            // Updated before subscribers are told, so that the next difference starts from this
            // reading.
            timeLastUpdate = now;
            onUpdate.OnNext(Unit.Default);
        }).AddTo(disposer);
    }

    public float DeltaTime { get; private set; }
    public IObservable<Unit> OnUpdate => onUpdate;
}
