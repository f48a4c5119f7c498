/*
 * Stores figures on ads, their revenue and game sessions; a new record starts with zeros and
 * false.
 */
namespace Dazidiro.Savegames;

public sealed class PlayerStatisticsSavegame
{
    public int AmountOfWatchedAds;
    public int AmountOfAdsClicked;
    public double TotalPlayerAdRevenue;
    public int AmountOfGameSessions;
    public bool PlayerBreachedAdRevenueThreshold;
    public double MinimumCumulativeRevenueAmount;
}
