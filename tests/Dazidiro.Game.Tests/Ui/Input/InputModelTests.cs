/*
 * Feeds presses, moves and releases into a test screen and checks what InputModel makes of them: a
 * tap, a swipe with a direction, or nothing, and whether the pointer is over something. The
 * constructor ties the model to the frame loop and writes its events into a list. Input is
 * therefore noticed only as frames run, which is why input steps are followed by Frames.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public class InputModelTests
{
    readonly TestScreen screen = new();
    readonly List<string> heard = [];
    readonly InputModel model;

    public InputModelTests()
    {
        model = new(screen.Input, screen.Tree, screen.Tree.Clock, new DisposalScope());
        screen.Loop.On(Engine.Time.FramePhase.Ticks, model.Tick);
        model.OnClick.Subscribe(() => heard.Add("tap"));
        model.OnSwipe.Subscribe(direction => heard.Add($"{direction}"));
    }

    /// <summary>
    /// A way of 10 still passes as a tap, 11 is too far, and a swipe starts at 50 in either
    /// direction. It must also be over in fewer than 30 frames. A positive way, to the right, is
    /// reported as Left.
    /// </summary>
    [Theory]
    [InlineData(2, 0, "tap")]
    [InlineData(60, 10, "tap")] // nobody need hurry
    [InlineData(8, 11, "")]
    [InlineData(8, 200, "Left")]
    [InlineData(18, -49, "")]
    [InlineData(18, -50, "Right")]
    [InlineData(29, 60, "Left")]
    [InlineData(30, 60, "")]
    public void A_press_is_a_tap_or_a_swipe_by_its_length_and_way(int frames, float way, string expected)
    {
        Press(frames, way);
        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Fact]
    public void A_second_finger_spoils_tap_and_swipe()
    {
        // The first finger comes up where it went down, which would be a tap had it been alone.
        screen.Input.Press(new(500, 500));
        screen.Frames();
        screen.Input.Press(new(700, 500), finger: 1);
        screen.Frames();
        screen.Input.Release(new(700, 500), finger: 1);
        screen.Frames(2);
        screen.Input.Release(new(500, 500));
        screen.Frames();

        Assert.Empty(heard);
    }

    [Fact]
    public void Signs_and_buttons_are_something_and_the_world_is_nothing()
    {
        screen.Tree[UiLayer.Backdrop].Add(new Box { Anchor = Anchor.Fill });
        screen.Tree[UiLayer.World].Add(new Box { Size = new(100) });

        screen.Input.Move(new(50, 50));
        screen.Frames();
        Assert.False(model.IsPointerOverNothing);
        // Bit mask with one bit per layer, taken from the layer's number.
        Assert.True(model.IsPointerOverLayerMask(1 << (int)UiLayer.World));
        screen.Input.Move(new(500, 500));
        screen.Frames();
        Assert.True(model.IsPointerOverNothing);
    }

    /// <summary>
    /// One frame before the move and frames - 1 after it give exactly that many frames between
    /// press and release, so frames must be at least 1.
    /// </summary>
    void Press(int frames, float way)
    {
        var place = new Vector2(500, 500);
        screen.Input.Press(place);
        screen.Frames();
        screen.Input.Move(place + new Vector2(way, 0));
        screen.Frames(frames - 1);
        screen.Input.Release(place + new Vector2(way, 0));
        screen.Frames();
    }
}
