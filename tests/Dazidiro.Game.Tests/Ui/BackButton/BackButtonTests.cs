/*
 * Presses Escape in a running game and watches the panel that asks whether to quit: it opens,
 * closes, stays away while the button is disabled, and ends the game when confirmed.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Time;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public class BackButtonTests
{
    [Fact]
    public async Task Escape_asks_before_it_leaves_and_closes_what_it_asked()
    {
        await using var game = PlayedGame.Start();
        var panels = game.Resolve<IPanelManagementService>();
        Press();
        Assert.True(panels.IsPanelOpen(typeof(CloseGameConfirmPanelView)));
        // After only 0.1 s the panel is still closing, and the next press must not open it again.
        Press(seconds: 0.1);
        Press(); // while it still closes
        Assert.False(panels.IsAnyPanelOpen.Value);

        game.Resolve<IBackButtonService>().SetIsEnabled(false);
        Press();
        Assert.False(panels.IsAnyPanelOpen.Value);
        game.Resolve<IBackButtonService>().SetIsEnabled(true);
        Press();
        game.Tap("CloseGameConfirm/Quit");
        Assert.True(game.Resolve<FrameLoop>().HasQuit);

        void Press(double seconds = 0.5)
        {
            game.Resolve<UserInput>().PressKey(Key.Escape);
            game.Run(TimeSpan.FromSeconds(seconds));
        }
    }
}
