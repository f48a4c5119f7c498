/*
 * Expresses moments as calendar dates and takes now from a scheduler's clock. A moment is a fixed
 * value, so there is nothing to update or to release.
 */
using System.Reactive.Concurrency;

namespace Dazidiro.Common;

/// <summary>A UTC date.</summary>
public readonly record struct SystemVirtualTime(DateTime AbsoluteTime) : IVirtualTime
{
    public TimeSpan Diff(IVirtualTime? rhs) => rhs switch
    {
        null => TimeSpan.Zero,
        SystemVirtualTime other => other.AbsoluteTime - AbsoluteTime,
        _ => throw new VirtualTimeConversionException(),
    };

    public void Dispose() { }
}

public sealed class SystemVirtualTimeProvider(IScheduler scheduler) : IVirtualTimeProvider
{
    SystemVirtualTime UtcNow => new(scheduler.Now.UtcDateTime);

    public IVirtualTime Now => UtcNow;

    public IVirtualTime InSecondsFromNow(double seconds) => new SystemVirtualTime(UtcNow.AbsoluteTime.AddSeconds(seconds));

    /// <summary>
    /// Runs from now to the moment: at 12:00:00, one at 12:00:05 gives 5 seconds, one at 11:59:58
    /// minus 2.
    /// </summary>
    public TimeSpan RemainingUntil(IVirtualTime? time) => UtcNow.Diff(time);

    public bool IsCompatible(IVirtualTime time) => time is SystemVirtualTime;
}
