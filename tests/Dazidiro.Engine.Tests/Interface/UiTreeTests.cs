/*
 * Checks what the interface tree draws, in which order, and at what cost in memory. Nodes are put
 * into layers, the screen draws, and the quads are told apart by half their width. The quads come
 * back to front, so a later one covers an earlier one.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Interface.Drawing;

namespace Dazidiro.Engine.Tests;

public class UiTreeTests
{
    readonly TestScreen screen = new();

    [Fact]
    public void Layers_and_masks_decide_what_shows_and_where()
    {
        // The panel was added first, but its layer is drawn after the Hud, hence half widths of
        // 10, 5 and 2.5. Alpha multiplies down the tree: 0.5 and then 0.25 of 255 give 128 and 64.
        // The box at x = 101 lies wholly outside the mask and gives no quad, while the one at 90
        // sticks out and is clipped.
        screen.Tree[UiLayer.Panels].Add(
            new Box { Name = "panel", Size = new(10, 10), Alpha = 0.5f, Children = { new Box { Size = new(5, 5), Alpha = 0.5f } } });
        var list = screen.Hud.Add(new Mask { Size = new(100, 100),
            Children = { new Box { Size = new(20, 20), Position = new(90, 0) }, new Box { Size = new(20, 20), Position = new(101, 0) } } });
        var quads = screen.Draw();
        Assert.Equal([10, 5, 2.5f], quads.Select(quad => quad.HalfSize.X));
        Assert.Equal([255, 128, 64], quads.Select(quad => quad.TopLeft >> 24));
        Assert.True(quads[0].Clip > 0 && quads[1].Clip == 0);
        // Lifting takes the box out of the Hud's turn and draws it last.
        list.Children[0].Lifted = UiLayer.Debug;
        Assert.Equal([5, 2.5f, 10], screen.Draw().Select(quad => quad.HalfSize.X));
    }

    [Fact]
    public void A_sign_stays_over_its_place_in_the_world_near_ones_in_front()
    {
        var camera = screen.Tree.Camera;
        (camera.Position, camera.Rotation) = (new(0, 0, -100), Quaternion.Identity);
        var near = screen.Tree[UiLayer.World].Add(
            new WorldWidget(ScreenAnchor.Of(new Vector3(0, 0, 10))) { Size = new(40, 20), Children = { new Box(Rgba.White) { Anchor = Anchor.Fill } } });
        screen.Tree[UiLayer.World].Add(
            new WorldWidget(ScreenAnchor.Of(new Vector3(5, 0, 50))) { Size = new(60, 20), Children = { new Box(Rgba.White) { Anchor = Anchor.Fill } } });
        // The point is in the middle of the view, at (540, 960), and the sign's centre is half its
        // height of 20 above that, so it stands on its point.
        Assert.Equal(new Vector2(540, 950), near.WindowCentre);
        screen.Frames(2);
        // The near sign was added first, so only sorting by depth, 150 before 110, can draw the
        // wide far one before it.
        Assert.Equal([30, 20], screen.Draw().Select(quad => quad.HalfSize.X));
    }

    [Fact]
    public void A_steady_frame_of_a_busy_screen_allocates_nothing()
    {
        var counter = new Label("");
        screen.Hud.Add(new Column
        {
            Anchor = Anchor.Fill,
            Children = { counter, Enumerable.Range(0, 60)
            .Select(i => new Row { Children =
            { new Box(Rgba.White) { Size = new(20, 20) }, new Label($"Row <color=#FF0000>{i}</color>"), new Picture("Icon", 20) } }) },
        });
        screen.Hud.Add(new Particles(new() { Rate = 60, Duration = 0 }) { Size = new(10, 10) }).Play();
        var list = new UiDrawList();
        Span<char> digits = stackalloc char[16];
        // The first 200 frames let buffers and caches grow to their full size. Only the 50 after
        // them are measured, and a single allocated byte among these fails the test.
        for (var i = 0; i < 200; i++) Frame(digits);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 50; i++) Frame(digits);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        // The digits are handed in because a local function can't capture a span.
        void Frame(Span<char> digits)
        {
            screen.Frames();
            screen.Loop.Run(default);
            // Spaces wipe out the digits of the frame before and keep the text 16 characters long.
            digits.Fill(' ');
            ((int)screen.Tree.Clock.FrameCount).TryFormat(digits, out _);
            counter.SetText(digits);
            list.Begin(new(1080, 1920));
            screen.Tree.Draw(list);
        }
    }
}
