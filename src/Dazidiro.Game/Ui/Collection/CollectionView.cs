/*
 * Lays out the collection for one tab: a scrolling list with the owned cards above the missing
 * ones, a title bar over its top and a tab bar over its bottom. The constructor builds it all once
 * from the given cards, and the order in which it adds the nodes decides what covers what. Arrange
 * then fits the number of columns to the width whenever the view is laid out.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Everybody who can be collected: those who are here in large, those who are missing small and calm below.</summary>
sealed class CollectionView : UiNode
{
    /// <summary>
    /// The scroll area, the fades and the bars are all placed by these two heights, so that they
    /// meet without a gap.
    /// </summary>
    const float HeadHeight = 216, TabsHeight = MainHudView.NavigationHeight;

    /// <summary>
    /// Beyond the widest list a window only gains empty ground at the sides.
    /// </summary>
    const float SideMargin = 34, WidestList = 2200;

    readonly Column list = new() { Anchor = Anchor.Top, Padding = new(SideMargin, 44, SideMargin, 80), Spacing = 56 };
    readonly Grid owned = new() { Spacing = new(26, 46) }, missing = new() { Spacing = new(24, 34) };

    static readonly Rgba Outer = Rgba.Of(0x2A6583), Inner = Rgba.Of(0x62AFB4);

    public CollectionView(string title, IReadOnlyList<CardFace> cards, bool managers)
    {
        Anchor = Anchor.Fill;
        var ground = Add(new AnimatedLitBackgroundComponent());
        ground.SetColors(Outer, Inner);

        // The two filters are exact opposites, so each card lands in just one grid, and a state
        // other than Owned counts as missing. Within a grid the given order stays.
        owned.Children.Add([.. cards.Where(card => card.State == CardState.Owned).Select(card => new CollectionCardView(card))]);
        missing.Children.Add([.. cards.Where(card => card.State != CardState.Owned).Select(card => new CollectionCardView(card))]);
        list.Children.Add([owned, missing]);
        // The list ends 20 below the upper edge of the tab bar, which is added later and covers
        // that strip.
        Add(new Scroll(new UiNode { Children = { list } }) { Anchor = Anchor.Fill, Margin = new(0, HeadHeight, 0, TabsHeight - 20) });

        // The list fades away below the title.
        Add(new Box(Outer) { Anchor = Anchor.FillTop, Height = HeadHeight });
        // Lies over the list, so it must let touches through or the cards under it could not be
        // pressed or dragged.
        Add(new Box(FourCornerColor.Vertical(Outer, Outer.Fade(0))) { Anchor = Anchor.FillTop, Margin = new(0, HeadHeight, 0, 0), Height = 36,
            TakesTouches = false });
        Add(new Label(title, UiStyle.Bright(68)) { Anchor = Anchor.TopLeft, Margin = new(40, 122, 0, 0) });
        CloseButton = Add(PushButton.Close());
        (CloseButton.Anchor, CloseButton.Margin) = (Anchor.TopRight, UiStyle.ScreenMargin);

        Add(new Box(FourCornerColor.Vertical(Outer.Fade(0), Outer)) { Anchor = Anchor.FillBottom, Margin = new(0, 0, 0, TabsHeight), Height = 110,
            TakesTouches = false });
        Add(new Box(FourCornerColor.Of(0x2F3B66, 0x1B2547))
        {
            Anchor = Anchor.FillBottom, Height = TabsHeight, Shadow = UiStyle.CardShadow,
            Children =
            {
                new Row
                {
                    // The flag goes to one tab as it is and to the other negated, so exactly one
                    // is lit.
                    Anchor = Anchor.Fill, Justify = Align.Centre, Spacing = 120,
                    Children = { Tab(PictureKeys.Managers, LocalizationService.Localize("Label.Managers"), managers),
                        Tab(PictureKeys.Classics, LocalizationService.Localize("Label.Trucks"), !managers) },
                },
            },
        });
    }

    /// <summary>
    /// Gets no handler here, so whoever makes the view has to attach one.
    /// </summary>
    public PushButton CloseButton { get; }

    // A wide window gets more columns of the same cards.
    protected override void Arrange(System.Numerics.Vector2 size)
    {
        var width = MathF.Min(size.X, WidestList);
        // Cards need about 345 each here and 256 below, and the division rounds down. At a width
        // of 1000, 932 remain between the margins, which gives 2 and 3, raised to 3 and 4. At 2200
        // and above it is 6 and 8. This comes before base.Arrange so that the same pass already
        // uses it.
        owned.Columns = Math.Max(3, (int)((width - 2 * SideMargin) / 345));
        missing.Columns = Math.Max(4, (int)((width - 2 * SideMargin) / 256));
        list.Width = width;
        base.Arrange(size);
    }

    /// <summary>The same buttons as in the bar of the junkyard, one of them lit.</summary>
    static UiNode Tab(string icon, string text, bool selected) => new()
    {
        Size = new(300, TabsHeight),
        Children =
        {
            new Box(selected ? FourCornerColor.Vertical(Rgba.Of(0x8FC4FF, 0.45f), Rgba.Of(0x8FC4FF, 0)) : Rgba.Clear, 34) { Anchor = Anchor.Fill,
                TakesTouches = false },
            new NavigationButton(icon, text, selected ? ButtonStyle.Yellow : ButtonStyle.DarkGray) { Anchor = Anchor.Bottom },
        },
    };
}
