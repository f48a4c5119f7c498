/*
 * Switches the marking of things on, taps the middle of the window and checks that no mark
 * appears.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Time;
using Dazidiro.Testing;

namespace Dazidiro.Cheats.Tests;

public class DrawRendererBoundsTests
{
    [Fact]
    public async Task Where_nothing_can_be_touched_nothing_is_marked()
    {
        await using var game = PlayedGame.Start(); // without a window there are no models
        game.Cheat("Measuring/ShowThings", "true");
        var tree = game.Resolve<UiTree>();
        game.Resolve<Finger>().Tap(tree.Camera.Window / 2);
        game.Run(FrameLoop.LengthOf(3));
        // Single fails if the marking node itself is missing, so an empty result means it found
        // nothing.
        Assert.Empty(tree[UiLayer.Debug].GetAll<DrawRendererBounds>().Single().GetAll<WorldWidget>());
    }
}
