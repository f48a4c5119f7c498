using Dazidiro.Engine.Interface;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>A stall under its awning: shelves to scroll through, and a button for each section along the counter.</summary>
public sealed class ShopPanelView : PanelView
{
    const float AwningHeight = 186, RoomBelowAwning = 20, CounterHeight = 136;

    readonly UiNode stall = new() { Anchor = Anchor.FillCentre };
    readonly Box roadside = new() { Anchor = Anchor.Fill, Gradient = LoadingPoster.Sky, Children = { LoadingPoster.Valley() } };

    public ShopPanelView()
    {
        var close = PushButton.Close();
        (close.Anchor, close.Position) = (Anchor.TopRight, new(-UiStyle.ScreenMargin, 20));
        CloseButtons.Add(close.KnownAs(ArrowLocation.FullScreenPanelBackButton));
        Sections.Add(Cat);
        ShopSectionContainer = new(Sections) { Anchor = Anchor.Fill, Margin = new(0, 0, 0, CounterHeight) };
        stall.Children.Add([
            new StallWall { Anchor = Anchor.Fill, TakesTouches = true },
            ShopSectionContainer,
            Shutter,
            new StallAwning { Anchor = Anchor.FillTop, Height = AwningHeight },
            new Box(FourCornerColor.Of(0x2F3B66, 0x1B2547))
            {
                Anchor = Anchor.FillBottom, Height = CounterHeight, Shadow = UiStyle.CardShadow, Children = { SectionButtonContainer },
            },
            close,
        ]);
        Children.Add([new ReactiveButton(UiStyle.Shade) { Anchor = Anchor.Fill }, roadside, stall]);
        OpenTransition = PanelTransitions.FadeIn(this);
        CloseTransition = PanelTransitions.FadeOut(this);
    }

    // In a wide window, or below a notch, it stands by the road, no larger than it needs: the yard is not drawn behind a full screen.
    protected override void OnUpdate()
    {
        stall.Width = UiStyle.FullWidth(Size.X);
        roadside.Active = Size.X > stall.Width || Tree!.Insets != default;
    }

    /// <summary>Closed while the panel is loading.</summary>
    internal StallShutter Shutter { get; } = new() { Anchor = Anchor.Fill, Margin = new(0, 0, 0, CounterHeight), Active = false };

    public Scroll ShopSectionContainer { get; }

    /// <summary>Behind all that is for sale.</summary>
    public StallCat Cat { get; } = new();

    /// <summary>The offset that shows this part of the shelves right below the awning, if that is possible.</summary>
    public float OffsetOf(UiNode part)
    {
        var top = ShopSectionContainer.Offset + ShopSectionContainer.FromWindow(part.WindowCentre).Y - part.Size.Y / 2;
        return Math.Clamp(top - AwningHeight - RoomBelowAwning, 0, ShopSectionContainer.MaxOffset);
    }

    public Column Sections { get; } = new() { Padding = new(UiStyle.ScreenMargin, AwningHeight + 26, UiStyle.ScreenMargin, 40), Spacing = 44 };
    public Row SectionButtonContainer { get; } = new() { Anchor = Anchor.Fill, Padding = new(16, 0), Justify = Align.Centre, Spacing = 10 };
}
