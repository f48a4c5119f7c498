/*
 * Lays out the full-screen collection once, in its constructor. Both pages fill the same area
 * between head and tab bar, and the controller decides through UpdateTab which of them is active.
 * What is added later lies on top, so the head, the fades and the bar come after the pages and
 * cover cards that scroll beneath them.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Everybody who can be collected, managers and classics on a page each.</summary>
public sealed class CardCollectionPanelView : PanelView
{
    /// <summary>
    /// The title starts below the counters and the income tag, and the last 86 are its own room
    /// above the list.
    /// </summary>
    const float HeadHeight = MainHudView.CountersHeight + MainHudView.IncomeTagHeight + 86, TabsHeight = MainHudView.NavigationHeight;

    static readonly Rgba Outer = Rgba.Of(0x2A6583), Inner = Rgba.Of(0x62AFB4);

    public CardCollectionPanelView()
    {
        var ground = Add(new AnimatedLitBackgroundComponent());
        ground.SetColors(Outer, Inner);
        // The page only keeps a reference to its button. The button itself is placed in the bar
        // below, so it stays in sight while its page is hidden.
        ManagerTabView = new(CardCollectionTabType.Managers, new(CardCollectionTabType.Managers, PictureKeys.Managers, "Label.Managers"));
        TruckTabView = new(CardCollectionTabType.Trucks, new(CardCollectionTabType.Trucks, PictureKeys.Classics, "Label.Trucks"));
        // The pages reach 20 below the upper edge of the bar, which covers that strip.
        Add(new UiNode { Anchor = Anchor.Fill, Margin = new(0, HeadHeight, 0, TabsHeight - 20), Children = { ManagerTabView, TruckTabView } });

        // The list fades away below the title.
        Add(new Box(Outer) { Anchor = Anchor.FillTop, Height = HeadHeight });
        // It lies over the list, so it must let touches through or drags that start here would be
        // lost.
        Add(new Box(FourCornerColor.Vertical(Outer, Outer.Fade(0))) { Anchor = Anchor.FillTop, Margin = new(0, HeadHeight, 0, 0), Height = 36,
            TakesTouches = false });
        Add(HeaderText);
        var close = Add(PushButton.Close());
        (close.Anchor, close.Margin) = (Anchor.TopRight, UiStyle.ScreenMargin);
        CloseButtons.Add(close.KnownAs(ArrowLocation.FullScreenPanelBackButton));

        Add(new Box(FourCornerColor.Vertical(Outer.Fade(0), Outer)) { Anchor = Anchor.FillBottom, Margin = new(0, 0, 0, TabsHeight), Height = 110,
            TakesTouches = false });
        Add(new Box(FourCornerColor.Of(0x2F3B66, 0x1B2547))
        {
            Anchor = Anchor.FillBottom, Height = TabsHeight, Shadow = UiStyle.CardShadow,
            Children = { new Row { Anchor = Anchor.Fill, Justify = Align.Centre, Spacing = 120,
            Children = { ManagerTabView.ButtonView, TruckTabView.ButtonView } } },
        });
        OpenTransition = PanelTransitions.FadeIn(this);
        CloseTransition = PanelTransitions.FadeOut(this);
    }

    /// <summary>
    /// Property initializers run before the constructor's body, so the label exists when it is
    /// added there.
    /// </summary>
    public Label HeaderText { get; } =
        new("", UiStyle.Bright(68)) { Name = "Title", Anchor = Anchor.TopLeft,
        Margin = new(40, MainHudView.CountersHeight + MainHudView.IncomeTagHeight, 0, 0) };
    public CardCollectionTabComponentView TruckTabView { get; }
    public CardCollectionTabComponentView ManagerTabView { get; }
}
