/*
 * Checks that a button can be tapped only while input is on. A counter on a button of its own
 * shows which taps got through.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Testing;
using Dazidiro.Ui;

namespace Dazidiro.Frame.Tests;

public class UserInputTests
{
    [Fact]
    public async Task While_input_is_off_every_tap_is_swallowed()
    {
        await using var game = PlayedGame.Start();
        var (clicks, input) = (0, game.Resolve<IUserInputModel>());
        var button = game.Resolve<UiTree>()[UiLayer.Hud].Add(new PushButton("Press") { Name = "Press", Anchor = Anchor.Centre });
        button.OnClickAsObservable().Subscribe(() => clicks++);

        Assert.Contains("Press", game.Tappable);
        game.Tap("Press");
        input.Disable();
        Assert.DoesNotContain("Press", game.Tappable);
        // Tap refuses what is not tappable. The count stays at 1 and reaches 2 only with the tap
        // after Enable, so the refused one is not made up for later.
        Assert.Throws<InvalidOperationException>(() => game.Tap("Press"));
        Assert.Equal(1, clicks);
        input.Enable();
        game.Tap("Press");

        Assert.Equal(2, clicks);
    }
}
