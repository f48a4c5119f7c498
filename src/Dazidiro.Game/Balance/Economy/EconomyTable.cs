/*
 * Prints a balancing report of one stage by running JunkyardEconomy through a list of levels.
 * Print first sets all stations to a level and reads prices, rates and income, collecting the
 * lines per station, and writes the tables after the last level. Ahead of them come the costs of
 * the projects, and each table is headed by the unlock price and the levels that bring trucks or
 * worker places. Errors logged by the stat engine go to the same output.
 */
using System.Globalization;
using Dazidiro.Levels;

namespace Dazidiro.Balance;

/// <summary>
/// Prints what the levels of a junkyard cost and earn: one table for each station, with the whole junkyard on the level of
/// the row.
/// </summary>
public static class EconomyTable
{
    static readonly int[] TellingLevels = [1, 2, 3, 5, 7, 9, 10, 12, 15, 19, 20, 25, 29, 30, 35, 39, 40, 45, 50, 55, 59];

    /// <param name="levels">Those to print; a telling choice if not given.</param>
    public static void Print(StageId stageId, TextWriter output, IReadOnlyList<int>? levels = null)
    {
        using var economy = new JunkyardEconomy(stageId, LevelFile.Read((LevelId)stageId).LapInTraffic, new PrintingLogger(output));
        // The loop below goes level by level while the output goes station by station, so the
        // lines wait here.
        var tables = economy.Stations.ToDictionary(station => station, _ => new List<string>());
        foreach (var level in levels ?? TellingLevels)
        {
            // All stations must have their level before the income is read, because it depends on
            // the whole junkyard. A station with a lower maximum stays at it: at level 50, one
            // with a maximum of 30 is set to 30.
            foreach (var (type, id) in economy.Stations) economy.SetLevel(type, id, Math.Min(level, economy.MaxLevel(type, id)));
            var income = economy.CashPerSecond;
            foreach (var (type, id) in economy.Stations)
            {
                // At its maximum a station has no next level to buy, so its table ends while the
                // others go on.
                if (level >= economy.MaxLevel(type, id)) continue;
                var price = economy.UpgradePrice(type, id);
                // The last column is how long the whole junkyard earns for this one upgrade: a
                // price of 600 at an income of 20 takes 30.0 seconds.
                tables[(type, id)].Add($"{level,5}{Short(price)}{Short(economy.Rate(type, id))}{Short(income)}{price / income,12:0.0}");
            }
        }
        var balance = economy.Resolve<IGameBalanceProvider>().CurrentBalance.Value;
        PrintIdeas(stageId, balance.Data, output);
        output.WriteLine($"{stageId}: every station on the same level");
        foreach (var ((type, id), rows) in tables)
        {
            output.WriteLine($"\n{type} {id}, opens for {Numbers.MinifiedStat(economy.UnlockPrice(type, id))}, {HelpersOf(balance, (int)stageId, type, id)}");
            output.WriteLine($"{"level",5}{"next costs",12}{UnitOf(type),12}{"cash/s",12}{"seconds",12}");
            foreach (var row in rows) output.WriteLine(row);
        }
    }

    /// <summary>What is left over nobody can spend.</summary>
    static void PrintIdeas(StageId stageId, GameBalanceData data, TextWriter output)
    {
        var costs = data.InvestmentsSheet.Rows.Where(row => row.Dazidiro == (int)stageId).Sum(row => row.Cost);
        if (costs == 0) return;
        output.WriteLine($"All projects cost {costs} ideas; the highest levels bring {InvestmentCoins.CountAchievableInvestmentCoins(data, stageId)}\n");
    }

    /// <summary>The levels that bring a garage another truck, or the workers of a station a place for one more.</summary>
    static string HelpersOf(GameBalance balance, int stageId, StationType type, int id)
    {
        var (trucks, workers) = (balance.TruckStationUnlocksProvider, balance.WorkerStationUnlocksProvider);
        return type == StationType.Garage
            ? "trucks at its levels " + Levels(truck => trucks.GetTruckUnlockLevel(stageId, id, truck))
            : "places for workers at their levels " + Levels(place => workers.GetWorkerSlotStationLevelRequirement(stageId, type, id, place));

        // The range is practically endless and evaluated lazily; the first -1 from the provider
        // ends it. Answers of 1, 10, 25, -1 print "1 10 25".
        static string Levels(Func<int, int> levelOf) => string.Join(" ", Enumerable.Range(0, int.MaxValue).Select(levelOf).TakeWhile(level => level != -1));
    }

    static string Short(double amount) => Numbers.MinifiedStat(amount).PadLeft(12);

    static string UnitOf(StationType type) => type switch
    {
        StationType.PickUp or StationType.Recycle => "junk/s",
        StationType.Maintenance => "repairs/s",
        StationType.DropOff => "room",
        _ => "truck load",
    };

    sealed class PrintingLogger(TextWriter output) : ILogger
    {
        /// <summary>
        /// Levels below Error are dropped. Without values the message is printed as it is, so
        /// braces in it are not taken for placeholders.
        /// </summary>
        public void Log(LogLevel level, string message, Exception? e, object?[]? values, string? stackTrace)
        {
            if (level >= LogLevel.Error) output.WriteLine(values is null ? message : string.Format(CultureInfo.InvariantCulture, message, values));
        }
    }
}
