/*
 * Adds up the frame lengths of one time provider until a duration is reached, so the provider
 * decides what halts the count. Both a start and each frame while running go through Advance,
 * which either shows the progress or expires.
 */
using System.Reactive;
using System.Reactive.Subjects;

namespace Dazidiro.Common;

public sealed class CountdownTimer : ICountdownTimer
{
    readonly IDeltaTimeProvider deltaTimeProvider;
    readonly ReactiveProperty<double> secondsLeft = new(0);
    readonly ReactiveProperty<float> timerProgress = new(0);
    readonly ReactiveProperty<bool> isRunning = new(false);
    readonly Subject<Unit> onTimerExpired = new();
    double durationInSeconds, elapsedSeconds;

    public CountdownTimer(IDeltaTimeProvider deltaTimeProvider, IDisposer disposer)
    {
        this.deltaTimeProvider = deltaTimeProvider;
        secondsLeft.AddTo(disposer);
        timerProgress.AddTo(disposer);
        isRunning.AddTo(disposer);
        disposer.OnDisposal(onTimerExpired.OnCompleted);
        deltaTimeProvider.OnUpdate.Subscribe(Update).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<double> SecondsLeft => secondsLeft;
    public IReadOnlyReactiveProperty<float> TimerProgress => timerProgress;
    public IReadOnlyReactiveProperty<bool> IsRunning => isRunning;
    public IObservable<Unit> OnExpire => onTimerExpired;

    public void StartFromNow(double seconds) => StartWithElapsedTime(seconds, 0);

    public void StartWithElapsedTime(double duration, double elapsed)
    {
        durationInSeconds = duration;
        elapsedSeconds = elapsed;
        isRunning.Value = true;
        // A step of 0 shows the new values at once, and expires here if, say, 12 of 10 seconds
        // have elapsed.
        Advance(0);
    }

    public void Cancel()
    {
        isRunning.Value = false;
        durationInSeconds = 0;
        elapsedSeconds = 0;
        // Not Advance(0): with both values at 0 that would expire.
        ShowProgress();
    }

    void Update()
    {
        if (isRunning.Value) Advance(deltaTimeProvider.DeltaTime);
    }

    void Advance(double delta)
    {
        elapsedSeconds += delta;
        if (elapsedSeconds >= durationInSeconds) Expire();
        else ShowProgress();
    }

    void Expire()
    {
        // Drops the overshoot of the last frame: 10.03 of 10 seconds becomes 10, so 0 seconds are
        // left.
        elapsedSeconds = durationInSeconds;
        ShowProgress();
        // Must come before the event: a follower may start the timer again inside it, and that run
        // would be stopped.
        isRunning.Value = false;
        onTimerExpired.OnNext(Unit.Default);
    }

    void ShowProgress()
    {
        secondsLeft.Value = durationInSeconds - elapsedSeconds;
        // Without a duration, as after Cancel, 0 / 0 would give NaN.
        timerProgress.Value = durationInSeconds > 0 ? (float)(elapsedSeconds / durationInSeconds) : 0;
    }
}
