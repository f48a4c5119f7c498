/*
 * Drives presses, drags, taps and wheel turns through a test screen and checks which node hears
 * them and in what order. Input is queued on the screen's input and only takes effect when frames
 * run, so a test lays out its nodes, sends input, runs frames and then reads the result. Spy
 * buttons write their callbacks into one shared log, which several tests clear halfway to look at
 * the second part alone. Among siblings the one added later lies in front, and many cases rest on
 * that order.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Engine.Tests;

public class PointerTests
{
    /// <summary>
    /// Static so that the nested Spy can write to it without being handed a test instance. The
    /// constructor empties it, because xUnit makes a new instance for each test while this list
    /// outlives them.
    /// </summary>
    static readonly List<string> Log = [];

    readonly TestScreen screen = new();

    public PointerTests() => Log.Clear();

    [Fact]
    public void The_frontmost_button_is_clicked_even_through_what_it_holds()
    {
        screen.Hud.Add(new Spy("behind") { Size = new(200, 200) });
        // The finger at (20, 20) also lies on the 50 by 50 box in front. The box hears no clicks,
        // so the press has to go to the button that holds it and not through to the one behind.
        var front = screen.Hud.Add(new Spy("front") { Size = new(200, 200), Children = { new Box { Size = new(50, 50) } } });
        screen.Drag(new Vector2(20, 20));
        Assert.Equal(["front pressed", "front released", "front clicked"], Log);
        Log.Clear();
        // A button that takes no touches takes none through its children either, or the box would
        // still stop the finger before "behind".
        front.Touchable = false;
        screen.Drag(new Vector2(20, 20));
        Assert.Equal("behind clicked", Log[^1]);
    }

    [Fact]
    public void A_quick_click_between_two_frames_is_not_lost()
    {
        screen.Hud.Add(new Spy("button") { Size = new(200, 200) });
        screen.Input.Press(new(20, 20));
        // Both events are queued before a frame has seen the finger down. The click only arrives
        // if the release doesn't overwrite the press.
        screen.Input.Release(new(20, 20));
        screen.Frames(2);
        Assert.Equal("button clicked", Log[^1]);
    }

    /// <summary>
    /// The second tap lands on "dear" after 0.2 or 0.6 seconds, that is 12 or 36 frames. At 36
    /// frames it counts in any case. At 12 it counts only if the first tap met the same button
    /// while it already had a price.
    /// </summary>
    [Theory]
    [InlineData("another", false, 0.2f, false)]
    [InlineData("another", false, 0.6f, true)]
    [InlineData("another", true, 0.2f, false)] // one pays only for what was meant
    [InlineData("dear", false, 0.2f, false)] // it was free before
    [InlineData("dear", true, 0.2f, true)]
    public void A_quick_second_tap_costs_nothing_where_the_first_was_free_or_meant_another(string first, bool hadPrice, float secondsBetween, bool isClicked)
    {
        screen.Frames(60);
        var tapped = screen.Hud.Add(new Spy(first) { Size = new(200, 200), HasPrice = hadPrice });
        screen.Tap(tapped);
        // In the "dear" rows the tapped button itself gets a price after its tap. In the others a
        // new button covers it, so that the same place on the screen now means something else.
        if (first == "dear") tapped.HasPrice = true;
        else screen.Hud.Add(new Spy("dear") { Size = new(200, 200), HasPrice = true });
        Log.Clear();
        screen.Frames((int)(secondsBetween * 60));
        screen.Drag(new Vector2(90, 80));
        Assert.Equal(isClicked, Log.Contains("dear clicked"));
    }

    [Fact]
    public void A_finger_that_stays_is_no_second_tap()
    {
        screen.Frames(60);
        screen.Tap(screen.Hud.Add(new Spy("first") { Size = new(200, 200) }));
        screen.Hud.Add(new Spy("dear") { Size = new(200, 200), HasPrice = true });
        Log.Clear();
        // A press too soon after the first tap is held back, not thrown away. After 20 frames, a
        // third of a second, nothing is heard yet. After 40 the finger has rested long enough, so
        // the press is told late and the release then clicks as usual.
        screen.Input.Press(new(90, 80));
        screen.Frames(20);
        Assert.Empty(Log);
        screen.Frames(20);
        screen.Input.Release(new(90, 80));
        screen.Frames();
        Assert.Equal(["dear pressed", "dear released", "dear clicked"], Log);
    }

    [Theory]
    [InlineData(false, "clicked")]
    [InlineData(true, "released")]
    public void A_button_that_slides_away_under_a_resting_finger_is_clicked_unless_it_hides(bool isHidden, string last)
    {
        var button = screen.Hud.Add(new Spy("button") { Size = new(200, 200) });
        screen.Input.Press(new(20, 20));
        screen.Frames(2);
        // The button now starts at x = 300 while the finger is at 22, so a hit test at the release
        // would miss it. The click has to follow from the finger having hardly moved, by 2 units.
        button.Position = new(300, 0);
        // Added last, the box lies in front of the button and fills the screen. The release is
        // still told, but it is no longer a click.
        if (isHidden) screen.Hud.Add(new Box { Anchor = Anchor.Fill });
        screen.Input.Release(new(22, 20));
        screen.Frames();
        Assert.Equal($"button {last}", Log[^1]);
    }

    [Fact]
    public void What_goes_under_a_finger_is_not_dragged()
    {
        var list = screen.Hud.Add(new Scroll(new Box { Size = new(200, 900) }) { Size = new(200, 200) });
        screen.Input.Press(new(20, 120));
        screen.Frames();
        screen.Hud.Children.Remove(list);
        screen.Hud.Add(new Spy("button") { Size = new(200, 200) });
        // A hundred units are more than enough to drag a list that is still there. This one has
        // left the tree with the finger on it, so the move must find nothing to scroll.
        screen.Input.Move(new(20, 20));
        screen.Input.Press(new(150, 150), finger: 1); // heard only if the one before did no harm
        screen.Frames();
        Assert.Contains("button pressed", Log);
    }

    [Fact]
    public void Leaving_a_button_cancels_and_so_does_a_pause()
    {
        screen.Hud.Add(new Spy("button") { Size = new(200, 200) });
        screen.Drag(new(20, 20), new(300, 300));
        // Leaving cancels before the drag is told, and the release still comes at the end, without
        // a click.
        Assert.Equal(["button pressed", "button cancelled", "button dragged", "button released"], Log);
        Log.Clear();
        screen.Input.Press(new(20, 20));
        screen.Frames();
        // Pausing ends the press for good: the release that follows finds nothing pressed, so
        // neither "released" nor "clicked" is heard, unlike after the drag above.
        screen.Loop.Pause(true);
        screen.Loop.Pause(false);
        screen.Input.Release(new(20, 20));
        screen.Frames();
        Assert.Equal(["button pressed", "button cancelled"], Log);
    }

    [Fact]
    public void A_drag_on_a_button_scrolls_what_it_lies_in()
    {
        // Ten rows of 100 make 1000 units in a window of 400, so the offset can rest between 0 and
        // 600.
        var list = new Column { Children = { Enumerable.Range(0, 10).Select(i => new Spy($"{i}") { Height = 100 }) } };
        var scroll = screen.Hud.Add(new Scroll(list) { Size = new(300, 400) });
        // The finger starts at y = 350, on row 3, and goes up by 100, so the offset must be at
        // least 100. Row 3 is cancelled as the drag begins, which keeps it from being clicked at
        // the release.
        screen.Drag(new(50, 350), new(50, 300), new(50, 250));
        Assert.Equal(["3 pressed", "3 dragged", "3 cancelled", "3 released"], Log);
        Assert.InRange(scroll.Offset, 100, 130);
        // The list glides on after the finger has left, so the offset has to grow further within
        // its range.
        screen.Frames(300);
        Assert.InRange(scroll.Offset, 130, 600);

        // Set far past the end, the offset comes back to 1000 - 400 = 600 by itself.
        scroll.Offset = 2000;
        screen.Frames(120);
        Assert.Equal(600, scroll.Offset, 0);
        screen.Input.Move(new(50, 50));
        // One positive step of the wheel goes back towards the start, by 100 to 200 units from
        // 600.
        screen.Input.TurnWheel(1);
        screen.Frames(300);
        Assert.InRange(scroll.Offset, 400, 500);
        // What is scrolled away takes no touches.
        screen.Drag(new Vector2(50, 450));
        // Rows go on below y = 400 but are cut off there, so the log still holds just the four
        // entries of the first drag.
        Assert.Equal(4, Log.Count);
    }

    [Fact]
    public void Hits_come_front_to_back_with_their_layer()
    {
        screen.Tree[UiLayer.Backdrop].Add(new Box { Name = "backdrop", Anchor = Anchor.Fill });
        var sign = screen.Hud.Add(new UiNode { Children = { new Box { Name = "sign", Size = new(100, 100) } } });
        // An inverted mask is hit outside its own rectangle: at (20, 20) the finger goes through
        // the hole, at (70, 70) it meets the image.
        screen.Tree[UiLayer.Panels].Add(new InvertedMaskedImage { Name = "hole", Size = new(50, 50) });
        Assert.Equal("Hud sign, Backdrop backdrop", HitsAt(20, 20));
        Assert.Equal("Panels hole, Hud sign, Backdrop backdrop", HitsAt(70, 70));
        // Lifting moves a node to another layer for hits while it keeps its parent. Hence
        // switching off the parent below takes the lifted box away as well.
        sign.Children[0].Lifted = UiLayer.Tutorial;
        Assert.Equal("Tutorial sign, Panels hole, Backdrop backdrop", HitsAt(70, 70));
        sign.Active = false;
        Assert.Equal("Panels hole, Backdrop backdrop", HitsAt(70, 70));

        string HitsAt(float x, float y)
        {
            var hits = new List<UiHit>();
            screen.Tree.HitsAt(new(x, y), hits);
            return string.Join(", ", hits.Select(hit => $"{hit.Layer} {hit.Node.Name}"));
        }
    }

    [Fact]
    public void A_column_stops_touches_only_where_it_shows_something()
    {
        var hits = new List<UiHit>();
        var column = screen.Hud.Add(new Column { Size = new(100, 100) });
        screen.Tree.HitsAt(new(50, 50), hits);
        Assert.Empty(hits);
        // Without anything to draw, a column lets touches through to what is behind it. A gradient
        // makes it visible and therefore solid.
        column.Gradient = Rgba.White;
        screen.Tree.HitsAt(new(50, 50), hits);
        Assert.Single(hits);
    }

    [Fact]
    public void A_slider_follows_the_finger_and_a_toggle_the_click()
    {
        var slider = screen.Hud.Add(new Slider { Size = new(200, 40), Position = new(100, 100) });
        var toggle = screen.Hud.Add(new Toggle { Size = new(50, 50) });
        // The slider reaches from x = 100 to 300. The finger ends at (400, 300), beyond its end
        // and below it, so the slider keeps following outside its area and its value stops at 1.
        screen.Drag(new(150, 120), new(250, 120), new(400, 300));
        Assert.Equal(1, slider.Value);
        // The finger stays within the toggle's 50 units but moves by 28, which makes it a drag and
        // not a click.
        screen.Drag(new(20, 20), new(48, 20));
        Assert.False(toggle.IsOn);
        screen.Drag(new Vector2(20, 20));
        Assert.True(toggle.IsOn);
    }

    /// <summary>
    /// Logs each callback as its name and the event, so that one comparison of the list checks both
    /// who was told and in which order.
    /// </summary>
    sealed class Spy(string name) : Button
    {
        protected override void OnPressed() => Log.Add($"{name} pressed");
        protected override void OnReleased() => Log.Add($"{name} released");
        protected override void OnClicked() => Log.Add($"{name} clicked");
        protected override void OnDragStarted() => Log.Add($"{name} dragged");
        protected override void OnCancelled() => Log.Add($"{name} cancelled");
    }
}
