using System.Reactive.Concurrency;
using System.Reactive.Disposables;

namespace Dazidiro.Foundation;

/// <summary>
/// A lifecycle that is reset some time after it was asked to, so that a panel that closes and soon opens again finds its
/// content as it was: it looks at <see cref="IsReset"/> and then cancels the countdown or builds anew.
/// </summary>
public sealed class CountdownLifecycle : ICustomLifecycle
{
    readonly ICustomLifecycle customLifecycle;
    readonly SerialDisposable countdownTimer = new();
    readonly IScheduler scheduler;
    readonly TimeSpan countdown;

    public CountdownLifecycle(float countdownSeconds, IScheduler scheduler, IDisposer? parentDisposer)
    {
        countdown = TimeSpan.FromSeconds(countdownSeconds);
        this.scheduler = scheduler;
        customLifecycle = CustomLifecycle.Create(parentDisposer);
        parentDisposer?.Add(countdownTimer);
    }

    public bool IsReset { get; private set; } = true;

    public void SetParentDisposer(IDisposer parent)
    {
        customLifecycle.SetParentDisposer(parent);
        parent.Add(countdownTimer);
    }

    public void Add(IDisposable disposable)
    {
        IsReset = false;
        customLifecycle.Add(disposable);
    }

    /// <summary>Starts the countdown, or starts it again.</summary>
    public void Reset() => countdownTimer.Disposable = scheduler.Schedule(countdown, ResetImmediately);

    public void ResetImmediately()
    {
        CancelCountdown();
        IsReset = true;
        customLifecycle.Reset();
    }

    public void CancelCountdown() => countdownTimer.Disposable = null;
}
