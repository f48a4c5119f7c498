using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public sealed class LowTideTests
{
    const int Tove = 4, MostVisits = 60;

    /// <summary>A long first evening, then a look twice a day. Nothing in it knows the debug console. Most are done after 10 to 30 visits.</summary>
    [Fact]
    public async Task Low_Tide_is_played_from_its_first_truck_to_its_last_job_by_mouse_alone()
    {
        await using var game = PlayedGame.Start();
        Task arrival = null!;
        game.Do(() => arrival = game.Resolve<NextStageLoader>().LoadNextStage());
        game.RunUntil(() => arrival.IsCompleted);

        var player = new MousePlayer(game);
        player.Play(TimeSpan.FromMinutes(12));
        for (var visits = 0; !game.Resolve<IMilestoneModel>().IsDazidiroCompleted.Value; visits++)
        {
            Assert.True(visits < MostVisits, $"He is stuck with {game.TextOf("Missions")}");
            player.Leave(TimeSpan.FromHours(2));
            player.Play(TimeSpan.FromMinutes(2));
        }
        player.Play(TimeSpan.FromMinutes(2)); // the last milestone brings the basket

        var managers = game.Resolve<IManagerCollectionModel>();
        Assert.True(managers[Tove]!.Level.Value > 1);
        Assert.DoesNotContain(managers.Managers.Value, manager => manager.UpgradeModel.CanPromote.Value); // whoever had the cards has his star
        Assert.Contains(game.Resolve<ISuperTruckCollectionModel>().Trucks.Value, classic => classic.IsAssigned.Value && classic.Level.Value > 1);
        Assert.Contains(player.Seen, text => text.Contains("Picnic Basket", StringComparison.Ordinal));
        Assert.Superset(new HashSet<string> { "ManagerUpgrade/Upgrade", "SuperTruckUpgrade/Upgrade", "Truck.0" }, player.Pressed);
    }
}
