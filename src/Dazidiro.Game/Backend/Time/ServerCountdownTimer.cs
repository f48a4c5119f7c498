/*
 * Runs a CountdownTimer on the service's clock and notes its end in a persistence. The inner timer
 * gets its time only from TrustedTime, so Tick decides which seconds count. A countdown started
 * before the clock is in sync has its end marked as not valid; the first tick in sync writes that
 * end anew from the seconds left. Starting again replaces the persistence and the end.
 */
using System.Reactive;
using System.Reactive.Subjects;

namespace Dazidiro.Backend;

/// <summary>Counts a duration down on the service's clock, and notes when it ends.</summary>
public interface IServerCountdownTimer : ICountdownTimerState
{
    void StartFromNow(double seconds, IServerCountdownTimerPersistence persistence);

    /// <summary>Expires inside this call if the time is already up.</summary>
    void StartWithElapsedTime(double duration, double elapsed, IServerCountdownTimerPersistence persistence);

    /// <summary>Back to 0, without expiring.</summary>
    void Cancel();
}

public interface IServerCountdownTimerFactory
{
    /// <summary>The timer ends with the scope.</summary>
    IServerCountdownTimer Create(IDisposer disposer);
}

public sealed class ServerCountdownTimer : IServerCountdownTimer
{
    readonly CountdownTimer timer;
    readonly TrustedTime trustedTime = new();
    readonly IServerTimeService serverTime;
    IServerCountdownTimerPersistence? persistence;
    bool hasValidatedEndTime;
    DateTime? startedAt; // until the first tick, whose second began before, maybe on another date

    public ServerCountdownTimer(IServerDeltaTimeProvider deltaTime, IServerTimeService serverTime, IDisposer disposer)
    {
        this.serverTime = serverTime;
        timer = new(trustedTime, disposer);
        deltaTime.OnUpdate.Subscribe(() => Tick(deltaTime.DeltaTime)).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<double> SecondsLeft => timer.SecondsLeft;
    public IReadOnlyReactiveProperty<float> TimerProgress => timer.TimerProgress;
    public IReadOnlyReactiveProperty<bool> IsRunning => timer.IsRunning;
    public IObservable<Unit> OnExpire => timer.OnExpire;

    public void StartFromNow(double seconds, IServerCountdownTimerPersistence persistence) => StartWithElapsedTime(seconds, 0, persistence);

    public void StartWithElapsedTime(double duration, double elapsed, IServerCountdownTimerPersistence persistence)
    {
        this.persistence = persistence;
        // An end that was valid when it was stored stays so, even if the service has not answered
        // yet in this session.
        hasValidatedEndTime = persistence.EndTimeIsValid || serverTime.IsInSync.Value;
        startedAt = serverTime.UtcNow;
        // Written before the timer starts, because that may expire inside the call, and whoever
        // hears it should find the new end. A duration of 600 with 150 elapsed ends 450 seconds
        // from now; 60 with 90 elapsed ends 30 seconds ago.
        WriteEndTime(duration - elapsed);
        timer.StartWithElapsedTime(duration, elapsed);
    }

    /// <summary>
    /// The persistence keeps the end last written.
    /// </summary>
    public void Cancel() => timer.Cancel();

    void Tick(float seconds)
    {
        if (!timer.IsRunning.Value) return;
        // A start 0.7 seconds after the last update passes on about 0.3 here, not the provider's
        // whole second. The start is cleared before the check below, so a dropped tick is not made
        // up for by the next.
        if (startedAt is { } start) (seconds, startedAt) = ((float)(serverTime.UtcNow - start).TotalSeconds, null);
        if (serverTime.IsInSync.Value && !hasValidatedEndTime)
        {
            // The clock has just been set, so what it has moved is no time that has passed.
            hasValidatedEndTime = true;
            // With 40 seconds left and a clock just set forward by 300, the end becomes the new
            // time plus 40, and this tick's seconds are dropped.
            WriteEndTime(timer.SecondsLeft.Value);
            return;
        }
        trustedTime.Pass(seconds);
    }

    void WriteEndTime(double secondsLeft)
    {
        // The persistence is there by now: a start sets it before its own call, and Tick comes
        // here only while the timer runs.
        persistence!.EndTime = serverTime.UtcNow.AddSeconds(secondsLeft);
        persistence.EndTimeIsValid = hasValidatedEndTime;
    }

    public sealed class Factory(IServerDeltaTimeProvider deltaTime, IServerTimeService serverTime) : IServerCountdownTimerFactory
    {
        public IServerCountdownTimer Create(IDisposer disposer) => new ServerCountdownTimer(deltaTime, serverTime, disposer);
    }

    /// <summary>What the countdown counts.</summary>
    sealed class TrustedTime : IDeltaTimeProvider
    {
        readonly Subject<Unit> onUpdate = new();

        public TimeBaseType TimeType => TimeBaseType.RealTime;
        public float DeltaTime { get; private set; }
        public IObservable<Unit> OnUpdate => onUpdate;

        public void Pass(float seconds)
        {
            // Set before the event, as listeners read it while they are being told.
            DeltaTime = seconds;
            onUpdate.OnNext(Unit.Default);
        }
    }
}
