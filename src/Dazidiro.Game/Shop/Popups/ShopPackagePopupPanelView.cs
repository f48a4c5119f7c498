/*
 * Builds the common frame for popups that show a single offer: a shade over the screen and a
 * centred card with awning, headings, close button, timer and discount badge. The constructor lays
 * out the nodes once, and the setters fill in texts and picture afterwards. Subclasses put their
 * goods into Body, where they follow the headings.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>A small stall for a single offer: the awning is its heading, below it is room for goods and prices.</summary>
public abstract class ShopPackagePopupPanelView : PanelView
{
    const float CardWidth = 940, AwningHeight = 168;

    readonly Label title = new("", UiStyle.Dark(64)) { Align = Align.Centre };
    readonly Label subHeader = new("", UiStyle.Dark(36) with { Color = UiStyle.SoftInk }) { Align = Align.Centre, Active = false };
    readonly Picture header = new(null, 260) { AlignSelf = Align.Centre, Active = false };
    readonly ShopDiscountBadgeView discount = new(124) { Position = new(-24, AwningHeight + 22) };

    protected ShopPackagePopupPanelView()
    {
        var shade = new ReactiveButton(UiStyle.Shade) { Anchor = Anchor.Fill };
        var close = PushButton.Close();
        (close.Anchor, close.Position) = (Anchor.TopRight, new(-20, 18));
        // The awning covers the top of the same mask, so the content starts at 168 + 18 = 186.
        // Picture and subheader are inactive until their setters get a value.
        Body = new() { Anchor = Anchor.FillTop, Padding = new(40, AwningHeight + 18, 40, 40), Spacing = 18, Children = { header, title, subHeader } };
        // Holds what is to be cut to the rounded corners; close button, timer and badge are
        // children of the card itself and so are not cut by it.
        var stall = new Mask
        {
            Anchor = Anchor.FillTop, Radius = UiStyle.PanelRadius,
            Children = { new StallWall { Anchor = Anchor.Fill }, Body, new StallAwning { Anchor = Anchor.FillTop, Height = AwningHeight } },
        };
        Card = new(Rgba.White, UiStyle.PanelRadius)
        {
            Anchor = Anchor.Centre, Width = CardWidth, Shadow = UiStyle.PanelShadow, Children = { stall, close, TimerView, discount },
        };
        // The shade goes in first so that the card lies above it.
        Children.Add([shade, Card]);
        // A tap on the shade closes the panel just as the button does.
        CloseButtons.AddRange([close, shade]);
        // Both transitions take Card, so they can only be made once it is set.
        OpenTransition = PanelTransitions.RiseIn(this, Card);
        CloseTransition = PanelTransitions.SinkOut(this, Card);
    }

    public string Title { set => title.Text = value; }

    /// <summary>Empty for none.</summary>
    public string SubHeader { set => (subHeader.Text, subHeader.Active) = (value, value.Length > 0); }

    public ShopTimerView TimerView { get; } = new(34) { Anchor = Anchor.TopLeft, Position = new(24, 30) };
    /// <summary>
    /// The constructor places the private badge on the card, so an override changes which badge
    /// callers reach, not which one is placed there.
    /// </summary>
    public virtual ShopDiscountBadgeView DiscountBadge => discount;

    /// <summary>Of the picture; without one there is no room for it.</summary>
    public virtual string? Key { set => (header.Key, header.Active) = (value, value is not null); }

    /// <summary>False when there is nothing left to hurry for.</summary>
    protected bool ShowsTime { set => TimerView.Alpha = value ? 1 : 0; }

    protected Box Card { get; }
    protected Column Body { get; }
}
