/*
 * Counts down to an end by asking a virtual time provider what is left, so late or missed ticks
 * cost no accuracy. Start checks both moments, publishes the new state and refreshes at an
 * interval and after app pauses. Refresh then publishes the rest or lets the timer expire. The
 * provider decides which kind of moment is accepted; by default these are UTC dates by the
 * scheduler's clock. A started timer owns its two moments and disposes them on expiry, restart or
 * disposal.
 */
using System.Reactive.Concurrency;
using System.Reactive.Disposables;
using System.Reactive.Linq;

namespace Dazidiro.Common;

public sealed class SyncedCountdownTimer : ISyncedCountdownTimer, IDisposable
{
    readonly IScheduler scheduler;
    readonly IDispatcher dispatcher;
    readonly IVirtualTimeProvider virtualTimeProvider;
    readonly ReactiveProperty<double> secondsLeft = new(0);
    readonly ReactiveProperty<bool> isExpired = new(false), isRunning = new(false);
    /// <summary>
    /// Assigning a new subscription disposes the one before, so a restart never leaves two
    /// intervals running.
    /// </summary>
    readonly SerialDisposable refreshing = new();
    IVirtualTime? startTime, endTime;

    public SyncedCountdownTimer(IScheduler scheduler, IDispatcher dispatcher, IDisposer disposer, IVirtualTimeProvider? virtualTimeProvider = null)
    {
        this.scheduler = scheduler;
        this.dispatcher = dispatcher;
        this.virtualTimeProvider = virtualTimeProvider ?? new SystemVirtualTimeProvider(scheduler);
        disposer.Add(this);
    }

    public DateTime StartTimestamp => DateOf(startTime);
    public DateTime EndTimestamp => DateOf(endTime);
    /// <summary>
    /// Read when the timer starts; a change during a countdown counts from the next start.
    /// </summary>
    public TimeSpan RefreshInterval { get; set; } = TimeSpan.FromMilliseconds(33);
    public IReadOnlyReactiveProperty<double> SecondsLeft => secondsLeft;
    public IReadOnlyReactiveProperty<bool> IsExpired => isExpired;
    public IReadOnlyReactiveProperty<bool> IsRunning => isRunning;
    public double TotalDurationSeconds => startTime?.Diff(endTime).TotalSeconds ?? 0;

    /// <summary>
    /// The end is a calendar date here, so a provider of another kind makes Start throw.
    /// </summary>
    public void StartFromNow(DateTime endTimestamp) => Start(virtualTimeProvider.Now, new SystemVirtualTime(endTimestamp));

    public void StartFromNow(double endInSecondsFromNow) => Start(virtualTimeProvider.Now, virtualTimeProvider.InSecondsFromNow(endInSecondsFromNow));

    public void StartFromNow(long endInSecondsFromNow) => StartFromNow((double)endInSecondsFromNow);

    public void Start(DateTime startTimestamp, DateTime endTimestamp) => Start(new SystemVirtualTime(startTimestamp), new SystemVirtualTime(endTimestamp));

    public void Cancel()
    {
        // The refreshing goes on and the moments are kept, so the duration can still be read until
        // the end comes.
        isRunning.Value = false;
        secondsLeft.Value = 0;
    }

    public void Dispose()
    {
        refreshing.Dispose();
        Forget();
        secondsLeft.Dispose();
    }

    void Start(IVirtualTime start, IVirtualTime end)
    {
        if (!virtualTimeProvider.IsCompatible(start) || !virtualTimeProvider.IsCompatible(end)) throw new VirtualTimeConversionException();
        var span = start.Diff(end);
        // A countdown already running is left as it was. An end equal to the start is allowed and
        // expires at the first refresh.
        if (span < TimeSpan.Zero) return;
        Forget();
        (startTime, endTime) = (start, end);
        // Cleared before isRunning is set, so whoever hears of the new run no longer finds the
        // last one's expiry.
        isExpired.Value = false;
        isRunning.Value = true;
        secondsLeft.Value = span.TotalSeconds;
        refreshing.Disposable = Observable.Interval(RefreshInterval, scheduler).MergeAsUnit(dispatcher.OnAppPauseLeave()).Subscribe(Refresh);
    }

    void Refresh()
    {
        var remaining = virtualTimeProvider.RemainingUntil(endTime);
        if (remaining <= TimeSpan.Zero) Expire();
        else if (isRunning.Value) secondsLeft.Value = remaining.TotalSeconds;
    }

    /// <summary>Also comes for a timer that was cancelled, which then lets go of its moments and is not called expired.</summary>
    void Expire()
    {
        // Has to be read before the flag is reset below, as it alone tells an expiry from a
        // cancelled timer.
        var wasRunning = isRunning.Value;
        refreshing.Disposable = null;
        if (wasRunning) secondsLeft.Value = 0;
        Forget();
        isRunning.Value = false;
        if (wasRunning) isExpired.Value = true;
    }

    void Forget()
    {
        startTime?.Dispose();
        endTime?.Dispose();
        startTime = endTime = null;
    }

    /// <summary>
    /// Null is no date either, so the timestamps also throw before the first start and after the
    /// end.
    /// </summary>
    static DateTime DateOf(IVirtualTime? time) => time is SystemVirtualTime date ? date.AbsoluteTime : throw new VirtualTimeConversionException();
}
