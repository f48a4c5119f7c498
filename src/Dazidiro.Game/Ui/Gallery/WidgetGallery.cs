/*
 * Builds samples of the widgets, each under the name of its entry. Entries only pairs names with
 * builders; a sample is made when its builder is called, and anew each time. Many builders put
 * their widgets on a common Card, and those that walk through an enum show a new value without a
 * change here. Texts needs the address opener and Window the scene; the other builders are static.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Systems;

namespace Dazidiro.Ui;

/// <summary>The parts of which every screen is made.</summary>
sealed class WidgetGallery(IAddressOpener addresses, Scene scene) : IGallery
{
    const string Cash = "#Icons.Currencies.Cash", Premium = "#Icons.Currencies.Premium", Clock = "#Icons.Clock";

    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Texts", Texts),
        new("Gradients", Gradients),
        new("Buttons", Buttons),
        new("Panel", Panel),
        new("Hud", Hud),
        new("Controls", Controls),
        new("Tooltips", Tooltips),
        new("Motion", Motion),
        new("Animation", Animation),
        new("Lists", Lists),
        new("Window", Window),
        new("TextField", () => Card(new TextField("What would you mend first?"), new TextField())),
        new("InvertedMask", InvertedMask),
        new("StainedBackground", () => new StainedBackgroundComponentView { BackgroundColor = UiStyle.Gold, HighlightColor = Rgba.White.WithAlpha(0.3f),
            StainsColor = UiStyle.Ink.WithAlpha(0.1f) }),
    ];

    /// <summary>
    /// Between the paddings 960 - 2 × 36 = 888 units are left for the content.
    /// </summary>
    static UiNode Card(params UiNode[] content) =>
        new Column { Width = 960, Padding = 36, Spacing = 24, Radius = UiStyle.PanelRadius, Gradient = UiStyle.Panel, Shadow = UiStyle.PanelShadow,
            Children = { content } };

    /// <summary>
    /// Puts text styles, letters of several scripts and markup side by side. The line with the
    /// unbreakable words is held to a width of 430, so that it has to wrap and shows whether they
    /// stay together.
    /// </summary>
    UiNode Texts() => Card(
        new Label("Crane Yard " + "Lv 18".ResizeProportional(70), UiStyle.Title),
        new Label("Upgrade the crane to level 25", UiStyle.Strong),
        new Label("Loading speed", UiStyle.Text),
        new Label($"Żółć Ärger Ωμέγα Її щастя <u>underlined</u> {"italic".Italic()} {"red".Colorize("#E83B3B")}", UiStyle.Small),
        new Label($"{"large".Resize(54)} {"raised".VerticalOffset(14)} and {"never broken in two".NonBreaking()}", UiStyle.Small) { Wraps = true, Width = 430 },
        new Label("Baptiste waves at trucks. They wave back. He has done so since the cheese was milk, and nobody has ever asked him to stop.",
            UiStyle.Paragraph) { Wraps = true },
        new LinkOpener(addresses, "Read <link=\"https://example.org\"><u>the small print</u></link>", UiStyle.Text));

    static UiNode Gradients()
    {
        // The width follows the enum's number, 90 for 0 and 150 for 3, so the group has to spread
        // children of unequal size.
        var types = new AlignPivotEvenlyLayoutGroup { Height = 260, ChildAlignment = Align.Centre };
        foreach (var type in Enum.GetValues<GradientType>())
            types.Add(Colour(new Box { Size = new(90 + 20 * (int)type, 200), Pivot = new(0.5f), Radius = UiStyle.RowRadius }, type));
        // Nothing is built here yet: the query runs when its labels are spread into the card
        // below.
        var texts = Enum.GetValues<BlendMode>()
            .Select(mode => Colour(new Label($"{mode} from corner to corner", UiStyle.Title), GradientType.Horizontal, mode));
        return Card([types, .. texts]);

        // Returns the graphic it was given, so that the call can stand inside an expression. The
        // gradient gets hold of the graphic through its constructor and is not handed back.
        static Graphic Colour(Graphic graphic, GradientType type, BlendMode mode = BlendMode.Multiply)
        {
            var gradient = new FastUiGradient(graphic)
            {
                BlendMode = mode, TopLeftColor = UiStyle.Mint, TopRightColor = UiStyle.Gold, BottomLeftColor = UiStyle.Good, BottomRightColor = UiStyle.Bad,
            };
            gradient.UpdateGradient(type, UiStyle.Bad, UiStyle.Gold); // a custom one keeps its corners
            return graphic;
        }
    }

    static UiNode Buttons()
    {
        // One button for each style, named after it; a name like A_B would read "A B".
        var styles = new Grid { Columns = 3, Spacing = new(20, 20),
            Children = { Enum.GetValues<ButtonStyle>().Select(style => new PushButton(style.ToString().Replace("_", " "), style)) } };
        return Card(
            styles,
            new PushButton("Cannot be used", ButtonStyle.Green) { Interactable = false },
            new Row { Spacing = 20, Children =
                { new PushButton("×10", ButtonStyle.Gray) { Width = 220 }, new HoldButton("UPGRADE  1.25M", icon: "Truck.Speedy.Red") { Grow = 1 } } });
    }

    /// <summary>
    /// A panel as for a machine, with fixed texts; the hold button has no action, so nothing here
    /// changes the numbers.
    /// </summary>
    static UiNode Panel()
    {
        var panel = new PanelFrame("Crane 1") { Width = 1024 };
        // Index 1 makes the level the second thing in the heading, so the heading must already
        // have a child at 0.
        panel.Heading.Children.Insert(1, new Label("Lv 18", UiStyle.Heading with { Color = UiStyle.Gold }));
        panel.Body.Children.Add([
            new ProgressBar(UiStyle.Amber) { Value = 0.72f, Text = "Next bonus at 25" },
            new InfoRow(Clock, "Loading speed", "12.4/s", "+1.2"),
            new InfoRow("#Icons.Workers", "Workers", "3", "+1"),
            new Row { Spacing = 20, Margin = new(0, 8, 0, 0),
                Children = { new PushButton("×10", ButtonStyle.Gray) { Width = 220 }, new HoldButton("UPGRADE  1.25M", icon: Cash) { Grow = 1 } } },
        ]);
        return panel;
    }

    /// <summary>
    /// The empty node that grows pushes the menu to the right edge. It gets what the others leave:
    /// 1024 - 300 - 240 - 94 - 3 × 20 = 330.
    /// </summary>
    static UiNode Hud()
    {
        var cash = new CounterPill(Cash) { Width = 300, Number = { Text = "48.2M" } };
        var marbles = new CounterPill(Premium) { Width = 240, Number = { Text = "1,250" } };
        var menu = new PushButton("") { Width = 94, Children = { new AlertBadge() }, Face = { Icon = "#Icons.Workers", ButtonStyle = ButtonStyle.Gray } };
        return new Row { Width = 1024, Spacing = 20, Children = { cash, marbles, new UiNode { Grow = 1 }, menu } };
    }

    /// <summary>
    /// Shows switches and sections in both states. The bars show a value close to empty and one
    /// with a text, which is set by itself and not worked out from the value.
    /// </summary>
    static UiNode Controls() => Card(
        new Row { Spacing = 20, Children = { new Label("Music", UiStyle.Text) { Grow = 1 }, new SlidingSwitch(isOn: true) } },
        new Row { Spacing = 20, Children = { new Label("Sound", UiStyle.Text) { Grow = 1 }, new SlidingSwitch() } },
        new ProgressBar { Value = 0.03f },
        new ProgressBar { Value = 0.5f, Text = "18/25" },
        Opened(new("", "What workers do", new Label("They carry, sort and mend. They also water the fern.", UiStyle.Paragraph) { Wraps = true, Margin = 28 })),
        new ExpandComponentView("", "What managers do", new Label("They wave.", UiStyle.Paragraph)),
        new LoopingTextView("A headline from the Post that is much too long for its place runs round and round", UiStyle.Strong));

    /// <summary>
    /// Opens without the animation, so that the sample is complete from the start, and returns the
    /// section for use among the card's children.
    /// </summary>
    static ExpandComponentView Opened(ExpandComponentView section)
    {
        section.SetInstantaneousOpened();
        return section;
    }

    /// <summary>
    /// One button for each direction a tip can have, each with its tooltip as a child. The wide
    /// spacing keeps room between the buttons for tooltips above and below.
    /// </summary>
    static UiNode Tooltips()
    {
        return new Column { Width = 1000, Spacing = 340, Align = Align.End, Children = { Enum.GetValues<TooltipComponentView.TipDirection>().Select(Button) } };

        static UiNode Button(TooltipComponentView.TipDirection direction)
        {
            // Set active by hand, since nobody presses the button in a sample.
            var tooltip = new TooltipComponentView(direction, new Label("Marbles", UiStyle.Strong),
                new Label("In every second pocket", UiStyle.Text)) { ScaledTransform = { Active = true } };
            return new PushButton(direction.ToString(), ButtonStyle.Blue) { Width = 340, Children = { tooltip } };
        }
    }

    /// <summary>
    /// Movement has to be started here for the hop, the confetti and the bubble. The shine loops by
    /// its settings.
    /// </summary>
    static UiNode Motion()
    {
        var hop = new PushButton("Hops", ButtonStyle.Yellow);
        var wobble = new PushButton("Wobbles", ButtonStyle.Purple);
        var shine = new PushButton("Shines", ButtonStyle.Gold);
        // Goes in beside the content of the face, not into it, so the content must already have a
        // parent.
        shine.Face.Content.Parent!.Add(new ShinyEffectAnimationView(UiStyle.ButtonRadius) { Looping = true, LoopingInterval = 0.5f });
        var hopping = new WigglePositionView(hop);
        hopping.StartWiggle();
        var confetti = new Particles(new() { Burst = 60, Rate = 40, Duration = 0, Roundness = 0.2f, Spin = 400, Speed = (300, 900), Spread = 70,
            Gravity = new(0, 900), Lifetime = (1, 2), Colors = [UiStyle.Gold, UiStyle.Bad, UiStyle.Good, UiStyle.Mint] }) { Height = 4 };
        confetti.Play();
        var bubble = new SlidingBubbleView(
            new(UiStyle.Mint, 60) { Width = 120, Height = 120, Children = { new Picture(Premium, 90) { Anchor = Anchor.Centre } } }) { AlignSelf = Align.End };
        bubble.SlideIn();
        // The two wiggle views are nodes themselves. They stand in the card with the buttons they
        // were given, and the hop was started before it got there.
        return Card(confetti, hop, wobble, shine, bubble, hopping, new WiggleRotationView(wobble) { WiggleSpeed = 12, WiggleStrength = 4 });
    }

    /// <summary>Every kind of step that an animation can have.</summary>
    static UiNode Animation()
    {
        // Custom kinds lie outside the enum's named values, so GetValues does not find them and
        // they are added by a cast. A kind that AnimationStepSample cannot handle throws and stops
        // the whole card from being built.
        var kinds = Enum.GetValues<AnimationType>().Concat(CustomAnimationResolver.CustomTypes.Select(kind => (AnimationType)kind));
        return Card(new Grid { Columns = 4, Spacing = new(16, 20), Children = { kinds.Select(kind => new AnimationStepSample(kind)) } });
    }

    /// <summary>
    /// One list for each direction, with more in it than fits: the six styles used in this gallery
    /// alone make 6 × 300 = 1800 units of cards, against 888 inside the card.
    /// </summary>
    static UiNode Lists()
    {
        // The numbers come from the index: Crane 3 shows 21/s and +3.
        var rows = new Column { Spacing = UiStyle.Gap,
            Children = { Enumerable.Range(1, 12).Select(i => new InfoRow(null, $"Crane {i}", $"{i * 7}/s", $"+{i}")) } };
        var cards = new Row { Spacing = UiStyle.Gap,
            Children = { Enum.GetValues<ButtonStyle>().Select(style => new PushButton(style.ToString(), style) { Width = 300, Height = 260 }) } };
        return Card(new Scroll(rows) { Height = 640, Radius = UiStyle.RowRadius },
            new Scroll(cards, isHorizontal: true) { Height = 280, Radius = UiStyle.ButtonRadius });
    }

    /// <summary>A real truck behind a frame, whose title stands out of its mask.</summary>
    UiNode Window()
    {
        // The truck is a node of the scene and not of the interface, so it is added to the scene's
        // root and only tied to the frame further down.
        var truck = scene.Root.Add(new SceneNode("Truck") { Model = ModelKeys.Truck(TruckArchetype.Speedy, 0), LocalScale = new(0.6f) });
        // The negative margin lifts the title 30 units over the frame's upper edge, where the mask
        // would cut it; the fixer in the frame is given the title for that reason.
        var title = new Label("Speedy", UiStyle.Title) { Anchor = Anchor.Top, Margin = new(0, -30, 0, 0) };
        var frame = new Mask { Size = new(500, 400),
            Children = { new Box(Rgba.Clear, UiStyle.CardRadius) { Anchor = Anchor.Fill, Outline = Rgba.White, OutlineWidth = 8 }, title,
                new TextUnmaskFixer(title) } };
        // Needs the finished frame as an argument, so it cannot stand among the children in the
        // initializer above.
        frame.Add(new UiToWorldAligner(truck, frame));
        return frame;
    }

    /// <summary>
    /// Button and image share a centre. At 500 against 460 the image reaches 20 units past the
    /// button on either side.
    /// </summary>
    static UiNode InvertedMask() => new UiNode
    {
        Size = new(1000, 1600),
        Children =
        {
            new PushButton("Open Crane 2") { Anchor = Anchor.Centre, Width = 460 },
            new InvertedMaskedImage { Anchor = Anchor.Centre, Size = new(500, 130), Radius = 44 },
        },
    };
}
