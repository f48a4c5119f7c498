/*
 * Derives the number of watched commercials and the place and time of the latest from the stored
 * statistics, and publishes them as reactive values. They are computed once at construction, then
 * again after each watched video, real or added by a cheat. The stored list is the source; the
 * three values are not counted on their own.
 */
namespace Dazidiro.Ads;

/// <summary>What the player has watched so far, with the latest.</summary>
public interface IRewardedVideoStatisticsModel
{
    IReadOnlyList<IRewardedVideoStatisticPersistence> Statistics { get; }
    IReadOnlyReactiveProperty<int> TotalWatchedCount { get; }
    IReadOnlyReactiveProperty<AdLocation> LastAdLocation { get; }
    IReadOnlyReactiveProperty<DateTime> LastWatchedAtUtc { get; }
}

public interface IDebugRewardedVideoStatisticsModel : IRewardedVideoStatisticsModel
{
    void AddAdsWatched(int amount, double totalRevenue = 0);
}

public sealed class RewardedVideoStatisticsModel : IDebugRewardedVideoStatisticsModel
{
    readonly IRewardedVideoStatisticsCollectionPersistence persistence;
    readonly ReactiveProperty<int> totalWatchedCount;
    readonly ReactiveProperty<AdLocation> lastAdLocation;
    readonly ReactiveProperty<DateTime> lastWatchedAtUtc;

    public RewardedVideoStatisticsModel(
        IRewardedVideoStatisticsCollectionPersistence persistence, IRewardedVideoService rewardedVideoService, IDisposer disposer)
    {
        this.persistence = persistence;
        totalWatchedCount = new ReactiveProperty<int>(0).AddTo(disposer);
        lastAdLocation = new ReactiveProperty<AdLocation>(default).AddTo(disposer);
        lastWatchedAtUtc = new ReactiveProperty<DateTime>(default).AddTo(disposer);
        // Fills the values from the savegame first, so they are right before any video is watched.
        UpdateAggregations();
        rewardedVideoService.OnVideoWatched.Subscribe(OnVideoSuccess).AddTo(disposer);
    }

    public IReadOnlyList<IRewardedVideoStatisticPersistence> Statistics => persistence.Statistics;
    public IReadOnlyReactiveProperty<int> TotalWatchedCount => totalWatchedCount;
    public IReadOnlyReactiveProperty<AdLocation> LastAdLocation => lastAdLocation;
    public IReadOnlyReactiveProperty<DateTime> LastWatchedAtUtc => lastWatchedAtUtc;

    void IDebugRewardedVideoStatisticsModel.AddAdsWatched(int amount, double totalRevenue)
    {
        // An amount of 0 or less adds nothing and never reaches the division; 4 with a total of
        // 2.0 adds four entries of 0.5. The place is written as text because AddStatistic parses
        // it back. OnVideoWatched is not raised, so its other listeners hear nothing.
        for (var i = 0; i < amount; i++)
            OnVideoSuccess(new(default(AdLocation).ToString(), new DebugAdInfo(totalRevenue / amount), "DebugAdFunnel", null));
    }

    void OnVideoSuccess(RewardedVideoWatchedEvent watched)
    {
        persistence.AddStatistic(watched);
        // Runs after storing, since it reads the stored list; if the place was refused, the values
        // come out as before.
        UpdateAggregations();
    }

    void UpdateAggregations()
    {
        // Changes before place and time do, so a listener to the count still sees the previous
        // ones.
        totalWatchedCount.Value = Statistics.Count;
        // The latest by time, not by position: after the clock was set back, an older entry may
        // remain the latest. An empty list gives null, and the defaults below.
        var last = Statistics.MaxBy(view => view.WatchedAtUtc);
        lastAdLocation.Value = last?.AdLocation ?? default;
        lastWatchedAtUtc.Value = last?.WatchedAtUtc ?? default;
    }
}

/// <summary>Of a commercial that nobody has shown.</summary>
sealed record DebugAdInfo(double Revenue) : IAdInfo
{
    public string AdUnitIdentifier => "";
    public string NetworkName => "";
    public string Placement => "";
    public string CreativeIdentifier => "";
}
