/*
 * Runs a UiTree on its own frame loop, clock and input, so that a test can press, move and
 * release, turn frames, and read the drawn quads. Input is followed by a frame here, in which the
 * tree can react to it.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Interface.Drawing;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;

namespace Dazidiro.Testing;

/// <summary>An interface without a game, in a window of the reference size: a unit is a pixel.</summary>
public sealed class TestScreen
{
    readonly UiDrawList list = new();

    public TestScreen(float width = 1080, float height = 1920)
    {
        var clock = new GameClock(new HandTurnedTime(DateTimeOffset.UnixEpoch));
        Loop = new(clock);
        Tree = new(Loop, clock, Input, new WorldCamera { Window = new(width, height) });
    }

    public FrameLoop Loop { get; }
    public UserInput Input { get; } = new();
    public UiTree Tree { get; }
    public UiNode Hud => Tree[UiLayer.Hud];

    public void Frames(int count = 1) => Loop.Run(FrameLoop.LengthOf(count));

    /// <summary>
    /// Needs at least one place. With a single one the loop is skipped, which leaves press, frame,
    /// release, frame: a tap.
    /// </summary>
    public void Drag(params ReadOnlySpan<Vector2> way)
    {
        Input.Press(way[0]);
        Frames();
        foreach (var place in way[1..])
        {
            Input.Move(place);
            Frames();
        }
        Input.Release(way[^1]);
        Frames();
    }

    public void Tap(UiNode node) => Drag(node.WindowCentre);

    public UiQuad[] Draw()
    {
        list.Begin(Tree.Camera.Window);
        Tree.Draw(list);
        return list.Quads.ToArray();
    }
}
