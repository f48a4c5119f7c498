/*
 * Builds the nodes for three stages of a box of prizes: closed, one card revealed, and everything
 * summed up. Each public factory method makes a new BoxView, whose private constructor lays wall,
 * rays and glow; the content is added after them and so lies on top. Nothing passes from one stage
 * to the next, since the caller hands in all that changes. The buttons named Skip and Close get no
 * click handler here.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A box of prizes: it stands there closed, gives one thing after the other, and shows all of them at the end.</summary>
sealed class BoxView : UiNode
{
    const float StageSize = 1500;

    static readonly StageColors Dark = new(FourCornerColor.Of(0x33518F, 0x18244A), Rgba.Of(0xCFE4FF, 0.1f), Rgba.Of(0x86B4F2, 0.55f), Rgba.Of(0x6E8FCB),
        Rgba.Of(0x4A66A6));

    /// <summary>
    /// The offset light moves rays and glow together, measured from the centre with negative values
    /// going up. The glow sits another 250 higher: with -120 the rays are at -120 and the glow at
    /// -370.
    /// </summary>
    BoxView(StageColors colors, float light)
    {
        Anchor = Anchor.Fill;
        Add(new Box(colors.Wall) { Anchor = Anchor.Fill });
        var behind = Add(new UiNode { Anchor = Anchor.Centre, Position = new(0, light) });
        behind.Add(new RaysImage(1500) { Color = colors.Ray });
        // The box itself is clear and only its shadow shows, which gives a soft glow without an
        // edge.
        Add(new Box(Rgba.Clear, 180) { Anchor = Anchor.Centre, Size = new(360), Position = new(0, light - 250), Shadow = new(520, colors.Glow),
            TakesTouches = false });
    }

    /// <summary>
    /// The number in the badge is written whatever it is, so an empty box would show 0.
    /// </summary>
    public static UiNode Closed(int box, string name, int inside)
    {
        var panel = new BoxView(Dark, light: 0);
        panel.Add(Stage(PictureKeys.BoxOnStage(box, isOpen: false), Dark, below: 10));
        panel.Add(new Label(name, UiStyle.Bright(100) with { Color = UiStyle.Gold }) { Anchor = Anchor.FillTop, Margin = new(60, 250, 60, 0),
            Align = Align.Centre });
        panel.Add(new Label(LocalizationService.Localize("Panel.Rewards.Continue"), UiStyle.Bright(42)) { Anchor = Anchor.FillBottom,
            Margin = new(0, 0, 0, 72), Align = Align.Centre });
        panel.Add(Skip());
        panel.Add(Inside(inside, new(0, 270)));
        return panel;
    }

    /// <summary>
    /// The rarity of the card picks the colours of wall, rays, glow and discs. Light and sparks are
    /// added before the card so that they stay behind it; dedication and badge come later and lie
    /// in front.
    /// </summary>
    public static UiNode Reveal(int box, CardFace card, string dedication, int inside)
    {
        var colors = StageColors.Of(card.Rarity);
        var panel = new BoxView(colors, light: -120);
        // Sinks the stage of 1500 by 560, so that 940 of it stays above the lower edge and the
        // card has room over the open box. The closed box sinks by only 10.
        panel.Add(Stage(PictureKeys.BoxOnStage(box, isOpen: true), colors, below: 560));
        // Light out of the box, up to the card.
        panel.Add(new Box(Rgba.Clear, 90) { Anchor = Anchor.Bottom, Size = new(180, 420), Margin = new(0, 0, 0, 300),
            Shadow = new(190, Rgba.Of(0xFFFBE0, 0.9f)), TakesTouches = false });
        var sparks = panel.Add(new Particles(Confetti.Style with { Burst = 60, Rate = 34, Duration = 0, Speed = (200, 900), Direction = -90, Spread = 130,
            Gravity = new(0, 500) }) { Anchor = Anchor.Bottom, Size = new(420, 20), Margin = new(0, 0, 0, 420) });
        sparks.Play();
        // A multiple of the design size keeps the card's proportions. Its children fill it in
        // drawing order: glow, card, shine.
        var big = panel.Add(new UiNode { Anchor = Anchor.Top, Margin = new(0, 240, 0, 0), Size = CollectionCardView.DesignSize * 2.15f });
        big.Add(new Box(Rgba.Clear, 90) { Anchor = Anchor.Fill, Shadow = new(150, Rgba.Of(0xFFFBE0, 0.95f)), Margin = new(10, -60, 10, 80),
            TakesTouches = false });
        big.Add(new CollectionCardView(card) { Anchor = Anchor.Fill });
        big.Add(new ShinyEffectAnimationView(86) { Looping = true, LoopingInterval = 0.6f });
        panel.Add(new Label(dedication, UiStyle.Bright(58)) { Anchor = Anchor.FillTop, Margin = new(40, 1145, 40, 0), Align = Align.Centre });
        panel.Add(Skip());
        panel.Add(Inside(inside, new(0, 760)));
        return panel;
    }

    /// <summary>
    /// Up to four cards stand in rows of two, each 372 wide; from five on they stand in rows of
    /// three at 300, so seven cards make rows of 3, 3 and 1. Both conditions on the count must
    /// change together, or width and row length no longer match.
    /// </summary>
    public static UiNode Summary(string name, IReadOnlyList<CardFace> cards, IEnumerable<GameItemView> items)
    {
        var panel = new BoxView(Dark, light: 0);
        var tiles = new GameItemContainerView { MaxScalingType = GameItemStepScalingType.L };
        tiles.Children.Add([.. items]);
        panel.Add(new Column
        {
            Anchor = Anchor.Centre, Width = 968, Spacing = 56,
            Children =
            {
                new Label(name, UiStyle.Bright(84) with { Color = UiStyle.Gold }) { Align = Align.Centre },
                new Column
                {
                    Spacing = 48,
                    Children =
                    {
                        cards.Chunk(cards.Count <= 4 ? 2 : 3).Select(row => new Row
                        {
                            Justify = Align.Centre, Spacing = 40,
                                Children = { row.Select(card => new CollectionCardView(card) { Width = cards.Count <= 4 ? 372 : 300 }) },
                        }),
                    },
                },
                tiles,
                new PushButton(LocalizationService.Localize("Label.Claim")) { Name = "Close", AlignSelf = Align.Centre, Width = 460, Height = 132,
                    Face = { TextStyle = new(56) } },
            },
        });
        return panel;
    }

    /// <summary>
    /// The value below becomes a negative bottom margin, which lets the stage hang over the lower
    /// edge. The order of the pictures matters: large disc, middle disc, then the box on top of
    /// both.
    /// </summary>
    static UiNode Stage(string picture, StageColors colors, float below) => new()
    {
        Anchor = Anchor.Bottom, Margin = new(0, 0, 0, -below), Size = new(StageSize),
        Children =
        {
            new Picture(PictureKeys.StageDisc(2), StageSize) { Tint = colors.LargeDisc },
                new Picture(PictureKeys.StageDisc(1), StageSize) { Tint = colors.MiddleDisc }, new Picture(picture, StageSize),
        },
    };

    static UiNode Skip() => new PushButton("", ButtonStyle.Gray, PictureKeys.Next) { Name = "Skip", Anchor = Anchor.TopRight, Margin = UiStyle.ScreenMargin,
        Size = new(110, UiStyle.TouchTarget) };

    /// <summary>How many things are still in it.</summary>
    static UiNode Inside(int count, System.Numerics.Vector2 at) => new Box(UiStyle.Red, 52)
    {
        Anchor = Anchor.Centre, Position = at + new System.Numerics.Vector2(330, -40), Size = new(104), Shadow = UiStyle.PillShadow, Outline = Rgba.White,
            OutlineWidth = 7,
        Children = { new Label($"{count}", UiStyle.Bright(60)) { Anchor = Anchor.Fill, Align = Align.Centre } },
    };
}
