using System.Reactive.Linq;
using Dazidiro.Frame;
using Dazidiro.Savegames;

namespace Dazidiro.Economy;

/// <summary>For debug tools.</summary>
public interface IDebugStageSessionModel
{
    /// <summary>As if the player came back now.</summary>
    void ForceOfflineTime(double offlineTimeSeconds);
}

/// <summary>
/// A session runs while the stage's level is the one that is played. Its end is written down whenever it may be the end: at
/// every save, when the game leaves the screen and when the player goes to another level. So a game that is killed counts
/// as left at its last save, and a computer that sleeps with the game open as left when it fell asleep.
/// </summary>
public sealed class StageSessionModel : IStageSessionModel, IDebugStageSessionModel
{
    static readonly TimeSpan LookInterval = TimeSpan.FromSeconds(10), LongestGap = TimeSpan.FromMinutes(1);

    readonly IDurationPersistence persistence;
    readonly IDispatcher dispatcher;
    readonly ISavegameScheduler savegameScheduler;
    readonly ITimeService timeService;
    readonly ICustomLifecycle lifecycle;
    readonly ReactiveProperty<int> offlineSeconds;
    readonly ReactiveProperty<bool> enabled;
    DateTime lastSeen;
    bool isPlayed;

    /// <param name="stageId">The stage whose sessions these are. One without a level never has any.</param>
    /// <param name="persistence">The last session.</param>
    public StageSessionModel(
        StageId stageId, IDurationPersistence persistence, IDispatcher dispatcher, ISavegameScheduler savegameScheduler,
        ILevelSwitchAnalyticsEventSource levelSwitches, ITimeService timeService, ILevelIdProvider currentLevel, StagesConfig stagesConfig, IDisposer disposer)
    {
        this.persistence = persistence;
        this.dispatcher = dispatcher;
        this.savegameScheduler = savegameScheduler;
        this.timeService = timeService;
        lifecycle = CustomLifecycle.Create(disposer);
        offlineSeconds = new ReactiveProperty<int>(0).AddTo(disposer);
        enabled = new ReactiveProperty<bool>(true).AddTo(disposer);

        if (!stagesConfig.TryFindLevelId(stageId, out var levelId)) return;
        if (currentLevel.Id == levelId) StartSession();
        levelSwitches.OnLevelChanged.Subscribe(change =>
        {
            MarkEnd();
            if (change.To == levelId) StartSession();
            else ResetLifeCycle();
        }).AddTo(disposer);
    }

    public TogglableFeatureId FeatureId => TogglableFeatureId.SessionOfflineTimeTracking;
    public IReadOnlyReactiveProperty<bool> Enabled => enabled;
    public IReadOnlyReactiveProperty<int> OfflineSeconds => offlineSeconds;
    public IReadOnlyReactiveProperty<DateTime> StartedAtUtc => persistence.StartsAt;
    public IReadOnlyReactiveProperty<DateTime> EndedAtUtc => persistence.EndsAt;

    public void SetIsEnabled(bool value) => enabled.Value = value;

    public void StartSession()
    {
        ResetLifeCycle();
        Play();
        savegameScheduler.OnBeforeSaving.Subscribe(MarkEnd).AddTo(lifecycle);
        Observable.Interval(LookInterval, MainThread.UnscaledScheduler).SubscribeBlind(MarkEnd).AddTo(lifecycle);
        dispatcher.OnAppPauseEnter().Subscribe(Leave).AddTo(lifecycle);
        dispatcher.OnAppPauseLeave().Subscribe(Play).AddTo(lifecycle);
    }

    public void ResetLifeCycle()
    {
        lifecycle.Reset();
        isPlayed = false;
    }

    public void ResetOfflineSeconds()
    {
        offlineSeconds.Value = 0;
        persistence.StartsAt.Value = persistence.EndsAt.Value = timeService.UtcNow;
    }

    public void ForceOfflineTime(double offlineTimeSeconds)
    {
        persistence.EndsAt.Value = persistence.StartsAt.Value.AddSeconds(-offlineTimeSeconds);
        UpdateOfflineSeconds();
    }

    void Play()
    {
        isPlayed = true;
        persistence.StartsAt.Value = lastSeen = timeService.UtcNow;
        UpdateOfflineSeconds();
    }

    /// <summary>A game that is closed while it is minimised was left when it was minimised.</summary>
    void Leave()
    {
        MarkEnd();
        isPlayed = false;
    }

    /// <summary>Time away that nobody has paid for yet counts again the next time.</summary>
    void MarkEnd()
    {
        if (!isPlayed) return;
        if (timeService.UtcNow - lastSeen > LongestGap) Play();
        lastSeen = timeService.UtcNow;
        persistence.EndsAt.Value = lastSeen.AddSeconds(-offlineSeconds.Value);
    }

    void UpdateOfflineSeconds()
    {
        var wasEverLeft = persistence.EndsAt.Value > DateTime.MinValue;
        var away = wasEverLeft ? (persistence.StartsAt.Value - persistence.EndsAt.Value).TotalSeconds : 0;
        offlineSeconds.Value = (int)Math.Round(away.Clamp(0, int.MaxValue));
    }
}
