/*
 * Checks the economy's calculators from outside: a test writes input stats into a TestEngine,
 * reads a computed stat back and compares it with a figure worked out from the inputs. Inputs go
 * in through Set or SetStation, or through a booster or RegisterStat where a stat is lent to
 * another owner. Get lets the engine settle before it reads, so no test here runs the engine
 * itself. Later Set calls replace earlier values, which is how a test follows a change.
 */
using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;
using static Dazidiro.Stats.StatOwner;

namespace Dazidiro.Stats.Tests;

/// <summary>The formulas of the economy, each with numbers that can be checked by hand.</summary>
public sealed class CalculatorTests : IDisposable
{
    readonly TestEngine engine = new();

    /// <summary>
    /// xUnit builds this class anew for each case and disposes it afterwards, so a logged error
    /// fails a case even when its figures are right. The engine goes first so that errors logged
    /// while it shuts down count too.
    /// </summary>
    public void Dispose()
    {
        engine.Dispose();
        Assert.Empty(engine.Logger.Errors);
    }

    /// <summary>
    /// Level 1 has factor 1, and a higher level multiplies in the growth of its own bracket: level
    /// 15 takes 9 steps of 10 % (levels 2 to 10) and 5 of 5 % (11 to 15). The next increase looks
    /// one level ahead, so level 10 already shows 0.05. Level 0 gives a total of 0, not 1.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 0)]
    [InlineData(1, 1, 0.1)]
    [InlineData(2, 1.1, 0.1)]
    [InlineData(10, 2.357947691, 0.05)]
    [InlineData(15, 3.009405, 0.05)] // 1.1^9 * 1.05^5
    [InlineData(22, 3.996019, 0.02)] // 1.1^9 * 1.05^10 * 1.02^2
    public void Levels_grow_by_the_bracket_they_lie_in(int level, double total, double next)
    {
        engine.SetStation(PickUpStation, 3, TransferRate, 7, level);
        Assert.Equal(total, engine.Get(PickUpStation, 3, TransferRate, TotalIncrement), 6);
        Assert.Equal(next, engine.Get(PickUpStation, 3, TransferRate, IncreasePerLevel), 6);
    }

    /// <summary>
    /// At level 2 a start of 0 gives 1.1 and not 1.21, so level 1 still adds no growth. A start of
    /// 5 lies above the level and adds nothing yet.
    /// </summary>
    [Theory]
    [InlineData(0, 1.1)]
    [InlineData(5, 1)]
    [InlineData(-1, 1)] // not used
    public void The_first_bracket_may_begin_with_level_0(int start, double total)
    {
        engine.SetStation(PickUpStation, 3, TransferRate, 7, level: 2);
        // Has to follow SetStation, which writes 1 as the start of this bracket and would replace
        // the value under test.
        engine.Set(PickUpStation.ToThreshold(), 3, Level, IncreaseBracket_1, start);
        Assert.Equal(total, engine.Get(PickUpStation, 3, TransferRate, TotalIncrement), 6);
    }

    /// <summary>
    /// The base is multiplied by the level growth and by 1.2 for each full ten levels: level 9 has
    /// no tier yet (100 * 1.1^8), level 10 has one, level 25 has two.
    /// </summary>
    [Theory]
    [InlineData(1, 100)]
    [InlineData(9, 214.358881)]
    [InlineData(10, 282.953723)] // 1.1^9 * 1.2
    [InlineData(25, 610.647394)] // 1.1^9 * 1.05^10 * 1.02^5 * 1.2^2
    public void An_upgrade_costs_more_with_every_level_and_tier(int level, double cost)
    {
        engine.Set(StatOwner.Dazidiro, 0, StatNames.Dazidiro.LevelsPerTier, Current, 10);
        engine.Set(StatOwner.Dazidiro, 0, StatNames.Dazidiro.CostIncreasePerTier, Current, 0.2);
        engine.SetStation(DropOffWorker, 1, UpgradeCost, 100, level);
        Assert.Equal(cost, engine.Get(DropOffWorker, 1, UpgradeCost, Current), 3);
    }

    [Fact]
    public void A_station_does_what_its_levels_its_manager_and_its_boost_make_of_it()
    {
        engine.SetStation(DropOffStation, 2, Capacity, 10, level: 2);
        engine.Set(DropOffStation, 2, Capacity, Boost, 0.5);
        engine.Set(Manager, 7, Value, Current, 1.5);
        engine.Resolve<IStatBoosterRegistry>().CreateStatBooster(new(Manager, 7, Value, Current)).CommitBoost(DropOffStation, 2);
        Assert.Equal(16.5, engine.Get(DropOffStation, 2, Capacity, CurrentRaw), 6); // 10 * 1.1 * 1.5
        // The boost is a share on top, 16.5 * (1 + 0.5), while the manager's value is a factor as
        // it stands. Next adds the 10 % of level 3: 24.75 * 1.1.
        Assert.Equal(24.75, engine.Get(DropOffStation, 2, Capacity, Current), 6);
        Assert.Equal(27.225, engine.Get(DropOffStation, 2, Capacity, Next), 6);
    }

    [Theory]
    [InlineData(7, 8)]
    [InlineData(8, 7)]
    public void Of_two_managers_at_one_station_the_better_one_counts_whoever_came_first(int first, int second)
    {
        engine.SetStation(DropOffStation, 2, Capacity, 10, level: 1);
        engine.SetStation(DropOffWorker, 2, Capacity, 10, level: 1);
        engine.SetStation(RecyclingStation, 2, Burn, 10, level: 1);
        // The lent keys are registered with 0, yet the stations reach 10 * 2 = 20: what counts is
        // the manager's own stat, set below.
        foreach (var manager in new[] { first, second })
            foreach (var station in new[] { DropOffStation, RecyclingStation })
                engine.Stats.RegisterStat(new(new(Manager, manager, Value, Current), station, 2), 0);
        engine.Set(Manager, 7, Value, Current, 2);
        engine.Set(Manager, 8, Value, Current, 1.5);
        // No manager is lent to the drop-off worker; he gets the factor of the one at the station
        // with his id.
        double[] Stations() => Array.ConvertAll(
            new[] { (DropOffStation, Capacity), (DropOffWorker, Capacity), (RecyclingStation, Burn) }, stat => engine.Get(stat.Item1, 2, stat.Item2, Current));

        Assert.Equal([20, 20, 20], Stations());
        // Manager 8 overtakes with 2.5 and then falls to 1.2, so the best has to be chosen anew
        // after a change, and manager 7 counts again with 2.
        engine.Set(Manager, 8, Value, Current, 2.5);
        Assert.Equal([25, 25, 25], Stations());
        engine.Set(Manager, 8, Value, Current, 1.2);
        Assert.Equal([20, 20, 20], Stations());
    }

    [Fact]
    public void A_worker_at_the_crane_counts_for_the_time_in_which_he_loads()
    {
        engine.SetStation(PickUpWorker, 0, TransferRate, 3, level: 1);
        engine.Set(PickUpWorker, 0, Count, Current, 2);
        engine.Set(PickUpStation, 0, TransferRate, Current, 5);
        // Without a cycle length both workers count in full, 2 * 3. Later only 4 of 8 seconds are
        // loading, which leaves 6 * 4 / 8 = 3, and the station's total is its own 5 plus these 3.
        Assert.Equal(6, engine.Get(PickUpWorker, 0, TransferRate, Total), 6);
        engine.Set(PickUpWorker, 0, CycleLength, Average, 8);
        engine.Set(PickUpWorker, 0, Speed, Current, 2); // 4 seconds on his way, 4 seconds of loading
        Assert.Equal(3, engine.Get(PickUpWorker, 0, TransferRate, Total), 6);
        Assert.Equal(8, engine.Get(PickUpStation, 0, TransferRate, Total), 6);
    }

    [Fact]
    public void A_recycling_station_fills_a_batch_burns_it_and_is_paid_with_the_profit_bonus()
    {
        foreach (var (name, value) in new[] { (Capacity, 10d), (TransferRate, 2), (Burn, 1) }) engine.SetStation(RecyclingStation, 1, name, value, level: 1);
        engine.SetStation(RecyclingStation, 2, Capacity, 10, level: 1); // has no item yet: it must not stop the others
        engine.Set(RecyclingStation, 1, Value, Multiplier, 3);
        // Filling takes 10 / 2 = 5 seconds and burning 10 / 1 = 10, so a batch gives 10 / 15 junk
        // per second; the multiplier 3 turns that into 2 cash per second.
        Assert.Equal(0.666667, engine.Get(RecyclingStation, 1, StatNames.Station.Recycle.JunkPerSecond, Average), 6);
        Assert.Equal(2, engine.Get(RecyclingStation, 1, StatNames.Station.Recycle.CashPerSecond, Average), 6);

        engine.Set(Investments, 0, Value, Current, 0.5);
        Assert.Equal(3, engine.Get(RecyclingStation, 1, StatNames.Station.Recycle.CashPerSecond, Average), 6);
        Assert.Equal(45, engine.Get(RecyclingStation, 1, StatNames.Station.Recycle.Output, Current), 6);
    }

    [Fact]
    public void Boosts_of_one_kind_add_up_and_kinds_multiply()
    {
        engine.Set(Investments, 0, Value, Current, 0.5);
        engine.Set(Manager, 1, StatNames.Manager.ProfitBoost, Base, 0.2);
        engine.Set(Manager, 1, Level, Current, 1);
        engine.Set(TimedBoosts, 0, StatNames.TimedBoosts.Production, Multiplier, 2);
        engine.Set(TimedBoosts, 1, StatNames.TimedBoosts.Production, Multiplier, 1.5);
        // Of a timed multiplier only the part above 1 is added, so 2 and 1.5 make 2.5 and not 3.
        Assert.Equal(4.25, engine.Get(GlobalProfitBonus, AnyId, Value, Current), 6); // 1.7 * (1 + 1 + 0.5)
        engine.Set(PermanentBoosts, AnyId, StatNames.PermanentBoosts.EventStatue, Multiplier, 2);
        // The statue is a kind of its own and doubles 4.25 to 8.5; the percentage form leaves out
        // the 1 that stands for no bonus.
        Assert.Equal(7.5, engine.Get(GlobalProfitBonus, AnyId, Value, StatCategories.GlobalProfitBonus.AsPercentage), 6);
    }

    [Fact]
    public void A_truck_takes_its_garage_along_and_a_super_truck_multiplies_it()
    {
        foreach (var name in GarageStationCurrentStatsCalculator.TruckStats)
        {
            engine.Set(GarageStation, 0, name, CurrentRaw, 20);
            engine.Set(GarageStation, 0, name, Boost, 0.25);
            engine.Set(SuperTruck, 5, name, Base, 1.5);
            engine.Set(SuperTruck, 5, name, IncreasePerLevel, 0.1);
            foreach (var truck in new[] { 8, 9 })
            {
                engine.Stats.RegisterStat(new(GarageStation, 0, name, CurrentRaw, Truck, truck), 0);
                engine.Stats.RegisterStat(new(GarageStation, 0, name, Boost, Truck, truck), 0);
            }
            engine.Stats.RegisterStat(new(SuperTruck, 5, name, Current, Truck, 9), 0);
        }
        engine.Set(SuperTruck, 5, Level, Current, 1);
        double[] OfTruck(int truck) => [.. GarageStationCurrentStatsCalculator.TruckStats.Select(name => engine.Get(Truck, truck, name, Current))];

        Assert.Equal([25, 25, 25, 25], OfTruck(8));
        // The garage's boost of 0.25 does not enter here: the load is 20 * 1.5 = 30, then 30 / 1.5
        // = 20 and 30 * 1.5 = 45. The order is that of TruckStats.
        Assert.Equal([30, 20, 1.5, 45], OfTruck(9)); // load, load / seconds, own speed, load * loads
        engine.Set(SuperTruck, 5, Level, Current, 3);
        Assert.Equal(1.815, OfTruck(9)[2], 6); // 1.5 * 1.1^2
        // The sum over both trucks: 25 for truck 8 and 20 * 1.815 = 36.3 for truck 9.
        Assert.Equal(61.3, engine.Get(Truck, AnyId, Capacity, Total), 6);
    }

    [Fact]
    public void The_power_of_a_patrolling_truck_is_what_it_moves_before_it_is_worn_out()
    {
        engine.Set(SuperTruck, 2, Level, Current, 1);
        engine.Set(SuperTruck, 2, Durability, Base, 2);
        engine.Set(SuperTruckCityCleanup, 2, Capacity, Base, 10);
        engine.Set(SuperTruckCityCleanup, 2, TransferRate, Base, 3);
        engine.Set(SuperTruckCityCleanup, 2, Speed, Base, 20);
        engine.Set(SuperTruckCityCleanup, 2, StatNames.CityCleanup.BossDistance, Base, 40);
        Assert.Equal(20, engine.Get(SuperTruckCityCleanup, 2, StatNames.Truck.Power, Current), 6); // 2 * 10 / ((3 + 40 / 20) * 2) * 10
        Assert.Equal(20, engine.Get(SuperTruckCityCleanup, AnyId, StatNames.Truck.Power, Total), 6);
    }

    [Theory]
    [InlineData(20, 2.5, 14.5)]
    [InlineData(5, 2.5, 14.5)]
    [InlineData(1, 3, 15)] // no more than the limit
    public void A_truck_drives_loads_and_waits_for_room_to_unload(double room, double unloading, double round)
    {
        engine.Set(Truck, 0, Capacity, Current, 10);
        engine.Set(Truck, 0, Speed, Current, 6);
        engine.Set(Truck, 0, TransferRate, Current, 4);
        engine.Set(PickUpStation, 0, TransferRate, Current, 5);
        engine.SetStation(DropOffStation, 0, Capacity, room, level: 1);
        engine.Set(RecyclingStation, 0, TransferRate, Current, 8);
        engine.Set(IdleCash, 0, CycleLength, Average, 60);
        // Loading takes 10 / 5 = 2 seconds and unloading 10 / 4 = 2.5. Room for 5 does not
        // lengthen it although the load is 10; room for 1 does, up to 3. The remaining 10 seconds
        // of the round are the same in each row.
        Assert.Equal(2, engine.Get(IdleCash, 0, Duration, StatCategories.IdleCash.PickUp), 6);
        Assert.Equal(unloading, engine.Get(IdleCash, 0, Duration, StatCategories.IdleCash.DropOff), 6);
        Assert.Equal(round, engine.Get(IdleCash, 0, Duration, Total), 6);
        Assert.Equal(10 / round, engine.Get(IdleCash, 0, StatNames.IdleCash.JunkPerSecond, StatCategories.IdleCash.Trucks), 6);
    }
}
