/*
 * Checks the sheets of the city and of the season pass and adds each broken rule to the faults of
 * the shared SheetRules. Check runs the two halves, which don't depend on each other.
 * BalanceValidator calls it after CheckCells has found no missing cell, so the rules read arrays
 * and numbers without testing for null. Reward ids are looked up through ItemRules.
 */
using static Dazidiro.Balance.SheetRules;

namespace Dazidiro.Balance;

/// <summary>The rules of the city and the seasons.</summary>
sealed class CityRules(GameBalanceData data, SheetRules rules, ItemRules items)
{
    public void Check()
    {
        CheckCity();
        CheckSeasons();
    }

    void CheckCity()
    {
        // The selector puts all rows into one group, so StageId must run 0, 1, 2 through the whole
        // sheet. isNeeded keeps the check for balances that aren't shipped.
        rules.CheckNumbers(data.CityCleanupSheet, _ => "the blocks", row => row.StageId, isNeeded: true);
        rules.Check(data.CityCleanupSheet, row =>
        [
            .. rules.Tidy(IsMember<TruckArchetype>(row.BonusArchetype1), IsMember<TruckArchetype>(row.BonusArchetype2)),
            .. items.AreItems(row.StageFreeRewardGameItemId, row.StageFreeRewardAmount, $"CityCleanupSheet.StageFreeRewardGameItemId[{row.StageId}]"),
            .. items.AreItems(row.StageADRewardGameItemId, row.StageADRewardAmount, $"CityCleanupSheet.StageADRewardGameItemId[{row.StageId}]"),
            (data.CityCleanUpBattlesSheet.Rows.Exists(battle => battle.StageId == row.StageId), $"CityCleanUpBattlesSheet has no row for block {row.StageId}"),
        ]);
        // Rules for rows never run on an empty sheet, so emptiness needs a check of its own.
        foreach (var needed in (Sheet[])[data.CityCleanupSheet, data.CityCleanupSuperTruckSheet, data.CityCleanupTreasuresSheet])
            rules.Check(needed, needed.AllRows.Count > 0, "there must be one row");
        rules.CheckNumbers(data.CityCleanupTreasuresSheet, _ => "the treasures", row => row.TreasureId, isNeeded: true);
        rules.Check(data.CityCleanupTreasuresSheet, row =>
            [.. items.AreItems(row.TreasureRewardGameItemId, row.TreasureRewardAmount,
                $"CityCleanupTreasuresSheet.TreasureRewardGameItemId[{row.TreasureId}]")]);
    }

    void CheckSeasons()
    {
        rules.CheckNumbers(data.SeasonPassTasksSheet, row => row.SeasonPassId, row => row.TaskId);
        rules.Check(data.SeasonPassTasksSheet, row => [(row is { RequiredAmount: > 0, Points: > 0 }, "RequiredAmount and Points must be above 0")]);
        rules.CheckNumbers(data.SeasonPassRewardsSheet, row => row.SeasonPassId, row => row.LevelId, isNeeded: true);
        rules.CheckRising(data.SeasonPassRewardsSheet, row => row.SeasonPassId, row => row.RequiredPoints, "RequiredPoints");
        // UltimateRewardId2 may be missing: 0 becomes -1, which IsItem lets pass. The other three
        // must be known items.
        rules.Check(data.SeasonPassRewardsSheet, row =>
        [
            items.IsKnown(row.FreeRewardId, "FreeRewardId"),
            items.IsKnown(row.PremiumRewardId, "PremiumRewardId"),
            items.IsKnown(row.UltimateRewardId1, "UltimateRewardId1"),
            items.IsItem(row.UltimateRewardId2 == 0 ? -1 : row.UltimateRewardId2, "UltimateRewardId2"),
        ]);
    }
}
