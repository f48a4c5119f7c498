/*
 * Checks each junkyard as a whole: the numbers in its own row, and whether the other sheets have
 * rows for it. The first part of Check goes by the rows of DazidirosSheet, the second by the
 * stages of the configuration, so a configured stage without any row is found as well.
 * PriceOfFirstStations gives the least cash to start with.
 */
namespace Dazidiro.Balance;

/// <summary>The rules of junkyards as wholes.</summary>
sealed class StageRules(GameBalanceData data, SheetRules rules, ItemRules items, StagesConfig stages)
{
    public void Check()
    {
        rules.Check(data.DazidirosSheet, row =>
        [
            (row.CostTiers > 0, "CostTiers must be above 0: prices are divided by it"),
            (row.MinimumProfitBoost > 0 && row.MinimumProfitBoost < row.RecommendedProfitBoost, "0 < MinimumProfitBoost < RecommendedProfitBoost"),
            (row.StartCash >= PriceOfFirstStations(row.Dazidiro), "the start cash must buy the first station of each kind"),
            .. rules.Tidy(items.IsItem(row.RewardGameItemId, "RewardGameItemId")),
        ]);
        // Rules for rows can't notice a row that is absent, so the ids come from the configuration
        // here.
        foreach (var stage in stages.Stages.Select(stage => (int)stage.StageId))
        {
            rules.Check(data.DazidirosSheet, data.DazidirosSheet.Rows.Exists(row => row.Dazidiro == stage), $"stage {stage} has no row");
            rules.Check(data.DazidiroMultipliersSheet, data.DazidiroMultipliersSheet.Rows.Exists(row => row.Dazidiro == stage), $"stage {stage} has no row");
            rules.Check(data.DazidiroWorkersMultipliersSheet, data.DazidiroWorkersMultipliersSheet.Rows.Exists(row => row.Dazidiro == stage),
                $"stage {stage} has no row");
            rules.Check(data.TruckStationUnlocksSheet, data.TruckStationUnlocksSheet.Rows.Exists(row => row.DazidiroId == stage),
                $"stage {stage} has no garage");
            rules.Check(data.WorkerUnlocksSheet, data.WorkerUnlocksSheet.Rows.Exists(row => row.DazidiroId == stage), $"stage {stage} has no stations");
        }
    }

    /// <summary>
    /// Adds the prices of the stations with id 0 and multiplies by the factor of the junkyard:
    /// prices of 10 and 20 with a factor of 3 need a start cash of 90. Without a row of multipliers
    /// the price is 0; for a configured stage that row is reported above.
    /// </summary>
    double PriceOfFirstStations(int stage) =>
        data.StationBaseValuesSheet.Rows.Where(row => row.StationId == 0).Sum(row => row.UnlockCost)
        * (data.DazidiroMultipliersSheet.Rows.FindByColumn(row => row.Dazidiro, stage)?.UnlockCost ?? 0);
}
