/*
 * Plays the game through Autoplay.Run with a simulated player and checks the returned table and
 * the text written on the way, in ranges and patterns rather than exact figures. The options
 * choose the minutes, the stage and whether the player is sensible, and each run gets its own
 * TestService. The last test leaves Autoplay aside and has a SensibleEmployer look round once in a
 * PlayedGame.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;
using Dazidiro.Simulation;
using Dazidiro.Testing;

namespace Dazidiro.Cheats.Tests;

public sealed class AutoplayTests
{
    /// <summary>Wide bounds: they hold for whatever the sheets become, as long as nothing stalls.</summary>
    [Fact]
    public void A_greedy_player_works_his_way_through_the_first_junkyard()
    {
        var table = Autoplay.Run(new(Minutes: 60), new TestService(), TextWriter.Null);
        // FirstCash may be null, and then Value throws and fails the test before any range is
        // checked.
        Assert.InRange(table.FirstCash!.Value, 1, 60);
        Assert.InRange(table.LongestPause, 1, 60);
        Assert.All(table.Stations, station => Assert.InRange(station.Level.Value, 1, station.UpgradeModel.MaxLevel.Value));
        Assert.Contains(table.Stations, station => station.Level.Value >= 15);
        Assert.True(table.Income > 100);
    }

    [Fact]
    public void A_sensible_player_visits_an_event_and_is_paid_for_the_time_between()
    {
        var output = new StringWriter();
        var table = Autoplay.Run(new(Minutes: 30, StageId.Event_WildWest, IsSensible: true), new TestService(), output);
        Assert.InRange(table.LongestPause, 1, 120);
        Assert.Contains("3.8 hours later", output.ToString(), StringComparison.Ordinal);
        // The pattern needs two numbers with a comma between them, so a single milestone is not
        // enough.
        Assert.Matches("Milestones at minute [0-9]+, [0-9]+", output.ToString());
    }

    [Fact]
    public void A_sensible_player_finishes_the_first_junkyard_within_the_hour_and_moves_on()
    {
        var output = new StringWriter();
        var table = Autoplay.Run(new(Minutes: 75, IsSensible: true), new TestService(), output);
        Assert.Contains("Everything is done here.", output.ToString(), StringComparison.Ordinal);
        Assert.Contains(table.Stations, station => station.StationType == StationType.Maintenance); // the second yard has the first one
        Assert.True(table.Income > 0);
    }

    [Fact]
    public void A_sensible_player_goes_to_ten_corners_and_comes_back()
    {
        var output = new StringWriter();
        var table = Autoplay.Run(new(Minutes: 75, StageId.Stage_1, IsSensible: true), new TestService(), output);
        Assert.Matches("Ten Corners: [0-9]+ corners clean", output.ToString());
        Assert.True(table.Income > 0);
    }

    [Fact]
    public async Task A_sensible_player_gives_a_garage_the_classic_that_carries_most()
    {
        const int quick = 0, strong = 1;
        await using var game = PlayedGame.Start();
        var garage = game.Resolve<GarageStationCollectionModel>().Models[0];
        game.Do(garage.UnlockModel.TryUnlock);
        // One card of each kind leaves a real choice; with the strong one alone the assertion
        // would prove nothing about what is preferred.
        foreach (var id in new[] { quick, strong }) game.Do(() => game.Resolve<IGameItemCollectionModel>()[GameItemType.TruckCard, id].AddAmount(1));
        game.Run(TimeSpan.FromSeconds(1));
        game.Do(game.Resolve<CustomFactory>().Create<SensibleEmployer>().LookRound);
        // An empty garage gives null here, which is not equal to 1, so no choice fails like a
        // wrong one.
        Assert.Equal(strong, garage.AssignedSuperTruckModel.Value?.Id);
    }
}
