/*
 * Runs a time window and publishes its state; the dates live in the persistence, and one countdown
 * timer serves both the wait for the start and the run to the end. Each change goes through
 * SetRange, which stores the dates, works out the state against the clock and starts or cancels
 * the timer. When the timer expires, OnExpire moves on from waiting to active or from active to
 * completed. isPrewarming must be set before ShowState, which needs it to tell a waiting window
 * from a finished one.
 */
using System.Reactive.Linq;
using Dazidiro.Savegames;

namespace Dazidiro.Economy;

public sealed class DurationModel : IDurationModel, ISwappablePersistenceModel<IDurationPersistence>
{
    readonly ITimeService timeService;
    readonly ICountdownTimer timer;
    readonly ReactiveProperty<bool> isActive, isCompleted, isReset;
    readonly ReactiveProperty<double> durationSeconds;
    IDurationPersistence persistence;
    bool isPrewarming; // the timer counts towards the start

    public DurationModel(
        IDurationPersistence persistence, TimeBaseType timeBase, ICountdownTimerFactory countdownTimerFactory, ITimeService timeService, IDisposer disposer)
    {
        this.persistence = persistence;
        this.timeService = timeService;
        timer = countdownTimerFactory.Create(timeBase, disposer);
        isActive = new ReactiveProperty<bool>(false).AddTo(disposer);
        isCompleted = new ReactiveProperty<bool>(false).AddTo(disposer);
        isReset = new ReactiveProperty<bool>(true).AddTo(disposer);
        durationSeconds = new ReactiveProperty<double>(0).AddTo(disposer);
        // The timer's seconds mean time to the start while the window is inactive and time to the
        // end while it is active, so isActive decides which of the two properties gets them.
        StartsInSeconds = timer.SecondsLeft.CombineLatest(isActive, (left, active) => active ? 0 : left).ToReactiveProperty().AddTo(disposer);
        EndsInSeconds = timer.SecondsLeft.CombineLatest(isActive, (left, active) => active ? left : 0).ToReactiveProperty().AddTo(disposer);
        // Completed is asked first, so the progress stays at 1 after the end instead of falling
        // back to 0 with the inactive state.
        Progress = timer.TimerProgress.CombineLatest(isActive, isCompleted, (progress, active, completed) => completed ? 1 : active ? progress : 0)
            .ToReactiveProperty().AddTo(disposer);
        timer.OnExpire.Subscribe(OnExpire).AddTo(disposer);
        // Comes last because it can start the timer, whose expiry must find OnExpire subscribed.
        SetPersistence(persistence);
    }

    public DateTime StartsAt => persistence.StartsAt.Value;
    public DateTime EndsAt => persistence.EndsAt.Value;
    public IReadOnlyReactiveProperty<bool> IsActive => isActive;
    public IReadOnlyReactiveProperty<bool> IsCompleted => isCompleted;
    public IReadOnlyReactiveProperty<bool> IsReset => isReset;
    public IReadOnlyReactiveProperty<double> DurationSeconds => durationSeconds;
    public IReadOnlyReactiveProperty<double> StartsInSeconds { get; }
    public IReadOnlyReactiveProperty<double> EndsInSeconds { get; }
    public IReadOnlyReactiveProperty<float> Progress { get; }

    public void SetPersistence(IDurationPersistence persistence)
    {
        this.persistence = persistence;
        // Writes the window's own dates back to it; the point of the call is that flags and timer
        // follow the new window.
        SetRange(StartsAt, EndsAt);
    }

    public void StartAtUtc(DateTime startAtUtc, double seconds) => SetRange(startAtUtc, startAtUtc.AddSeconds(seconds));
    public void StartNowUtc(double seconds) => StartAtUtc(timeService.UtcNow, seconds);
    public void Skip() => SetRange(StartsAt, timeService.UtcNow);
    public void Reset() => SetRange(DateTime.MinValue, DateTime.MinValue);

    public void ExtendBySeconds(double seconds)
    {
        // A negative value counts as 0, so extending cannot shorten an active window.
        seconds = Math.Max(0, seconds);
        if (isActive.Value) SetRange(StartsAt, EndsAt.AddSeconds(seconds));
        else StartNowUtc(seconds);
    }

    public void ChangeDuration(double newDuration)
    {
        // Counts from the start, not from now: if 40 s have passed, a new duration of 30 s ends
        // the window at once.
        if (isActive.Value) SetRange(StartsAt, StartsAt.AddSeconds(newDuration));
    }

    /// <summary>
    /// Take a window from 10:05 to 10:15. At 10:00 it prewarms with 300 s on the timer, at 10:08 it
    /// is active with 180 of 600 s elapsed, and at 10:20 it is completed and the timer is
    /// cancelled.
    /// </summary>
    void SetRange(DateTime startsAt, DateTime endsAt)
    {
        (persistence.StartsAt.Value, persistence.EndsAt.Value) = (startsAt, endsAt);
        durationSeconds.Value = Math.Max(0, (endsAt - startsAt).TotalSeconds);
        var now = timeService.UtcNow;
        isPrewarming = startsAt > now;
        ShowState(isActiveNow: !isPrewarming && endsAt > now);
        if (isPrewarming) timer.StartFromNow((startsAt - now).TotalSeconds);
        else if (isActive.Value) timer.StartWithElapsedTime(durationSeconds.Value, (now - startsAt).TotalSeconds);
        else timer.Cancel();
    }

    void OnExpire()
    {
        // Remembered before the field is cleared, as it decides whether this expiry was the start,
        // which sets the timer again for the full duration, or the end.
        var begins = isPrewarming;
        isPrewarming = false;
        ShowState(isActiveNow: begins);
        if (begins) timer.StartFromNow(durationSeconds.Value);
    }

    void ShowState(bool isActiveNow)
    {
        isActive.Value = isActiveNow;
        isReset.Value = (StartsAt, EndsAt) == (DateTime.MinValue, DateTime.MinValue);
        // A reset window has length 0 and therefore does not count as completed.
        isCompleted.Value = !isActiveNow && !isPrewarming && durationSeconds.Value > 0;
    }
}
