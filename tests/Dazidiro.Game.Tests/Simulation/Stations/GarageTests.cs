/*
 * Raises the level of a garage and counts the trucks as time passes, then restarts the game. New
 * trucks must come with pauses between them, whereas those already known must be there before any
 * time has run.
 */
using Dazidiro.Testing;

namespace Dazidiro.Simulation.Tests;

public sealed class GarageTests
{
    [Fact]
    public async Task New_trucks_leave_one_after_the_other_and_known_ones_are_back_at_once()
    {
        await using var game = PlayedGame.Start();
        game.Do(game.Resolve<GarageStationCollectionModel>().Models[0].UnlockModel.TryUnlock);
        game.Run(TimeSpan.FromSeconds(2));
        Assert.Equal(1, Trucks());

        game.Do(() => game.Resolve<ILevelStatePersistence>().GetStations(StationType.Garage)[0].Level.Value = 7); // the levels 2, 4 and 7 bring one each
        // The first of the three new trucks leaves at once, without any time run, and the other
        // two follow within 2.5 seconds.
        Assert.Equal(2, Trucks());
        game.Run(TimeSpan.FromSeconds(1.5));
        Assert.Equal(3, Trucks());
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal(4, Trucks());

        game.Restart();
        Assert.Equal(4, Trucks());

        int Trucks() => game.Resolve<ITruckCollectionModel>().All.Count;
    }
}
