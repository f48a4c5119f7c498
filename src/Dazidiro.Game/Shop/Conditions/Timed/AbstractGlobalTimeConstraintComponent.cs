using System.Reactive;
using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>From one date to another, the same for every player. Either may be missing. Whoever derives from it says by which clock.</summary>
public abstract class AbstractGlobalTimeConstraintComponent : AbstractConstraintComponent, ITimeLimitedAvailability
{
    static readonly DateTime EndOfTime = DateTime.MaxValue.AddYears(-1); // a countdown to the last moment would overshoot it

    public bool IsTimeLimited { get; private set; }
    public abstract IReadOnlyReactiveProperty<double> SecondsLeft { get; }

    protected abstract DateTime UtcNow { get; }
    protected abstract IObservable<bool> IsTimerRunning { get; }
    protected abstract IObservable<Unit> OnTimerExpired { get; }

    /// <summary>0 seconds end one that runs.</summary>
    protected abstract void StartTimer(double seconds);

    /// <param name="time">From when to when.</param>
    /// <param name="isTimeCertain">By a wrong date it might be over already.</param>
    /// <param name="onDateSet">Then it may be over, or not any more.</param>
    protected void Follow(GlobalTimeAvailabilityPayload time, IObservable<bool> isTimeCertain, IObservable<TimeSpan> onDateSet)
    {
        IsTimeLimited = time.EndAt is not null;
        var current = CustomLifecycle.Create(Disposer);
        isTimeCertain.IfTrue().Take(1).MergeAsUnit(onDateSet).Subscribe(() =>
        {
            current.Reset();
            Begin(time, isTimeCertain, current);
        }).AddTo(Disposer);
    }

    void Begin(GlobalTimeAvailabilityPayload time, IObservable<bool> isTimeCertain, IDisposer current)
    {
        DateTime start = time.StartAt ?? DateTime.MinValue, end = time.EndAt < EndOfTime ? time.EndAt.Value : EndOfTime;
        var hasStarted = new ReactiveProperty<bool>(start <= UtcNow);
        OnTimerExpired.Where(_ => !hasStarted.Value).Subscribe(() =>
        {
            hasStarted.Value = true;
            CountDownTo(end);
        }).AddTo(current);
        CountDownTo(hasStarted.Value ? end : start);
        IsTimerRunning.CombineUsingAnd(hasStarted, isTimeCertain).Subscribe(SetIsAvailable).AddTo(current);
    }

    void CountDownTo(DateTime time) => StartTimer(Math.Max(0, (time - UtcNow).TotalSeconds));

    public readonly record struct GlobalTimeAvailabilityPayload(DateTime? StartAt, DateTime? EndAt);
}
