using System.Reactive;
using System.Reactive.Concurrency;
using System.Reactive.Disposables;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Common;

/// <summary>
/// Counts sessions, play time and days played into the savegame. A session starts when the game has started with a
/// savegame, and again when the player comes back after a while.
/// </summary>
public sealed class SessionService(
    ISessionSavegameProvider sessionSavegameProvider, IGameStartEventSource gameStartEventSource, ISessionConfig config,
    IDispatcher dispatcher, IScheduler scheduler, IDisposer disposer)
    : ISessionService, IDebugSessionService, IDebugSavegameResetListener, IInitializable
{
    readonly Subject<Unit> onSessionStart = new();
    readonly ReactiveProperty<int> appPausesSinceStart = new(0), currentSessionCount = new(0);
    readonly SerialDisposable playTimeTimer = new();
    ISessionSavegame? savegame;
    bool gameStarted, shouldStartSessionOnGameStart;

    public IObservable<Unit> OnSessionStart => onSessionStart;
    public IReadOnlyReactiveProperty<int> AppPausesSinceStart => appPausesSinceStart;
    public IReadOnlyReactiveProperty<int> CurrentSessionCount => currentSessionCount;

    public void Initialize()
    {
        disposer.OnDisposal(onSessionStart.OnCompleted);
        appPausesSinceStart.AddTo(disposer);
        currentSessionCount.AddTo(disposer);
        playTimeTimer.AddTo(disposer);

        sessionSavegameProvider.OnSessionSavegameUpdated.Subscribe(Take).AddTo(disposer);
        dispatcher.OnAppPause().Subscribe(HandlePause).AddTo(disposer);
        dispatcher.OnAppQuit().Subscribe(StoreEnd).AddTo(disposer);
        currentSessionCount.Subscribe(count => savegame?.SessionCount = count).AddTo(disposer);
        gameStartEventSource.OnGameStarted.Subscribe(HandleGameStart).AddTo(disposer);
        disposer.OnDisposal(StoreEnd);
    }

    public void SetSessionCount(int count) => currentSessionCount.Value = count;

    public void StopUpdating()
    {
        playTimeTimer.Disposable = null;
        savegame = null;
        appPausesSinceStart.Value = 0;
    }

    public void OnDebugSavegameLoaded() => StopUpdating();

    void Take(ISessionSavegame record)
    {
        savegame = record;
        currentSessionCount.Value = record.SessionCount;
        if (gameStarted) StartSession(record);
        else shouldStartSessionOnGameStart = true;
    }

    void HandleGameStart()
    {
        gameStarted = true;
        if (!shouldStartSessionOnGameStart) return;
        shouldStartSessionOnGameStart = false;
        if (savegame is not null) StartSession(savegame);
    }

    void HandlePause(bool paused)
    {
        if (paused)
        {
            StoreEnd();
            return;
        }
        appPausesSinceStart.Value++;
        if (savegame is not null && gameStarted && SecondsAway(savegame) >= config.MinInactiveTimeForNewSessionStartSeconds) StartSession(savegame);
    }

    void StartSession(ISessionSavegame record)
    {
        playTimeTimer.Disposable = Observable.Interval(TimeSpan.FromSeconds(config.SessionTimerRefreshIntervalSeconds), scheduler)
            .SubscribeBlind(CountPlayTime);

        currentSessionCount.Value++;
        record.SessionStartTimestampTicks = UtcNow.Ticks;
        record.LastSessionTimeTicks = record.SessionTimeCountedTicks;
        record.SessionTimeCountedTicks = 0;
        onSessionStart.OnNext(Unit.Default);
        if (UtcNow.Date.Ticks > record.SessionEndTimestampTicks) record.UniqueDaysPlayed++;
        StoreEnd();
    }

    void CountPlayTime()
    {
        if (savegame is null) return;
        var interval = config.SessionTimerRefreshIntervalSeconds * TimeSpan.TicksPerSecond;
        savegame.SessionTimeCountedTicks += interval;
        savegame.OverallPlayTimeTicks += interval;
        StoreEnd(); // the game may be killed
    }

    void StoreEnd() => savegame?.SessionEndTimestampTicks = UtcNow.Ticks;

    double SecondsAway(ISessionSavegame record) => TimeSpan.FromTicks(UtcNow.Ticks - record.SessionEndTimestampTicks).TotalSeconds;

    DateTime UtcNow => scheduler.Now.UtcDateTime;
}
