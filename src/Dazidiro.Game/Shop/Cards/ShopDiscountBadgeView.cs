/*
 * Draws a round sticker for the top right corner, with its measures taken from one side length. A
 * radius of half the side makes the circle; at 112 the outline is 5.6 wide and the text about 37
 * high.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>A round sticker that somebody put on by hand.</summary>
public sealed class ShopDiscountBadgeView : Box
{
    readonly Label label;

    public ShopDiscountBadgeView(string discount, float side = 112) : base(UiStyle.Red, side / 2)
    {
        Anchor = Anchor.TopRight;
        Size = new(side);
        (Outline, OutlineWidth, Shadow) = (Rgba.White, side * 0.05f, UiStyle.PillShadow);
        Rotation = new(0, 0, 10);
        TakesTouches = false;
        label = Add(new Label(discount, UiStyle.Bright(side * 0.33f)) { Anchor = Anchor.Fill, Align = Align.Centre });
    }

    /// <summary>Empty takes it off.</summary>
    public string Text { set => (label.Text, Active) = (value, value.Length > 0); }
}
