using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>
/// One thing on a shelf. A label on the shelf's edge says what or how much it is, its price hangs below. Alone on a shelf
/// it has the price beside it, where its neighbour would stand.
/// </summary>
public sealed class SingleItemShopOfferView : UiNode
{
    const float ShelfHeight = 258, LowShelfHeight = 196, LabelHeight = 54;

    readonly UiNode goods;
    readonly ShopPurchaseButtonView button;
    readonly Picture picture;

    public SingleItemShopOfferView(string key, string label, ShopPurchaseButtonView button)
    {
        this.button = button;
        (Grow, Width) = (1, 300);
        picture = new(key) { Anchor = Anchor.Bottom, Margin = new(0, 0, 0, 8) };
        goods = new()
        {
            Children =
            {
                new Box(Rgba.Clear, 80)
                {
                    Anchor = Anchor.Centre, Size = new(150), Position = new(0, -40), Shadow = new(100, Rgba.White.Fade(0.55f)), TakesTouches = false,
                },
                picture,
                new Row
                {
                    Anchor = Anchor.Bottom, Position = new(0, (StallPlank.Thickness + LabelHeight) / 2), // over the middle of the edge
                    Height = LabelHeight, MinWidth = 108, Padding = new(20, 0), Justify = Align.Centre,
                    Radius = 14, Gradient = UiStyle.Paper, Shadow = UiStyle.PillShadow, Children = { new Label(label, UiStyle.Dark(37)) },
                },
            },
        };
        Children.Add([goods, button]);
        IsAlone = false;
    }

    /// <summary>Where the plank lies.</summary>
    public float PlankTop { get; private set; }

    public bool IsAlone
    {
        set
        {
            PlankTop = value ? LowShelfHeight : ShelfHeight;
            Height = PlankTop + StallPlank.Thickness + 18 + (value ? 0 : ShopPurchaseButtonView.ButtonHeight);
            (goods.Height, picture.Size) = (PlankTop, new(PlankTop - 8));
            (goods.AnchorMin, goods.AnchorMax) = (new(0, 0), new(value ? 0.5f : 1, 0));
            button.Anchor = value ? new(new(0.5f, 0), new(1, 0), new(0.5f, 0)) : Anchor.FillBottom;
            button.Margin = new(12, value ? 64 : 0, 12, 0);
        }
    }

    /// <summary>On the upper corner: hours, or how many films are left.</summary>
    public SingleItemShopOfferView Tag(string text, FourCornerColor colour)
    {
        goods.Add(new Row
        {
            Anchor = Anchor.TopLeft, Position = new(8, 0), Height = 50, Padding = new(16, 0), Radius = 25, Gradient = colour, Shadow = UiStyle.PillShadow,
            Children = { new Label(text, UiStyle.Bright(28)) },
        });
        return this;
    }
}
