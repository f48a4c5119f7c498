using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>From one date to another, the same for every player. Either may be missing. By which clock, says who derives from it.</summary>
public abstract class AbstractGlobalTimeConstraintComponent : AbstractConstraintComponent, ITimeLimitedAvailability
{
    static readonly DateTime EndOfTime = DateTime.MaxValue.AddYears(-1); // a countdown to the last moment would overshoot it

    public bool IsTimeLimited { get; private set; }
    public abstract IReadOnlyReactiveProperty<double> SecondsLeft { get; }

    protected abstract DateTime UtcNow { get; }
    protected abstract void StartTimer(double seconds);

    protected void Follow(GlobalTimeAvailabilityPayload time, ICountdownTimerState timer, IObservable<bool> isTimeCertain)
    {
        IsTimeLimited = time.EndAt is not null;
        // By a wrong date it might be over already, for good.
        isTimeCertain.IfTrue().SubscribeBlindOnce(() => Begin(time, timer, isTimeCertain)).AddTo(Disposer);
    }

    void Begin(GlobalTimeAvailabilityPayload time, ICountdownTimerState timer, IObservable<bool> isTimeCertain)
    {
        DateTime start = time.StartAt ?? DateTime.MinValue, end = time.EndAt ?? EndOfTime, now = UtcNow;
        if (end < now) return;
        var hasStarted = new ReactiveProperty<bool>(start <= now);
        timer.OnExpire.Where(_ => !hasStarted.Value).Subscribe(() =>
        {
            CountDownTo(end);
            hasStarted.Value = true;
        }).AddTo(Disposer);
        CountDownTo(hasStarted.Value ? end : start);
        Follow(timer.IsRunning.CombineUsingAnd(hasStarted, isTimeCertain));
    }

    void CountDownTo(DateTime time)
    {
        var seconds = (time - UtcNow).TotalSeconds;
        if (seconds > 0) StartTimer(seconds);
    }

    public readonly record struct GlobalTimeAvailabilityPayload(DateTime? StartAt, DateTime? EndAt);
}
