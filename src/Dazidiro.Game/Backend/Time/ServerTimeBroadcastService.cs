/*
 * Polls the service's clock and the time of its last answer once a second, and publishes both as
 * properties.
 */
using System.Reactive.Concurrency;
using System.Reactive.Linq;

namespace Dazidiro.Backend;

/// <summary>The service's clock for whoever follows it: a new value each second.</summary>
public interface IServerTimeBroadcastService
{
    IReadOnlyReactiveProperty<DateTime> LastServerTime { get; }
    IReadOnlyReactiveProperty<DateTime> SecondPrecisionUtcNow { get; }
}

public sealed class ServerTimeBroadcastService(IServerTimeService serverTime, IScheduler scheduler, IDisposer disposer) : IServerTimeBroadcastService
{
    /// <summary>
    /// Stays DateTime.MinValue until the service has first told its time.
    /// </summary>
    public IReadOnlyReactiveProperty<DateTime> LastServerTime { get; } = EverySecond(() => serverTime.LastServerTime, scheduler, disposer);
    /// <summary>
    /// Refreshed by the second but not rounded, so the value may carry fractions.
    /// </summary>
    public IReadOnlyReactiveProperty<DateTime> SecondPrecisionUtcNow { get; } = EverySecond(() => serverTime.UtcNow, scheduler, disposer);

    /// <summary>
    /// Reads once at creation, so nobody waits a second for a first value.
    /// </summary>
    static ReactiveProperty<DateTime> EverySecond(Func<DateTime> read, IScheduler scheduler, IDisposer disposer) =>
        Observable.Interval(TimeSpan.FromSeconds(1), scheduler).Select(_ => read()).ToReactiveProperty(read()).AddTo(disposer);
}
