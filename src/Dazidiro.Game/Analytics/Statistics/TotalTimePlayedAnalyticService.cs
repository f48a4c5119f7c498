/*
 * Turns the growing play time of the savegame into playtime events for the analytics. When a
 * session starts, Watch notes the time as a starting point and has Check run at a fixed interval,
 * which compares the last reading with the present one through the thresholds config. A crossed
 * mark is sent at once, or kept in memory while the feature is off until SetIsEnabled(true) sends
 * it.
 */
using System.Reactive.Concurrency;
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Analytics;

public interface IMarketingPlaytimeThresholdsConfig
{
    /// <summary>Times are those of the savegame's play time.</summary>
    bool HasCrossedThreshold(long previousTicks, long currentTicks);

    /// <summary>The first mark at or after this time, in minutes.</summary>
    int GetCrossedThreshold(long previousTicks);
}

/// <param name="MinuteThresholds">Rising.</param>
public sealed record MarketingPlaytimeThresholdsConfig(IReadOnlyList<int> MinuteThresholds) : IMarketingPlaytimeThresholdsConfig
{
    public bool HasCrossedThreshold(long previousTicks, long currentTicks) => CountPassed(currentTicks) > CountPassed(previousTicks);
    /// <summary>
    /// The number of marks passed is also the index of the next one, which holds only in a rising
    /// list. With marks 10 and 30, going from 9.5 to 10.5 minutes raises the count from 0 to 1 and
    /// reads index 0, so 10 is told. Past the last mark the index stays on the last.
    /// </summary>
    public int GetCrossedThreshold(long previousTicks) => MinuteThresholds[Math.Min(CountPassed(previousTicks), MinuteThresholds.Count - 1)];

    /// <summary>A mark is passed when the time is beyond it.</summary>
    int CountPassed(long ticks) => MinuteThresholds.Count(mark => TimeSpan.FromTicks(ticks).TotalMinutes > mark);
}

public interface ITotalTimePlayedAnalyticService : ITogglableFeature;

/// <summary>Tells when the player has played so many minutes. What passes while it is switched off is told afterwards.</summary>
public sealed class TotalTimePlayedAnalyticService(
    SavegameSessions sessions, ISessionPersistence session, ISessionConfig sessionConfig, IMarketingPlaytimeThresholdsConfig thresholds,
    IPlayerStatisticsAnalyticService analytics, IScheduler scheduler, IDisposer disposer) : ITotalTimePlayedAnalyticService, IInitializable
{
    readonly ReactiveProperty<bool> enabled = new ReactiveProperty<bool>(true).AddTo(disposer);
    readonly List<int> surpassedThresholds = [];
    long previousTicks;

    public TogglableFeatureId FeatureId => TogglableFeatureId.SendPlayerStatisticsEvents;
    public IReadOnlyReactiveProperty<bool> Enabled => enabled;

    public void Initialize() => sessions.OnStart.SubscribeBlindOnce(Watch).AddTo(disposer);

    public void SetIsEnabled(bool value)
    {
        enabled.Value = value;
        if (!value) return;
        foreach (var minutes in surpassedThresholds) analytics.InvokePlaytimeThresholdCrossed(minutes);
        surpassedThresholds.Clear();
    }

    void Watch()
    {
        // Read before the timer starts, so marks passed in earlier play are not told again.
        previousTicks = session.OverallPlayTimeTicks;
        Observable.Interval(TimeSpan.FromSeconds(sessionConfig.SessionTimerRefreshIntervalSeconds), scheduler).SubscribeBlind(Check).AddTo(disposer);
    }

    void Check()
    {
        var current = session.OverallPlayTimeTicks;
        if (thresholds.HasCrossedThreshold(previousTicks, current))
        {
            var minutes = thresholds.GetCrossedThreshold(previousTicks);
            if (enabled.Value) analytics.InvokePlaytimeThresholdCrossed(minutes);
            else surpassedThresholds.Add(minutes);
        }
        // Moves on even while switched off; from then on only surpassedThresholds remembers the
        // mark.
        previousTicks = current;
    }
}
