/*
 * Runs the shipped sheets through the real stat engine and checks what comes out: prices, rates,
 * income, predictions and the work done per frame. Most tests open a JunkyardEconomy for one
 * stage, set station levels, and read the settled numbers or resolve engine services from it. Two
 * tests look at the same figures from outside, through a played game and through the printed
 * table. All share a logger that must still be empty at the end.
 */
using Dazidiro.Stats;
using Dazidiro.Testing;
using Dazidiro.Tests;
using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;

namespace Dazidiro.Balance.Tests;

/// <summary>The shipped sheets and the stat engine together, as the game meets them.</summary>
public sealed class JunkyardEconomyTests : IDisposable
{
    readonly TestLogger logger = new();

    /// <summary>
    /// Runs after each test, so an error that the engine only logs fails the test as well, even if
    /// its own asserts passed.
    /// </summary>
    public void Dispose() => Assert.Empty(logger.Errors);

    /// <summary>
    /// Brings all stations of the stage to one level, so that a test has to change only the
    /// stations it is about. The caller owns the result and must dispose it.
    /// </summary>
    JunkyardEconomy Open(StageId stageId, int level = 1)
    {
        var economy = new JunkyardEconomy(stageId, 260, logger);
        foreach (var (type, id) in economy.Stations) economy.SetLevel(type, id, level);
        return economy;
    }

    [Theory]
    [InlineData(StageId.Stage_0, 9, 5)]
    [InlineData(StageId.Stage_4, 23, 1e9)]
    [InlineData(StageId.Event_WildWest, 10, 50)]
    public void Every_station_of_a_junkyard_costs_and_does_something(StageId stageId, int stations, double atLeast)
    {
        using var economy = Open(stageId);
        Assert.Equal(stations, economy.Stations.Length);
        Assert.All(economy.Stations, station => Assert.True(economy.UpgradePrice(station.Type, station.Id) > 0 && economy.Rate(station.Type, station.Id) > 0));
        // A band and not an exact figure, so that small changes to the balance pass: for Stage_0
        // the income may lie between 5 and 100.
        Assert.InRange(economy.CashPerSecond, atLeast, atLeast * 20);
    }

    [Fact]
    public async Task The_first_junkyard_has_its_prices_when_the_game_has_started()
    {
        await using var game = PlayedGame.Start();
        game.Run(TimeSpan.FromSeconds(1));
        // The expected list has one entry, so the search must match this stat alone. The price is
        // the same 1.82K that the printed table shows for the station.
        Assert.Equal(["[PickUpStation.1:UnlockCost.Base] 1.82K"], OrlicketDebugModel.Instance!.Find("(PickUpStation, 1, UnlockCost, Base)"));
    }

    [Fact]
    public void The_console_tells_what_levels_cost_and_earn()
    {
        var output = new StringWriter();
        EconomyTable.Print(StageId.Stage_0, output);
        Assert.Contains("All projects cost 14 ideas; the highest levels bring 48", output.ToString());
        Assert.Contains("PickUp 1, opens for 1.82K, places for workers at their levels 1 10 20", output.ToString());
        // Compared with its spaces, so a change of column width or number format fails here too.
        Assert.Contains("    1         154         2.5        5.32        28.9", output.ToString());
    }

    [Fact]
    public void Ten_levels_cost_what_the_prediction_said()
    {
        using var economy = Open(StageId.Stage_1, level: 7);
        var predictor = economy.Resolve<IStatPredictorRegistry>().GetStatPredictor(new(StatOwner.PickUpStation, 1, UpgradeCost, Current));
        // The end is exclusive: from 7 to 17 means the ten prices at levels 7 to 16, the same ones
        // the loop below adds up.
        var predicted = predictor.SumPredictedValues(new(StatOwner.PickUpStation, 1, Level, Current), 7, 17);
        var paid = 0d;
        for (var level = 7; level < 17; level++)
        {
            // The level is set first, because the price read afterwards is the one for leaving
            // that level.
            economy.SetLevel(StationType.PickUp, 1, level);
            paid += economy.UpgradePrice(StationType.PickUp, 1);
        }
        // The tolerance grows with the sum, a millionth of it, since adding up doubles in another
        // way gives slightly different last digits.
        Assert.Equal(paid, predicted, paid * 1e-6);
    }

    [Fact]
    public void Trucks_wait_at_a_full_sorter_until_the_workshops_have_emptied_it()
    {
        using var economy = Open(StageId.Stage_0, level: 12);
        // Only the sorter is put back to level 1 while the workshops stay at 12, so they empty it
        // fast enough and the first reading has no waiting in it.
        foreach (var (type, id) in economy.Stations)
            if (type == StationType.DropOff) economy.SetLevel(type, id, 1);
        var unloading = new StatId(StatOwner.IdleCash, 0, Duration, StatCategories.IdleCash.DropOff);
        var flowing = economy.Read(unloading);
        foreach (var (type, id) in economy.Stations)
            if (type == StationType.Recycle) economy.SetLevel(type, id, 1);
        // With slow workshops unloading must take at least a fifth longer, but the waiting has to
        // stay bounded, here at 30.
        Assert.InRange(economy.Read(unloading), 1.2 * flowing, 30);
    }

    [Fact]
    public void A_boost_that_has_run_out_can_still_be_valued()
    {
        using var economy = Open(StageId.Stage_0, level: 5);
        // This stat is never put into the registry. It is only handed to the predictor, as for a
        // boost that is not running.
        var boost = new Stat(new(StatOwner.TimedBoosts, 3, StatNames.TimedBoosts.Production, Multiplier), 2);
        var income = new StatId(StatOwner.IdleCash, 0, StatNames.IdleCash.CashPerSecond, Total);
        var plain = economy.CashPerSecond;
        Assert.Equal(2 * plain, economy.Resolve<StatsDeepPredictor>().GetPredictedValue([boost], income), plain * 1e-4);
        // Compared exactly: valuing the boost must leave the real income untouched.
        Assert.Equal(plain, economy.CashPerSecond);
    }

    /// <summary>Predictions find their way by what calculators declare.</summary>
    [Fact]
    public void Calculators_write_only_what_they_declare()
    {
        using var economy = Open(StageId.Stage_4, level: 5);
        _ = economy.CashPerSecond;
        var (cache, stats, output) = (economy.Resolve<StatRegistryCache>(), economy.Resolve<IStatRegistry>(), new List<Stat>());
        foreach (var calculator in economy.Resolve<IStatCalculatorRegistry>().RegisteredCalculators)
        {
            var inputs = cache.ResolveDependencies(calculator);
            // Reports each input as changed before the calculation, so that a calculator which
            // works only on updated inputs handles them all.
            foreach (var input in inputs.SelectMany(result => result.FilteredStatIds)) calculator.OnDependencyUpdated(input);
            // The list is shared by all calculators. Without clearing it, the stats of one would
            // be checked against the declarations of the next.
            output.Clear();
            calculator.Calculate(inputs, stats, output);
            // There is no assert here: an undeclared stat has to show as an exception or as a
            // logged error, which Dispose turns into a failure.
            foreach (var stat in output) economy.Resolve<StatSystem>().ValidateCalculatorOutput(stat, calculator);
        }
    }

    [Fact]
    public void An_upgrade_arrives_within_a_frame_and_a_frame_without_changes_allocates_nothing()
    {
        using var economy = Open(StageId.Stage_4);
        var system = economy.Resolve<StatSystem>();
        var before = economy.CashPerSecond;
        economy.SetLevel(StationType.Recycle, 6, 2);
        // A single run stands for one frame, and it must be enough to carry the new level through
        // to the income.
        system.Run();
        Assert.True(system.IsSettled);
        Assert.NotEqual(before, economy.CashPerSecond);

        // Taken only after the system has settled, so that the upgrade itself is not counted. The
        // counter covers this thread alone, and one small allocation in any of the 1000 frames
        // makes the numbers differ.
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        for (var frame = 0; frame < 1000; frame++) system.Run();
        Assert.Equal(allocated, GC.GetAllocatedBytesForCurrentThread());
    }
}
