/*
 * Keeps the session record of the current savegame up to date. Initialize wires up the sources: a
 * new savegame, a game start, a return from pause or a long gap between two timer ticks can each
 * lead to StartSession, which restarts the play time timer and moves the record on. CountPlayTime
 * then adds to the record at each tick. The end stamp is rewritten at ticks, pauses, quitting and
 * disposal, and the next start is measured against it. Without a savegame nothing is written.
 */
using System.Reactive;
using System.Reactive.Concurrency;
using System.Reactive.Disposables;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Time;
using Dazidiro.Savegames;

namespace Dazidiro.Common;

/// <summary>
/// Counts sessions, play time and days played into the savegame. A session starts when the game has started with a
/// savegame, and again when the player comes back after a while, be it to a game that he has minimised or to a computer
/// that has slept.
/// </summary>
public sealed class SessionService(
    ISessionSavegameProvider sessionSavegameProvider, IGameStartEventSource gameStartEventSource, ISessionConfig config,
    IDispatcher dispatcher, IScheduler scheduler, GameClock clock, IDisposer disposer)
    : AbstractSwappablePersistence<ISessionSavegame?>(null, disposer), ISessionService, IDebugSessionService, IDebugSavegameResetListener, IInitializable
{
    readonly Subject<Unit> onSessionStart = new();
    readonly ReactiveProperty<int> appPausesSinceStart = new(0), currentSessionCount = new(0);
    readonly SerialDisposable playTimeTimer = new();
    bool gameStarted, shouldStartSessionOnGameStart;
    /// <summary>
    /// Monotonic time of the last tick, session start or return from pause, by which CountPlayTime
    /// notices a sleep.
    /// </summary>
    TimeSpan lastSeen;

    public IObservable<Unit> OnSessionStart => onSessionStart;
    public IReadOnlyReactiveProperty<int> AppPausesSinceStart => appPausesSinceStart;
    public IReadOnlyReactiveProperty<int> CurrentSessionCount => currentSessionCount;

    public void Initialize()
    {
        Disposer.OnDisposal(onSessionStart.OnCompleted);
        appPausesSinceStart.AddTo(Disposer);
        currentSessionCount.AddTo(Disposer);
        playTimeTimer.AddTo(Disposer);

        // Subscribed before the provider, which hands over a record already in use at once;
        // HandleSavegame must be listening by then.
        OnUpdated.Subscribe(HandleSavegame).AddTo(Disposer);
        sessionSavegameProvider.OnSessionSavegameUpdated.Subscribe(SetSavegame).AddTo(Disposer);
        dispatcher.OnAppPause().Subscribe(HandlePause).AddTo(Disposer);
        dispatcher.OnAppQuit().Subscribe(StoreEnd).AddTo(Disposer);
        currentSessionCount.Subscribe(count => Savegame?.SessionCount = count).AddTo(Disposer);
        gameStartEventSource.OnGameStarted.Subscribe(HandleGameStart).AddTo(Disposer);
        Disposer.OnDisposal(StoreEnd);
    }

    public void SetSessionCount(int count) => currentSessionCount.Value = count;

    public void StopUpdating()
    {
        // The timer ends first; with the savegame gone, later pauses and the disposal write
        // nothing either.
        playTimeTimer.Disposable = null;
        SetSavegame(null);
        appPausesSinceStart.Value = 0;
    }

    public void OnDebugSavegameLoaded() => StopUpdating();

    protected override void OnSavegameUpdated()
    {
        if (Savegame is not null) currentSessionCount.Value = Savegame.SessionCount;
    }

    void HandleSavegame()
    {
        if (Savegame is null) return;
        // A savegame that comes before the first game start only leaves a flag for
        // HandleGameStart. Later game starts find the flag cleared, so a new level doesn't begin a
        // new session.
        if (gameStarted) StartSession(Savegame);
        else shouldStartSessionOnGameStart = true;
    }

    void HandleGameStart()
    {
        gameStarted = true;
        if (!shouldStartSessionOnGameStart) return;
        shouldStartSessionOnGameStart = false;
        if (Savegame is not null) StartSession(Savegame);
    }

    void HandlePause(bool paused)
    {
        if (paused)
        {
            StoreEnd();
            return;
        }
        appPausesSinceStart.Value++;
        lastSeen = clock.Monotonic; // else the next second would count the pause again
        // Measured from the end stamp that the pause stored. With a limit of 300, a pause from
        // 10:00 to 10:05 starts a session and one until 10:04 doesn't.
        if (Savegame is not null && gameStarted && SecondsAway(Savegame) >= config.MinInactiveTimeForNewSessionStartSeconds) StartSession(Savegame);
    }

    void StartSession(ISessionSavegame record)
    {
        // Assigning disposes the timer before it, so that play time is not counted twice.
        playTimeTimer.Disposable = Observable.Interval(TimeSpan.FromSeconds(config.SessionTimerRefreshIntervalSeconds), scheduler)
            .SubscribeBlind(CountPlayTime);
        lastSeen = clock.Monotonic;

        currentSessionCount.Value++;
        record.SessionStartTimestampTicks = UtcNow.Ticks;
        // Must come before the reset below, or the length of the last session would be lost.
        record.LastSessionTimeTicks = record.SessionTimeCountedTicks;
        record.SessionTimeCountedTicks = 0;
        onSessionStart.OnNext(Unit.Default);
        // Compares today's midnight with the previous end, so it has to run before StoreEnd
        // overwrites that. An end at 23:50 and a start at 00:10 count a day; 09:00 and 15:00 on
        // one day don't.
        if (UtcNow.Date.Ticks > record.SessionEndTimestampTicks) record.UniqueDaysPlayed++;
        StoreEnd();
    }

    void CountPlayTime()
    {
        if (Savegame is null) return;
        // A gap this long between ticks means the timer stood still. The refresh interval must
        // therefore stay below the limit, or each tick would start a session.
        var hasSlept = (clock.Monotonic - lastSeen).TotalSeconds >= config.MinInactiveTimeForNewSessionStartSeconds;
        lastSeen = clock.Monotonic;
        if (hasSlept)
        {
            StartSession(Savegame);
            return;
        }
        // Adds the configured interval, not the measured gap: 10 seconds are 100,000,000 ticks.
        var interval = config.SessionTimerRefreshIntervalSeconds * TimeSpan.TicksPerSecond;
        Savegame.SessionTimeCountedTicks += interval;
        Savegame.OverallPlayTimeTicks += interval;
        StoreEnd(); // the game may be killed
    }

    void StoreEnd() => Savegame?.SessionEndTimestampTicks = UtcNow.Ticks;

    double SecondsAway(ISessionSavegame record) => TimeSpan.FromTicks(UtcNow.Ticks - record.SessionEndTimestampTicks).TotalSeconds;

    DateTime UtcNow => scheduler.Now.UtcDateTime;
}
