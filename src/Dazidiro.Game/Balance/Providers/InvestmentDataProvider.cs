/*
 * Looks up investment rows directly in the sheet and hands them out as tuples. Both getters go
 * through FindRow, which prefers a wrong but usable row, with an error in the log, to an
 * exception.
 */
namespace Dazidiro.Balance;

/// <summary>The investments of the junkyards, by the id of their level.</summary>
public sealed class InvestmentDataProvider(InvestmentsSheet investmentsSheet, ILogger logger)
{
    public int GetInvestmentsCount(int levelId) => investmentsSheet.Rows.Count(row => row.Dazidiro == levelId);

    public (int Cost, double IncomeBoost, int WorkersReward, InvestmentType InvestmentType, string LocaKey) GetInvestmentData(int levelId, int investmentId)
    {
        var row = FindRow(levelId, investmentId);
        return (row.Cost, row.IncomeBoost, row.WorkersReward, Enum.Parse<InvestmentType>(row.InvestmentType), row.LocaKey);
    }

    /// <summary>What can be seen, and what no longer, once it is built.</summary>
    public (string Enables, string Disables) GetInvestmentViewStates(int levelId, int investmentId)
    {
        var row = FindRow(levelId, investmentId);
        return (row.Enables, row.Disables);
    }

    /// <summary>
    /// Falls back in two steps: to the first row of the same level, then to the first row of the
    /// sheet. If level 2 has only investments 0 to 3, asking for 9 logs one error and returns the
    /// level's first row. The sheet needs at least one row.
    /// </summary>
    InvestmentsSheet.Row FindRow(int levelId, int investmentId)
    {
        var rows = investmentsSheet.Rows;
        if (rows.TryFindByColumn(row => (row.Dazidiro, row.Investment), (levelId, investmentId), out var found)) return found;
        logger.Error("Couldn't find data for investment {0} at junkyard {1}", investmentId, levelId);
        if (rows.FindByColumn(row => row.Dazidiro, levelId) is { } first) return first;
        logger.Error("Couldn't find data for any investment at junkyard {0}", levelId);
        return rows[0];
    }
}
