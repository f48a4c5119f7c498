/*
 * Sums up play time, stage, currencies and unlocked helpers from the savegame for the events.
 * SetSavegame must have been called before there is anything to tell. Each request then reads the
 * savegame afresh and returns a new record, which later play doesn't change.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Analytics;

public interface IProgressMetadataService : IMetadata
{
    /// <returns>Null before there is a savegame.</returns>
    object? GetProgressMetadata();
}

/// <summary>How far the player is. Currencies are those of the stage in which he is.</summary>
public sealed record ProgressMetadata(
    double PlaytimeSecondsSinceInstall, double PlaytimeSecondsSinceAppStart, int StageId, double TotalCash, double TotalPremiumCurrency,
    double TotalSuperTruckCurrency, double TotalManagerCurrency, double TotalInvestmentCurrency, double TotalCityCleanupCurrency, int TotalTrucksUnlocked,
    int TotalManagersUnlocked);

/// <summary>Reads the savegame itself, as it outlives the models.</summary>
public sealed class ProgressMetadataService : IProgressMetadataService, ISavegameDependentService
{
    /// <summary>
    /// A reference to the living data, not a snapshot, so progress made after SetSavegame is seen.
    /// </summary>
    SavegameData? savegame;

    public void SetSavegame(Savegame savegame) => this.savegame = savegame.Data;

    public object? GetProgressMetadata()
    {
        if (savegame is null) return null;
        var session = savegame.SessionSavegame;
        var stage = savegame.StageStateCollectionSavegame.LastStageId;
        // Ticks become seconds: 600,000,000 of them are 60. Premium currency is looked up under
        // the shared stage, the others under the stage last played.
        return new ProgressMetadata(
            TimeSpan.FromTicks(session.OverallPlayTimeTicks).TotalSeconds, TimeSpan.FromTicks(session.SessionTimeCountedTicks).TotalSeconds, (int)stage,
            AmountOf(GameItemType.Cash, stage), AmountOf(GameItemType.PremiumCurrency, StageId.Shared), AmountOf(GameItemType.SuperTruckCurrency, stage),
            AmountOf(GameItemType.ManagerCurrency, stage), AmountOf(GameItemType.InvestmentCurrency, stage),
            AmountOf(GameItemType.CityCleanupCurrency, stage), CountUnlocked(savegame.SuperTruckCollectionSavegame.Savegames),
            CountUnlocked(savegame.ManagerCollectionSavegame.Savegames));
    }

    /// <summary>
    /// An item matches if both its type and its subtype fit, the subtype being the stage as a
    /// number. The first match counts, rounded to two decimals: 1234.567 becomes 1234.57. Callers
    /// must have made sure that there is a savegame.
    /// </summary>
    double AmountOf(GameItemType type, StageId stage)
    {
        foreach (var item in savegame!.GameItemCollectionSavegame.GameItemSavegames)
            if (item.GameItemType == type && item.SubType == (int)stage) return Math.Round(item.Amount, 2);
        // A currency without an entry counts as none owned.
        return 0;
    }

    /// <summary>
    /// Generic because a List of a derived type can't be passed as a List of ManagerSavegame; so
    /// trucks and managers share one count.
    /// </summary>
    static int CountUnlocked<T>(List<T> collected) where T : ManagerSavegame
    {
        var count = 0;
        foreach (var one in collected)
            if (one.IsUnlocked) count++;
        return count;
    }
}
