/*
 * Shows a short text on a tilted round badge, hidden until Text gets something that is not empty.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>A round sticker that somebody put on by hand.</summary>
public sealed class ShopDiscountBadgeView : Box
{
    readonly Label label;

    /// <summary>
    /// Half the side as corner radius makes the square a circle. The rest scales too: side 100
    /// gives radius 50, outline 5 and text size 33.
    /// </summary>
    public ShopDiscountBadgeView(float side) : base(UiStyle.Red, side / 2)
    {
        Anchor = Anchor.TopRight;
        Size = new(side);
        (Outline, OutlineWidth, Shadow) = (Rgba.White, side * 0.05f, UiStyle.PillShadow);
        Rotation = new(0, 0, 10);
        (TakesTouches, Active) = (false, false);
        label = Add(new Label("", UiStyle.Bright(side * 0.33f)) { Anchor = Anchor.Fill, Align = Align.Centre });
    }

    /// <summary>Empty takes it off.</summary>
    public string Text { set => (label.Text, Active) = (value, value.Length > 0); }
}
