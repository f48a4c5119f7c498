/*
 * Keeps the player's counts of commercials, revenue and sessions as reactive properties over a
 * savegame. PlayerStatisticsModel raises them and compares them with its limits; each change is
 * written back through the callback given here.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Analytics;

/// <summary>Counted for the whole life of a savegame.</summary>
public interface IPlayerStatisticsPersistence
{
    IReactiveProperty<int> AmountOfAdsWatched { get; }

    /// <summary>Every request for one.</summary>
    IReactiveProperty<int> AmountOfAdsClicked { get; }
    /// <summary>
    /// Negative revenue is counted as 0 by the model, so watching never lowers this.
    /// </summary>
    IReactiveProperty<double> TotalPlayerAdRevenue { get; }
    IReactiveProperty<int> AmountOfGameSessions { get; }
    /// <summary>
    /// Set before the threshold event is sent and not cleared by the model, so the event goes out
    /// once for a savegame.
    /// </summary>
    IReactiveProperty<bool> PlayerBreachedAdRevenueThreshold { get; }

    /// <summary>Of commercials that each earn too little to be reported alone.</summary>
    IReactiveProperty<double> MinimumCumulativeRevenueAmount { get; }
}

public sealed class PlayerStatisticsPersistence : AbstractPersistence, IPlayerStatisticsPersistence
{
    public PlayerStatisticsPersistence(PlayerStatisticsSavegame savegame, IDisposer disposer) : base(disposer)
    {
        // Each property starts from a savegame field and writes to the same one. Both halves of a
        // line must name the same field, or a count would be lost at the next load.
        AmountOfAdsWatched = CreateSyncedProperty(savegame.AmountOfWatchedAds, value => savegame.AmountOfWatchedAds = value);
        AmountOfAdsClicked = CreateSyncedProperty(savegame.AmountOfAdsClicked, value => savegame.AmountOfAdsClicked = value);
        TotalPlayerAdRevenue = CreateSyncedAmount(savegame.TotalPlayerAdRevenue, value => savegame.TotalPlayerAdRevenue = value);
        AmountOfGameSessions = CreateSyncedProperty(savegame.AmountOfGameSessions, value => savegame.AmountOfGameSessions = value);
        PlayerBreachedAdRevenueThreshold =
            CreateSyncedProperty(savegame.PlayerBreachedAdRevenueThreshold, value => savegame.PlayerBreachedAdRevenueThreshold = value);
        // Goes back to 0 once the sum is above the limit and has been reported; until then it is
        // carried over to later sessions.
        MinimumCumulativeRevenueAmount =
            CreateSyncedAmount(savegame.MinimumCumulativeRevenueAmount, value => savegame.MinimumCumulativeRevenueAmount = value);
    }

    public IReactiveProperty<int> AmountOfAdsWatched { get; }
    public IReactiveProperty<int> AmountOfAdsClicked { get; }
    public IReactiveProperty<double> TotalPlayerAdRevenue { get; }
    public IReactiveProperty<int> AmountOfGameSessions { get; }
    public IReactiveProperty<bool> PlayerBreachedAdRevenueThreshold { get; }
    public IReactiveProperty<double> MinimumCumulativeRevenueAmount { get; }
}
