/*
 * Checks the life of a classic: cards unlock it, a garage takes it on, and while it drives the
 * worker's truck is faster. The tests read the result from several sides, namely the models, the
 * list of trucks, the stored assignments and the speed in the stat registry, because an assignment
 * has to reach all of them. The helpers open the garage, hand out cards and look up speeds, and
 * they run the game for a second where a change needs time to take effect.
 */
using Dazidiro.Economy;
using Dazidiro.Inventory;
using Dazidiro.Stats;
using Dazidiro.Testing;

namespace Dazidiro.Simulation.Tests;

public sealed class SuperTruckTests
{
    /// <summary>
    /// The same number serves as the id of the card and as the key of the classic.
    /// </summary>
    const int HayFever = 4, Another = 1;

    static readonly TimeSpan Second = TimeSpan.FromSeconds(1);

    [Fact]
    public async Task A_classic_drives_for_its_garage_and_makes_the_other_trucks_better()
    {
        await using var game = PlayedGame.Start();
        var garage = OpenGarage(game);
        Give(game, HayFever, 3);
        var classic = Classic(game, HayFever);
        // Of three cards the first unlocks the classic at level 1, and the other two remain as
        // copies.
        Assert.Equal((true, 1, 2, false), (classic.IsUnlocked.Value, classic.Level.Value, classic.Copies.Value, classic.IsAssigned.Value));
        var speed = SpeedOfWorker(game);

        game.Do(() => classic.AssignStation(garage));
        game.Run(Second);
        Assert.Equal((classic, true), (garage.AssignedSuperTruckModel.Value, classic.IsAssigned.Value));
        // Trucks sorts by the value of TruckType, so the expected list depends on the order of
        // that enum and not on who came first.
        Assert.Equal([TruckType.Worker, TruckType.Super], Trucks(game));
        Assert.True(game.Resolve<ITruckCollectionModel>().All[classic.EntityId].TruckTransform is not null);
        var faster = SpeedOfWorker(game);
        Assert.True(faster > speed); // it is a quick one

        game.Restart();
        Assert.Equal([TruckType.Worker, TruckType.Super], Trucks(game));
        // The same speed as before the restart shows that the bonus is neither lost nor applied a
        // second time on loading.
        Assert.Equal(faster, SpeedOfWorker(game), precision: 5);

        game.Do(Classic(game, HayFever).TryUnassign);
        game.Run(Second);
        Assert.Equal([TruckType.Worker], Trucks(game));
        Assert.Equal(speed, SpeedOfWorker(game), precision: 5);
        // Only the worker's entry is left, so the classic has been taken out of the registry as
        // well as off the road.
        Assert.Single(game.Resolve<ITruckArchetypeRegistry>().Entities);
    }

    [Fact]
    public async Task A_garage_has_room_for_one_classic()
    {
        await using var game = PlayedGame.Start();
        var garage = OpenGarage(game);
        foreach (var id in new[] { HayFever, Another })
        {
            Give(game, id, 1);
            game.Do(() => Classic(game, id).AssignStation(garage));
        }
        game.Run(Second);
        // The second classic takes the place of the first instead of being refused.
        Assert.Equal((false, true), (Classic(game, HayFever).IsAssigned.Value, Classic(game, Another).IsAssigned.Value));
        Assert.Equal([TruckType.Worker, TruckType.Super], Trucks(game));
        // The saved state must hold one assignment too, otherwise the displaced classic could come
        // back on loading.
        var stored = Assert.Single(game.Resolve<IStageStateCollectionPersistence>()[StageId.Stage_0].SuperTruckAssignments.All);
        Assert.Equal((Another, 0), (stored.SuperTruckId, stored.GarageId));
    }

    [Fact]
    public async Task A_classic_is_at_work_again_when_the_player_comes_back_from_another_yard()
    {
        await using var yard = await PlayedYard.Start();
        var game = yard.Game;
        Give(game, HayFever, 1);
        game.Do(() => Classic(game, HayFever).AssignStation(game.Resolve<GarageStationCollectionModel>().Models[0]));
        game.Run(Second);
        var (speed, ownSpeed) = (SpeedOfWorker(game), SpeedOf(game, TruckType.Super));

        yard.GoTo(StageId.Stage_1);
        // The classic is still owned here, but its assignment belongs to the yard that was left.
        Assert.False(Classic(game, HayFever).IsAssigned.Value);
        yard.GoTo(StageId.Stage_0);
        Assert.Equal((speed, ownSpeed), (SpeedOfWorker(game), SpeedOf(game, TruckType.Super)));
        // Without this check the comparison above would also pass if both speeds were 0.
        Assert.True(ownSpeed > 0);
    }

    static GarageStationModel OpenGarage(PlayedGame game)
    {
        var garage = game.Resolve<GarageStationCollectionModel>().Models[0];
        game.Do(garage.UnlockModel.TryUnlock);
        game.Run(Second);
        return garage;
    }

    static void Give(PlayedGame game, int id, int cards)
    {
        game.Do(() => game.Resolve<IGameItemCollectionModel>()[GameItemType.TruckCard, id].AddAmount(cards));
        game.Run(Second);
    }

    /// <summary>
    /// Looks the model up on every call, so it can be used after a restart or a change of yard,
    /// when an instance kept from before may be out of date.
    /// </summary>
    static ISuperTruckModel Classic(PlayedGame game, int id) => game.Resolve<ISuperTruckCollectionModel>()[id]!;
    static IEnumerable<TruckType> Trucks(PlayedGame game) => game.Resolve<ITruckCollectionModel>().All.Values.Select(truck => truck.TruckModelId.Type).Order();

    static double SpeedOfWorker(PlayedGame game) => SpeedOf(game, TruckType.Worker);

    static double SpeedOf(PlayedGame game, TruckType type)
    {
        // Takes the first truck of the type and throws if there is none, so a missing truck fails
        // the test here rather than reading as a speed of 0.
        var truck = game.Resolve<ITruckCollectionModel>().All.Values.First(truck => truck.TruckModelId.Type == type);
        return game.Resolve<IStatRegistry>().GetValue(new(StatOwner.Truck, truck.EntityId, StatNames.Truck.Speed, StatCategories.Truck.Current));
    }
}
