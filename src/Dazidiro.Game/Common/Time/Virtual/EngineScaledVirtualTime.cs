/*
 * Measures moments in scaled game time. A moment knows only its distance from now in seconds, and
 * lowers it each frame through a subscription of its own, so whoever gets one has to dispose it.
 * The provider creates moments and reads from them what is left.
 */
using Dazidiro.Engine.Time;

namespace Dazidiro.Common;

/// <summary>A moment so many seconds of scaled time ahead. It comes nearer with every frame, until disposed.</summary>
public sealed class EngineScaledVirtualTime : IVirtualTime
{
    readonly IDisposable updateSubscription;

    public EngineScaledVirtualTime(double relativeTime, IDispatcher dispatcher, GameClock clock)
    {
        RelativeTime = relativeTime;
        updateSubscription = dispatcher.EveryUpdate.Subscribe(() => RelativeTime -= clock.DeltaTime);
    }

    /// <summary>
    /// Falls below zero once the moment has passed, and stands still after Dispose.
    /// </summary>
    public double RelativeTime { get; private set; }

    /// <summary>
    /// Both sides shrink alike, so the difference lasts: 2 and 5 give 3 seconds, and a second later
    /// 1 and 4 still do.
    /// </summary>
    public TimeSpan Diff(IVirtualTime? rhs) => rhs switch
    {
        null => TimeSpan.Zero,
        EngineScaledVirtualTime other => TimeSpan.FromSeconds(other.RelativeTime - RelativeTime),
        _ => throw new VirtualTimeConversionException(),
    };

    public void Dispose() => updateSubscription.Dispose();
}

public sealed class EngineScaledVirtualTimeProvider(IDispatcher dispatcher, GameClock clock) : IVirtualTimeProvider
{
    public IVirtualTime Now => InSecondsFromNow(0);

    public IVirtualTime InSecondsFromNow(double seconds) => new EngineScaledVirtualTime(seconds, dispatcher, clock);

    public TimeSpan RemainingUntil(IVirtualTime? time) => time switch
    {
        null => TimeSpan.Zero,
        EngineScaledVirtualTime moment => TimeSpan.FromSeconds(moment.RelativeTime),
        _ => throw new VirtualTimeConversionException(),
    };

    public bool IsCompatible(IVirtualTime time) => time is EngineScaledVirtualTime;
}
