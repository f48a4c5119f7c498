/*
 * Plays whole games to check what stations keep, cost and do: restarts from good and from damaged
 * savegames, unlocking in order, upgrading up to the last level, and the garage's trucks. Changes
 * go through the station models or straight into the stored state, and Restart loads the game
 * again from what was saved. After a restart, models have to be resolved anew. The small helpers
 * at the end read the scene and the entities, so the tests also see whether a change has reached
 * the simulation.
 */
using System.Numerics;
using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Entities;
using Dazidiro.Levels;
using Dazidiro.Savegames;
using Dazidiro.Testing;

namespace Dazidiro.Simulation.Tests;

public sealed class PlayedStationsTests
{
    static readonly TimeSpan Second = TimeSpan.FromSeconds(1);

    [Fact]
    public async Task A_saved_yard_goes_on_exactly_where_it_was()
    {
        await using var game = PlayedGame.Start();
        // The agent plays by itself for the next twelve minutes, so the yard that is saved has
        // trucks on the road and junk in its stores.
        game.Do(() => game.Resolve<CustomFactory>().Create<Cheats.BalanceSimulationAgent>());
        game.Run(TimeSpan.FromMinutes(12));
        var (trucks, junk) = (Trucks(game), Junk(game));
        Assert.InRange(trucks.Count, 3, 6);
        Assert.True(junk > 0);

        game.Restart();
        Assert.InRange(Junk(game) - junk, -0.001, 3); // a crane may have loaded for a few frames
        // Both dictionaries are sorted by id, so the keys can be compared as sequences.
        Assert.Equal(trucks.Keys, Trucks(game).Keys);
        foreach (var (name, place) in Trucks(game)) Assert.InRange(Vector3.Distance(trucks[name], place), 0, 2); // and they have driven on
    }

    [Fact]
    public async Task What_is_stored_of_a_station_that_is_no_more_is_dropped_and_told()
    {
        await using var game = PlayedGame.Start();
        game.ExpectsFailures = true;
        var stored = game.Resolve<ILevelStatePersistence>().GetStations(StationType.PickUp);
        // Stored under an id for which the yard has no station. The restart has to drop it and go
        // on, and the failure reported for it is expected.
        stored[7].Level.Value = 12;

        game.Restart();

        Assert.DoesNotContain(game.Resolve<ILevelStatePersistence>().GetStations(StationType.PickUp).All, station => station.Id == 7);
    }

    [Fact]
    public async Task What_a_savegame_says_wrongly_of_a_station_does_not_stop_it()
    {
        await using var game = PlayedGame.Start();
        game.ExpectsFailures = true;
        // Only the unlocking is believed. Level -5 must come back as 1, the unknown item as
        // Newspaper and -3 workers as 0, and the total of assigned workers must not go below zero
        // either.
        var stored = game.Resolve<Savegame>().Data.LevelStateCollectionSavegame.Savegames.Single().RecycleStations.Savegames[0];
        (stored.IsUnlocked, stored.Level, stored.ItemName, stored.AssignedWorkers) = (true, -5, "Abacus", -3);
        game.Restart();

        var workshop = (IRecycleStationModel)game.Resolve<IAllStationsCollectionModel>()[StationType.Recycle, 0];
        Assert.Equal((1, "Newspaper", 0), (workshop.Level.Value, workshop.ItemName.Value, workshop.WorkersModel!.AssignedWorkersCount.Value));
        Assert.Equal(0, game.Resolve<IDazidiroWorkersModel>().AssignedWorkers.Value);

        // A new balance may drop what it makes, too.
        var balance = game.Resolve<IGameBalanceProvider>();
        // The rows are filtered lazily and copied into the new sheet before it is applied. The
        // workshop resolved above must change its item without a restart.
        var items = balance.CurrentBalance.Value.Data.RecycleItemsSheet.Rows.Where(row => row.RecName != "Newspaper");
        game.Do(() => balance.ApplyRemoteBalanceData(new() { RecycleItemsSheet = new() { Rows = [.. items] } }));
        Assert.Equal("Cardboard", workshop.ItemName.Value);
    }

    [Fact]
    public async Task Stations_open_in_their_order_and_only_for_what_they_cost()
    {
        await using var game = PlayedGame.Start();
        var cash = game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash];
        var cranes = game.Resolve<IAllStationsCollectionModel>()[StationType.PickUp];
        // A locked crane is shown if it is the next to open, so unlocking the first brings the
        // second into view and leaves the third hidden.
        Assert.Equal([true, false, false], cranes.Select(crane => IsShown(game, crane)));

        cranes[0].UnlockModel.TryUnlock();
        Assert.Equal((true, 1, 1), (cranes[0].UnlockModel.IsUnlocked.Value, cranes[0].Level.Value, cranes[0].UpgradeModel.FrictionLevel.Value));
        Assert.Equal([true, true, false], cranes.Select(crane => IsShown(game, crane)));

        var price = cranes[1].UnlockModel.UnlockCost.Value;
        // One short of the price must change nothing, neither the lock nor the cash. The exact
        // price then opens the crane and leaves 0.
        cash.SetAmount(price - 1);
        cranes[1].UnlockModel.TryUnlock();
        Assert.Equal((false, price - 1), (cranes[1].UnlockModel.IsUnlocked.Value, cash.Amount.Value));
        cash.SetAmount(price);
        cranes[1].UnlockModel.TryUnlock();
        Assert.Equal((true, 0), (cranes[1].UnlockModel.IsUnlocked.Value, cash.Amount.Value));
    }

    [Fact]
    public async Task A_level_costs_its_price_makes_the_next_one_dearer_and_the_station_better()
    {
        await using var game = PlayedGame.Start();
        var cash = game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash];
        var crane = game.Resolve<IAllStationsCollectionModel>()[StationType.PickUp, 0];
        var upgrade = crane.UpgradeModel;
        cash.SetAmount(1e9);
        game.Run(Second);
        upgrade.TryUpgrade();
        Assert.Equal((false, 0), (upgrade.CanUpgrade.Value, upgrade.Level.Value)); // it is still locked

        crane.UnlockModel.TryUnlock();
        game.Run(Second);
        // Read after a second has run, as the price of the next level takes time to be known.
        var (price, rate, money) = (upgrade.UpgradeCost.Value, Rate(game), cash.Amount.Value);
        upgrade.TryUpgrade();
        upgrade.TryUpgrade(); // too soon: what the next level costs is not known yet
        game.Run(Second);
        // Two calls, but one level and one payment: the level goes from 1 to 2, and the price is
        // taken once.
        Assert.Equal((2, money - price), (upgrade.Level.Value, cash.Amount.Value));
        Assert.True(upgrade.UpgradeCost.Value > price && Rate(game) > rate);

        // The hint that ten levels can be had means just that.
        cash.SetAmount(0);
        while (!upgrade.CanUpgrade10Times.Value) cash.SetAmount(cash.Amount.Value + price);
        for (var i = 0; i < 10; i++, game.Run(Second)) upgrade.TryUpgrade();
        Assert.Equal(12, upgrade.Level.Value);
        Assert.InRange(cash.Amount.Value, 0, price);

        // Refilled before each upgrade, so that money does not hold it up. The loop ends when the
        // highest level is reached, and one more call must then change nothing.
        while (upgrade.Level.Value < upgrade.MaxLevel.Value)
        {
            cash.SetAmount(1e12);
            upgrade.TryUpgrade();
            game.Run(Second / 10);
        }
        upgrade.TryUpgrade();
        Assert.Equal((upgrade.MaxLevel.Value, true, false), (upgrade.Level.Value, upgrade.HasReachedMaxLevel.Value, upgrade.CanUpgrade.Value));
    }

    [Fact]
    public async Task A_garage_sends_its_trucks_out_one_by_one_and_after_a_restart_all_at_once()
    {
        await using var game = PlayedGame.Start();
        var levels = game.Resolve<ILevelStatePersistence>().GetStations(StationType.Garage)[0];
        game.Do(() => levels.Level.Value = 1);
        Assert.Equal(1, Count(game));
        game.Do(() => levels.Level.Value = 7); // the balance gives four trucks by then
        // The first truck has only just left, so the next has to wait. Two more are out after 2.5
        // seconds and the last after 4.5.
        Assert.Equal(1, Count(game));
        game.Run(2.5 * Second);
        Assert.Equal(3, Count(game));
        game.Run(2 * Second);
        Assert.Equal(4, Count(game));

        game.Restart();
        Assert.Equal(4, Count(game));

        static int Count(PlayedGame game) => game.Resolve<ITruckCollectionModel>().All.Count;
    }

    /// <summary>
    /// Takes the parents into account, so a station under a hidden node counts as hidden.
    /// </summary>
    static bool IsShown(PlayedGame game, IStationModel station) => game.Resolve<LevelWorld>().Station(station.StationType, station.Id).ActiveInHierarchy;
    /// <summary>
    /// Read from the crane's entity and not from its model, to show that the upgrade has reached
    /// the simulation.
    /// </summary>
    static double Rate(PlayedGame game) => game.Resolve<IStationEntities>()[StationType.PickUp, 0].Get<TransferRateComponent>().TransferPerSecond;
    /// <summary>
    /// Sums whatever has a store, so junk that merely moves from one store to another does not
    /// change the result.
    /// </summary>
    static double Junk(PlayedGame game) =>
        game.Resolve<EntityWorldRegistry>().World.All.Sum(entity => entity.TryGet<CapacitanceComponent>(out var store) ? store.Amount : 0);

    /// <summary>
    /// Ids must be unique, as ToDictionary throws on a duplicate.
    /// </summary>
    static SortedDictionary<string, Vector3> Trucks(PlayedGame game) =>
        new(game.Resolve<ITruckArchetypeRegistry>().Entities.ToDictionary(truck =>
            truck.Get<IdentifierComponent>().Id, truck => truck.Get<NavigationAgentComponent>().Position));
}
