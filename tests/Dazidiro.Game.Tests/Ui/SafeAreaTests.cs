/*
 * Starts the whole game, sets a safe area through the cheats and compares the edges of the HUD and
 * of the map panel with those measured without one, also across restarts.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public class SafeAreaTests
{
    [Fact]
    public async Task HUD_and_panels_keep_away_from_a_notch_as_long_as_the_tools_say_that_there_is_one()
    {
        await using var game = PlayedGame.Start();
        var (plainTop, plainBottom) = Ends();
        game.Cheat("Safe Area/SetIPhoneReferenceSafeArea");
        Assert.Equal((plainTop + 115, plainBottom - 100), Ends());

        game.Do(() => game.Resolve<IOpenPanelService>().OpenPanel<StagesMapPanelView>());
        game.Run(TimeSpan.FromSeconds(1));
        var map = game.Resolve<UiTree>().Find("StagesMap")!;
        // The panel keeps 115 free at the top and 100 at the bottom of a window 1920 high, so it
        // ends at 1820.
        Assert.Equal((115f, 1820f), (map.WindowBounds.Top, map.WindowBounds.Bottom));
        Assert.Equal((0f, 1920f), (map.Children[0].WindowBounds.Top, map.Children[0].WindowBounds.Bottom)); // its ground leaves no gap

        game.Cheat("Safe Area/ResetSafeArea");
        Assert.Equal((plainTop, plainBottom), Ends());
        // The reset holds just for the running game: after a restart the notch is back. Setting
        // both values to 0 is what lasts.
        game.Restart();
        Assert.Equal((plainTop + 115, plainBottom - 100), Ends());
        game.Cheat("Safe Area/CurrentTopSafeArea", "0");
        game.Cheat("Safe Area/CurrentBottomSafeArea", "0");
        game.Restart();
        Assert.Equal((plainTop, plainBottom), Ends());

        (float Top, float Bottom) Ends()
        {
            // The layout needs some frames before its bounds are up to date. The HUD is resolved
            // on each call because restarts lie between the calls.
            game.Run(TimeSpan.FromSeconds(0.1));
            var hud = game.Resolve<MainHudView>();
            return (hud.Counters.WindowBounds.Top, hud.Navigation.WindowBounds.Bottom);
        }
    }
}
