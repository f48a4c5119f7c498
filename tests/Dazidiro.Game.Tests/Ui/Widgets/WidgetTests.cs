/*
 * Checks small widgets of the interface: gradient, pivot layout, looping text, foldable section,
 * tooltip, transitions, bubble, colour tags and links. Most tests add a widget to the Hud of a
 * TestScreen, let time pass only through screen.Frames, touch it with screen.Tap, and then read
 * positions and flags. Sixty frames make one second, so the frame counts follow from the durations
 * and speeds of the widgets. xUnit builds a new instance for each test case, so no screen is
 * shared. The nested fakes stand in for the browser and for input.
 */
using System.Numerics;
using System.Reactive;
using System.Reactive.Subjects;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Storage;
using Dazidiro.Engine.Systems;
using Dazidiro.Testing;
using Dazidiro.Tests;

namespace Dazidiro.Ui.Tests;

public class WidgetTests
{
    readonly TestScreen screen = new();

    [Theory]
    [InlineData(GradientType.Horizontal, "0 1 0 1")]
    [InlineData(GradientType.Vertical, "0 0 1 1")]
    [InlineData(GradientType.DiagonalLeftToRight, "0.5 1 0 0.5")]
    [InlineData(GradientType.DiagonalRightToLeft, "1 0.5 0.5 0")]
    public void A_gradient_runs_from_corner_to_corner(GradientType type, string corners)
    {
        // Black to white makes the red channel alone show how far along the gradient each corner
        // lies. DiagonalLeftToRight gives 0 at bottom left, 1 at top right and 0.5 at the two
        // corners between.
        var gradient = new FastUiGradient(new Box());
        gradient.UpdateGradient(type, Rgba.Black, Rgba.White);
        Assert.Equal(corners, $"{gradient.TopLeftColor.R} {gradient.TopRightColor.R} {gradient.BottomLeftColor.R} {gradient.BottomRightColor.R}");
    }

    [Fact]
    public void Pivots_divide_a_group_evenly_whatever_the_sizes()
    {
        // Padding leaves 440 - 2 × 20 = 400, which three children divide into four parts of 100,
        // so the pivots lie at 120, 220 and 320 whatever the widths. Align.End puts the pivot
        // itself, not the child's edge, on the far side at 100.
        var group = new AlignPivotEvenlyLayoutGroup { Width = 440, Height = 100, Padding = new(20, 0), ChildAlignment = Align.End };
        foreach (var width in new[] { 10f, 60, 30 }) group.Add(new UiNode { Width = width, Height = 20, Pivot = new(0.5f) });
        Assert.Equal([new(120, 100), new(220, 100), new(320, 100)], group.Children.Select(child => child.WindowCentre));
    }

    [Fact]
    public void Only_a_text_that_is_too_long_runs_round()
    {
        var text = screen.Hud.Add(new LoopingTextView("Post") { Width = 200, Alignment = Align.Centre });
        screen.Frames(60);
        var fits = Assert.Single(text.GetAll<Label>());
        Assert.Equal(100, fits.WindowCentre.X, 1);

        text.Text = "The cheese rolled away, and nobody has seen it since";
        screen.Frames();
        // The label that was there stays the first one, and a second copy follows one text width
        // plus a gap of 100 behind it.
        Assert.Equal([0, fits.PreferredWidth + 100], text.GetAll<Label>().Select(label => label.Position.X));
        screen.Frames(60);
        // The text runs at 30 units a second, so 60 frames bring it to about -30.
        Assert.InRange(fits.Position.X, -30, -29);
        // After a further text width the first label has run out on the left, and must by now be
        // queued again behind the second.
        screen.Frames((int)(fits.PreferredWidth / 30 * 60));
        Assert.InRange(fits.Position.X, fits.PreferredWidth, fits.PreferredWidth + 200);
    }

    [Fact]
    public void A_section_remembers_how_the_player_left_it()
    {
        using var profile = new TemporaryProfile();
        // Each call of Open builds a new view, so the store is what carries the state from one to
        // the next.
        var store = new KeyValueStore(new(profile.Path), screen.Loop, new TestLogger());
        var section = Open();
        Assert.Equal(0, HeightOf(section));
        screen.Tap(section.Button);
        screen.Tap(section.Button); // still moving: not heard
        screen.Frames(30);
        Assert.Equal((true, 200), (section.IsOpen, HeightOf(section)));

        section = Open();
        // No frame has run since Open, so a remembered section must have its full height at once,
        // without unfolding.
        Assert.Equal(200, HeightOf(section));
        screen.Tap(section.Button);
        screen.Frames(30);
        Assert.Equal((false, 0), (section.IsOpen, HeightOf(section)));
        Assert.False(Open().IsOpen);

        // The old view is cleared away first, so that the new one takes its place in the Hud and
        // receives the taps.
        ExpandComponentView Open()
        {
            screen.Hud.Children.Clear();
            var view = screen.Hud.Add(new ExpandComponentView("Stats.Cranes", "Cranes", new Box { Height = 200 }) { Width = 500 });
            view.Inject(new(store, CustomLifecycle.Create()));
            return view;
        }

        // Takes off the row of the button, which leaves 0 for a folded section and 200, the height
        // of the Box, for an open one.
        static float HeightOf(ExpandComponentView section) => section.Size.Y - UiStyle.TouchTarget;
    }

    [Fact]
    public void A_tooltip_goes_with_the_next_tap_and_can_come_again_at_once()
    {
        var taps = new Taps();
        var view = new TooltipComponentView(TooltipComponentView.TipDirection.TopCenter, new Label("Marbles"));
        screen.Hud.Add(new Box { Size = new(100, 100), Children = { view } });
        var tooltip = new TooltipComponentController(view, taps, new DisposalScope());
        Assert.False(view.ScaledTransform.Active);
        tooltip.Show().Forget();
        screen.Frames(30);
        Assert.Equal(Vector2.One, view.ScaledTransform.Scale);

        taps.OnClick.OnNext(Unit.Default);
        // Five frames after the tap the tooltip is asked for again. The hiding that the tap began
        // must not switch off what the second Show brings up.
        screen.Frames(5);
        tooltip.Show().Forget();
        screen.Frames(30);
        Assert.Equal((true, 1), (view.ScaledTransform.Active, view.ScaledTransform.Scale.X));

        // Two taps without a frame between them must still end with the tooltip hidden.
        taps.OnClick.OnNext(Unit.Default);
        taps.OnClick.OnNext(Unit.Default);
        screen.Frames(30);
        Assert.False(view.ScaledTransform.Active);
    }

    [Fact]
    public void A_transition_that_is_played_again_only_calls_somebody_else()
    {
        var card = screen.Hud.Add(new Box { Size = new(100, 100) });
        var log = new List<string>();
        // The slide takes 0.5 s, or 30 frames, and the callback waits another 0.2 s, or 12 frames.
        var slide = new SlideContentPanelTransitionComponent(card, card, new(0, 300), Vector2.Zero) { CanvasGroup = card, TweenDuration = 0.5f,
            TweenEndCallBackDelay = 0.2f };
        slide.PlayTransition(() => log.Add("first"));
        Assert.Equal((300, 0), (card.Position.Y, card.Alpha));
        screen.Frames(15);
        // Played again halfway, the slide runs on instead of starting over: 15 + 16 = 31 frames
        // reach its end, where a restart would have had only 16 of 30. Only the callback is
        // exchanged, so "first" is never logged.
        slide.PlayTransition(() => log.Add("second"));
        screen.Frames(16);
        Assert.Equal((0, 1), (card.Position.Y, card.Alpha));
        Assert.Empty(log);
        // 31 + 12 = 43 frames, just past the 42 that slide and delay need together.
        screen.Frames(12);
        Assert.Equal(["second"], log);

        slide.PlayTransition(() => log.Add("never"));
        screen.Frames(10);
        // Skipping drops the callback as well, so nothing more is logged however long the screen
        // runs.
        slide.SkipTransition();
        screen.Frames(60);
        Assert.Equal(["second"], log);
    }

    [Fact]
    public void A_card_rises_to_its_own_place()
    {
        var panel = screen.Hud.Add(new ShiftedPanel());
        panel.Open();
        screen.Frames(60);
        // The rise must end where the card was placed, at 62, and not at zero.
        Assert.Equal(new Vector2(0, 62), panel.Card.Position);
    }

    sealed class ShiftedPanel : PanelView
    {
        /// <summary>
        /// Card's initializer runs before the constructor body, so the card exists when it is added
        /// and handed to the transition.
        /// </summary>
        public ShiftedPanel() => OpenTransition = PanelTransitions.RiseIn(this, Add(Card));

        public Box Card { get; } = new() { Size = new(100, 100), Position = new(0, 62) };
    }

    [Fact]
    public void A_bubble_can_be_tapped_when_it_has_arrived()
    {
        var bubble = screen.Hud.Add(new SlidingBubbleView(new PushButton("News") { Width = 200 }));
        Assert.False(bubble.Active);
        bubble.SlideIn();
        screen.Frames();
        // After one frame the bubble is still almost its whole width of 200 to the side.
        Assert.InRange(bubble.Children[0].Position.X, 150, 200);
        screen.Frames(29);
        // At 30 frames it is visible but not yet tappable; at 61 it must be.
        Assert.True(bubble.Active && !bubble.Button.IsInteractable.Value);
        screen.Frames(31);
        Assert.True(bubble.Button.IsInteractable.Value);
        bubble.SlideOut();
        screen.Frames(30);
        // Called back in the middle of sliding out. The abandoned slide must not deactivate the
        // bubble afterwards.
        bubble.SlideIn();
        screen.Frames(70);
        Assert.True(bubble.Active && bubble.Button.IsInteractable.Value);
        bubble.SlideOut();
        screen.Frames(70);
        Assert.False(bubble.Active);
    }

    [Theory]
    [InlineData(1, 0.5f, 0, "#FF8000FF", "<color=#FF7F00>")]
    [InlineData(1, 1, 1, "#FFFFFFFF", "<color=#FFFFFF>")]
    public void Colours_become_tags(float r, float g, float b, string hex, string tag)
    {
        var color = new Rgba(r, g, b);
        // The two forms round differently: 0.5 × 255 = 127.5 becomes 80 (128) in the hex code but
        // 7F (127) in the tag. The tag also leaves out alpha, so 0.3 does not show in it.
        Assert.Equal((hex, tag), (color.ToHexCode(), color.WithAlpha(0.3f).GetColorTagOpen()));
    }

    [Fact]
    public void A_link_opens_when_it_is_tapped()
    {
        var browser = new Opened();
        screen.Tap(screen.Hud.Add(new LinkOpener(browser, "Read <link=\"https://example.org\">all of the small print</link>")));
        // A text without a link can be tapped too, but must add no address to the list.
        screen.Tap(screen.Hud.Add(new LinkOpener(browser, "No link")));
        Assert.Equal(["https://example.org"], browser.Addresses);
    }

    sealed class Opened : IAddressOpener
    {
        public List<string> Addresses { get; } = [];
        /// <summary>
        /// Members the tests do not need throw, so that a widget which begins to use them is
        /// noticed.
        /// </summary>
        public IObservable<Unit> OnFailed => throw new NotSupportedException();

        public bool Open(string address)
        {
            Addresses.Add(address);
            return true;
        }
    }

    sealed class Taps : IInputModel
    {
        public Subject<Unit> OnClick { get; } = new();
        /// <summary>
        /// Widgets see only an observable, while the test pushes taps through the public Subject.
        /// </summary>
        IObservable<Unit> IInputModel.OnClick => OnClick;
        public IObservable<SwipeDirection> OnSwipe => throw new NotSupportedException();
        public bool IsPointerOverNothing => false;
        public bool IsPointerOverLayerMask(int layerMask) => false;
    }
}
