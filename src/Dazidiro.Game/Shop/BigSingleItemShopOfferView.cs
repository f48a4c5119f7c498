/*
 * Builds the whole card in its constructor from finished texts and nodes, and keeps no reference
 * to its parts, so it offers no way to change them later. The view is 430 high and the card starts
 * 30 below its top, which leaves the card 400.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>The offer of the day: it stands out of its own card.</summary>
public sealed class BigSingleItemShopOfferView : UiNode
{
    public BigSingleItemShopOfferView(string title, string key, IReadOnlyList<UiNode> items, ShopPurchaseButtonView button, string timeLeft, string discount)
    {
        Height = 430;
        var card = Add(new Box(FourCornerColor.Of(0x64B4F8, 0x3478D4), UiStyle.PanelRadius)
        {
            Anchor = Anchor.Fill, Margin = new(0, 30, 0, 0), Shadow = UiStyle.CardShadow, Outline = Rgba.White, OutlineWidth = 8,
        });
        var light = new UiNode { Anchor = Anchor.FillLeft, Width = 540, Children = { new RaysImage(560) { Color = Rgba.White.Fade(0.26f) } } };
        // The margin equals the outline's width and the radius is smaller by the same 8, so the
        // rays end where the white edge begins and follow its corners.
        card.Add(new Mask { Anchor = Anchor.Fill, Margin = 8, Radius = UiStyle.PanelRadius - 8, Children = { light } });
        // Added to the view and not to the card's mask, because the margin of -20 lets it reach
        // below the edge.
        Add(new Picture(key, 500) { Anchor = Anchor.BottomLeft, Margin = new(14, 0, 0, -20) });
        Add(new Column
        {
            Anchor = Anchor.FillRight, Width = 480, Margin = new(0, 58, 34, 30), Spacing = 14,
            Children =
            {
                new Label(title, UiStyle.Bright(54)) { Align = Align.Centre },
                new Row { Grow = 1, Spacing = 16, Justify = Align.Centre, Children = { items } },
                button,
            },
        });
        Add(new TimePill(timeLeft, 30) { Anchor = Anchor.TopLeft, Position = new(26, 8) });
        Add(new ShopDiscountBadgeView(discount) { Position = new(10, 0) });
    }
}
