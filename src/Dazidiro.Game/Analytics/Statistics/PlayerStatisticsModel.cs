using Dazidiro.Engine.Composition;

namespace Dazidiro.Analytics;

/// <summary>Counts what the player does with commercials and sessions, and tells of the moments that count for those who pay for advertisements.</summary>
public sealed class PlayerStatisticsModel(
    IPlayerStatisticsPersistence persistence, SavegameSessions sessions, IPlayerStatisticsAnalyticService analytics, IDisposer disposer)
    : IRewardedVideoAnalyticsProvider, IInitializable
{
    public void Initialize() => sessions.OnStart.Subscribe(CountSession).AddTo(disposer);

    public void OnRewardedVideoWatched(OnRewardedVideoWatchedDto dto)
    {
        var revenue = Math.Max(0, dto.Revenue);
        analytics.InvokeAdImpressionProviders(dto.ADNetwork, dto.ADUnitIdentifier, dto.Revenue);
        var total = persistence.TotalPlayerAdRevenue.Value += revenue;
        analytics.InvokeAdWatchedProviders(total);
        if (total >= MarketingEventConstants.AdRevenueThreshold && !persistence.PlayerBreachedAdRevenueThreshold.Value)
        {
            persistence.PlayerBreachedAdRevenueThreshold.Value = true;
            analytics.InvokeAdRevenueThresholdProviders(total);
        }
        var watched = ++persistence.AmountOfAdsWatched.Value;
        if (watched <= MarketingEventConstants.AdEventMaxAmount && watched % MarketingEventConstants.AdEventFrequency == 0)
            analytics.InvokeAdAmountWatchedProviders(watched, total);
        if (dto.Revenue < MarketingEventConstants.MinimumCumulativeRevenueThreshold) Accumulate(revenue);
    }

    /// <summary>Each request counts as a press on a button, also if there is no commercial.</summary>
    public void OnRewardVideoRequested(OnRewardVideoRequestedDto dto)
    {
        var clicked = ++persistence.AmountOfAdsClicked.Value;
        if (MarketingEventConstants.AdClickedThresholds.Contains(clicked)) analytics.InvokeAdClickedEvent(clicked);
    }

    public void OnRewardedVideoCrashed(OnRewardedVideoCrashedDto dto) { }
    public void OnRewardedVideoSkipped(OnRewardedVideoSkippedDto dto) { }
    public void OnRewardVideoLoadFailed(OnRewardVideoLoadFailedDto dto) { }
    public void OnRewardVideoStarted(OnRewardVideoStartedDto dto) { }

    /// <summary>What a single commercial earns may be too little to be reported; together it is not.</summary>
    void Accumulate(double revenue)
    {
        var sum = Math.Max(0, persistence.MinimumCumulativeRevenueAmount.Value) + revenue;
        var isEnough = sum > MarketingEventConstants.MinimumCumulativeRevenueThreshold;
        if (isEnough) analytics.InvokeMinimumCumulativeRevenueThresholdSurpassed(sum);
        persistence.MinimumCumulativeRevenueAmount.Value = isEnough ? 0 : sum;
    }

    void CountSession()
    {
        if (++persistence.AmountOfGameSessions.Value == MarketingEventConstants.AmountOfSessions) analytics.InvokeSecondSessionRunProviders();
    }
}
