using System.Reactive.Concurrency;

namespace Dazidiro.Common;

/// <summary>How much is left of a time limit. The longest one that there is never runs out.</summary>
public sealed class TimeoutHelper
{
    readonly TimeSpan timeout;
    readonly IScheduler scheduler;
    DateTimeOffset? deadline;

    /// <param name="timeout">The limit.</param>
    /// <param name="startTimeout">Else it begins when somebody first asks for the rest.</param>
    /// <param name="scheduler">By whose clock; usually that of the interface.</param>
    public TimeoutHelper(TimeSpan timeout, bool startTimeout, IScheduler? scheduler = null)
    {
        (this.timeout, this.scheduler) = (timeout, scheduler ?? MainThread.UnscaledScheduler);
        if (timeout == TimeSpan.MaxValue) deadline = DateTimeOffset.MaxValue;
        else if (startTimeout) Start();
    }

    public TimeSpan RemainingTime()
    {
        if (deadline is not { } end)
        {
            Start();
            return timeout;
        }
        if (end == DateTimeOffset.MaxValue) return TimeSpan.MaxValue;
        return end > scheduler.Now ? end - scheduler.Now : TimeSpan.Zero;
    }

    void Start() => deadline = scheduler.Now + timeout;
}
