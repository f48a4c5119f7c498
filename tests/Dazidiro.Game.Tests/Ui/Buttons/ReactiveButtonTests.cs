/*
 * Touches buttons on a test screen and compares the events they raise with an expected order. The
 * constructor lets one button write all its events into the log, which Expect compares and then
 * empties, so each check sees only what came since the last one. Where the look or a held button
 * is tested, positions and frame numbers are compared instead.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public class ReactiveButtonTests
{
    /// <summary>
    /// The first two lie within the 200 by 100 of the button, the third far off it.
    /// </summary>
    static readonly Vector2 Inside = new(50, 50), AlsoInside = new(150, 50), Outside = new(500, 500);

    readonly TestScreen screen = new();
    readonly ReactiveButton button = new() { Size = new(200, 100) };
    readonly List<string> log = [];

    public ReactiveButtonTests()
    {
        screen.Hud.Add(button);
        button.OnPointerDownAsObservable().Subscribe(_ => log.Add("down"));
        button.OnPointerUpAsObservable().Subscribe(_ => log.Add("up"));
        button.OnClickAsObservable().Subscribe(_ => log.Add("click"));
        button.OnPointerDownNonInteractableAsObservable().Subscribe(_ => log.Add("locked down"));
        button.OnPointerUpNonInteractableAsObservable().Subscribe(_ => log.Add("locked up"));
        button.OnClickNonInteractableAsObservable().Subscribe(_ => log.Add("locked click"));
    }

    [Theory]
    [InlineData(true, true, "down, up, click")]
    [InlineData(true, false, "locked down, locked up, locked click")]
    [InlineData(false, true, "")]
    public void A_tap_is_heard_by_the_game_or_by_nobody(bool takesInput, bool interactable, string expected)
    {
        button.TakesInput = takesInput;
        button.Interactable = interactable;
        screen.Tap(button);
        Expect(expected);
    }

    [Fact]
    public void Only_a_press_that_stays_alone_and_in_place_is_a_click()
    {
        screen.Drag(Inside, AlsoInside);
        Expect("down, up");

        // Going out and coming back yields two ups, and no click even though the finger is lifted
        // inside.
        screen.Drag(Inside, Outside, Inside);
        Expect("down, up, up");

        // Another finger resting elsewhere is enough to turn a tap into a mere down and up.
        screen.Input.Press(Outside, finger: 1);
        screen.Tap(button);
        screen.Input.Release(Outside, finger: 1);
        Expect("down, up");

        screen.Input.Press(Inside);
        screen.Frames();
        // Switching the button off and on and pausing the game both break the press off. Only one
        // up may come of it all, and the release afterwards is no click.
        button.Enabled = false;
        button.Enabled = true;
        screen.Loop.Pause(true);
        screen.Loop.Pause(false);
        screen.Input.Release(Inside);
        screen.Frames();
        Expect("down, up");
    }

    [Fact]
    public void Its_face_sinks_under_the_finger_and_comes_back_to_where_it_was()
    {
        var face = button.Add(new UiNode { Position = new(0, 18) });
        button.Add(new ButtonAnimationComponent { ReactiveButton = button, Face = face, Depth = 10 });
        screen.Input.Press(Inside);
        screen.Frames(10);
        // The face sinks by its depth from where it was placed, 18 + 10 = 28, and not from 0.
        Assert.Equal(28, face.Position.Y, precision: 3);
        screen.Input.Release(Inside);
        screen.Frames(30);
        Assert.Equal(18, face.Position.Y, precision: 3);
    }

    [Fact]
    public void Held_it_repeats_faster_and_faster_for_everyone_who_listens()
    {
        var held = new LongPressReactiveButton { Size = new(200, 100) };
        // The constructor's button already covers the same place in the Hud, so this one goes into
        // the Panels layer.
        screen.Tree[UiLayer.Panels].Add(held);
        var (frame, others) = (0, 0);
        var repeats = new List<int>();
        held.OnDownRampedAsObservable().Subscribe(_ => repeats.Add(frame));
        held.OnDownRampedAsObservable().Subscribe(_ => others++);
        screen.Input.Press(Inside);
        // The frame counter is what the first listener records, so the repeats can be read as
        // frame numbers. A tick of 0.05 s is 3 frames: the first comes at 30, the next 5 × 3 = 15
        // later at 45.
        for (; frame < 100; frame++) screen.Frames();
        screen.Input.Release(Inside);
        screen.Frames(60);
        // Half a second, then gaps of 5, 4, 3 and 2 ticks of 0.05 s, then one at every tick.
        Assert.Equal([30, 45, 57, 66, 72, 75, 78], repeats.Take(7));
        // Five repeats up to frame 72 and nine from 75 to 99, every third frame, make 14. The 60
        // frames after the release add none.
        Assert.Equal(14, repeats.Count);
        Assert.Equal(repeats.Count, others);

        screen.Input.Press(Inside);
        // 24 frames are 0.4 s, short of the half second before the first repeat, so the count
        // stays.
        screen.Frames(24);
        screen.Input.Release(Inside);
        screen.Frames(10);
        Assert.Equal(14, repeats.Count);
    }

    void Expect(string expected)
    {
        Assert.Equal(expected, string.Join(", ", log));
        log.Clear();
    }
}
