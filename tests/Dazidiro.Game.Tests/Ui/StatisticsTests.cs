/*
 * Checks the statistics panel in a busy and in a sleeping yard, and draws its flow of junk alone
 * on a test screen without a game.
 */
using Dazidiro.Engine.Interface.Drawing;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public sealed class StatisticsTests
{
    [Fact]
    public async Task A_sorter_shows_how_full_it_is()
    {
        await using var yard = await PlayedYard.Start();
        yard.Game.Do(yard.Resolve<IPanelManagementService>().OpenPanel<StatisticsPanelView>);
        yard.Game.Run(TimeSpan.FromSeconds(1));
        yard.Game.Tap("Statistics/DropOff");
        HashSet<string> fillings = [];
        for (var i = 0; i < 30; i++)
        {
            yard.Game.Run(TimeSpan.FromSeconds(1));
            // Keeps the part before the slash, so "3/10" would count as "3". The set holds at
            // least one entry after the loop; anything but 1 means that the filling has changed
            // within the 30 samples.
            fillings.Add(yard.Game.TextOf("Statistics/Station1").Split('/')[0]);
        }
        Assert.NotEqual(1, fillings.Count);
    }

    [Fact]
    public async Task Nobody_is_said_to_keep_up_in_a_yard_that_sleeps()
    {
        await using var game = PlayedGame.Start();
        game.Do(game.Resolve<IPanelManagementService>().OpenPanel<StatisticsPanelView>);
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Contains("Asleep", game.TextOf("Statistics"), StringComparison.Ordinal);
    }

    [Fact]
    public void Nothing_runs_down_a_chute_of_closed_stations()
    {
        var screen = new TestScreen();
        // Four links that do name an item but have a Fill of 0. The name alone must not bring a
        // picture onto the screen.
        screen.Hud.Add(new JunkFlow { Size = new(340, 1200), Links = [.. Enumerable.Repeat(new FlowLink(1, Fill: 0, ["Can"]), 4)] });
        screen.Frames();
        Assert.DoesNotContain(screen.Draw(), quad => quad.Kind == UiQuadKind.Picture);
    }
}
