/*
 * Passes on the moments that PlayerStatisticsModel finds in its counts.
 */
namespace Dazidiro.Analytics;

/// <summary>What the player's statistics have to tell those who pay for advertisements.</summary>
public interface IPlayerStatisticsAnalyticService
{
    /// <summary>
    /// Gets the revenue as it came, even below zero, while the totals in the other calls leave
    /// negative amounts out.
    /// </summary>
    void InvokeAdImpressionProviders(string networkName, string adUnitIdentifier, double revenue);
    void InvokeAdWatchedProviders(double totalPlayerRevenue);
    void InvokeAdAmountWatchedProviders(int amountOfAdsWatched, double totalPlayerRevenue);
    void InvokeAdRevenueThresholdProviders(double totalPlayerRevenue);
    void InvokeSecondSessionRunProviders();
    void InvokePlaytimeThresholdCrossed(int thresholdInMinutes);
    /// <summary>
    /// Gets the whole collected sum, which then starts again from 0.
    /// </summary>
    void InvokeMinimumCumulativeRevenueThresholdSurpassed(double revenue);
    void InvokeAdClickedEvent(int amount);
}
