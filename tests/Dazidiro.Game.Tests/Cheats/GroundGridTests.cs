/*
 * Puts the ground grid down with a tap, plans a line on it and restarts the game in between to
 * check that grid, line and switch are remembered. Grid looks up the nodes anew each time and
 * copies their lines, so an array taken before a restart can be compared with a later one.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Time;
using Dazidiro.Testing;

namespace Dazidiro.Cheats.Tests;

public class GroundGridTests
{
    [Fact]
    public async Task The_grid_lies_where_it_was_put_until_it_is_taken_away()
    {
        await using var game = PlayedGame.Start();
        game.Cheat("Measuring/ShowGrid", "true");
        game.Resolve<Finger>().Tap(game.Resolve<UiTree>().Camera.Window / 2);
        game.Run(FrameLoop.LengthOf(3));
        var before = Grid().Single();
        // 61 six-sided cells have 366 sides: 54 on the rim, drawn once, and 312 shared by two,
        // which are 156 lines, together 210.
        Assert.Equal(61 * 3 + 27, before.Length); // half of their edges are shared

        game.Restart();
        game.Run(FrameLoop.LengthOf(3));
        Assert.Equal(before, Grid().Single());

        // A line is planned with it, corner by corner.
        game.Resolve<Finger>().Tap(game.Resolve<UiTree>().Camera.Window / 3);
        game.Run(FrameLoop.LengthOf(3));
        var planned = Grid().Single()[^1];
        var input = game.Resolve<UserInput>(); // to move the view or to look into the console makes no corner
        // Pressed and released in different places, this is a drag, not a tap.
        input.Press(game.Resolve<UiTree>().Camera.Window / 3);
        input.Release(game.Resolve<UiTree>().Camera.Window / 2);
        input.PressKey(Key.F1);
        game.Run(FrameLoop.LengthOf(3));
        game.Tap("Cheats/Close");
        Assert.Equal(before.Length + 1, Grid().Single().Length);
        game.Restart();
        game.Run(FrameLoop.LengthOf(3));
        Assert.Equal(planned, Grid().Single()[^1]);

        game.Cheat("Measuring/ShowGrid", "false");
        game.Restart();
        game.Run(FrameLoop.LengthOf(3));
        Assert.Empty(Grid());

        IEnumerable<(Vector3, Vector3)[]> Grid() =>
            game.Resolve<UiTree>()[UiLayer.Debug].GetAll<GroundGrid>().Select(grid => grid.Lines.ToArray());
    }
}
