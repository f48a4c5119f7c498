namespace Dazidiro.Balance;

/// <summary>Stations earn a coin for every ten levels; garages do not.</summary>
public static class InvestmentCoins
{
    public const int LevelsPerCoin = 10;

    /// <summary>What all stations of a junkyard bring at their highest level. Events count as unlimited.</summary>
    public static int CountAchievableInvestmentCoins(GameBalanceData balance, StageId stageId)
    {
        if (stageId.IsEventDazidiro()) return int.MaxValue;
        var multiplier = balance.DazidiroMultipliersSheet.Rows.FindByColumn(row => row.Dazidiro, (int)stageId)?.MaxLevel ?? 0;
        var stations = balance.WorkerUnlocksSheet.Rows.Where(row => row.DazidiroId == (int)stageId).Select(row => (row.StationType, row.StationId)).ToHashSet();
        return balance.StationBaseValuesSheet.Rows.Where(row => stations.Contains((row.StationType, row.StationId)))
            .Sum(row => (int)(row.Max_Level * multiplier / LevelsPerCoin));
    }
}
