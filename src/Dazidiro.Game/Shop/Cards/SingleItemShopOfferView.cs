using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>
/// One thing on a shelf. A label on the shelf's edge says what or how much it is, its price hangs below. Alone on a shelf
/// it has the price beside it, where its neighbour would stand, and room for a few words.
/// </summary>
public sealed class SingleItemShopOfferView : UiNode
{
    const float ShelfHeight = 258, LowShelfHeight = 196, LabelHeight = 54, TitleHeight = 40;

    readonly UiNode goods;
    readonly ReactiveButton touch = new(Rgba.Clear) { Name = "Look", Anchor = Anchor.Fill, Active = false };
    readonly Picture picture;
    readonly Label label, title, description, tag;
    readonly Box tagBox;
    readonly ShopDiscountBadgeView discount = new("", 84) { Active = false };
    readonly Column words;
    readonly Row plate;
    readonly Picture ownedSign = new(PictureKeys.Check, 130) { Anchor = Anchor.Centre, Tint = UiStyle.Good, Active = false };
    bool isAlone;

    public SingleItemShopOfferView(string? key, string text, ShopPurchaseButtonView button)
    {
        Button = button;
        (Grow, Width) = (1, 300);
        picture = new(key) { Anchor = Anchor.Bottom, Margin = new(0, 0, 0, 8) };
        label = new(text, UiStyle.Dark(37));
        title = new("", UiStyle.Dark(30) with { Color = UiStyle.SoftInk }) { Align = Align.Centre };
        description = new("", UiStyle.Dark(26) with { Color = UiStyle.SoftInk }) { Align = Align.Centre };
        tag = new("", UiStyle.Bright(28));
        tagBox = new Box(UiStyle.Blue, 25)
        {
            Anchor = Anchor.TopLeft, Position = new(8, 0), Height = 50, Shadow = UiStyle.PillShadow, TakesTouches = false, Active = false,
            Children = { new Row { Anchor = Anchor.Fill, Padding = new(16, 0), Children = { tag } } },
        };
        plate = new()
        {
            Anchor = Anchor.Bottom, Position = new(0, (StallPlank.Thickness + LabelHeight) / 2), // over the middle of the edge
            Height = LabelHeight, MinWidth = 108, Padding = new(20, 0), Justify = Align.Centre,
            Radius = 14, Gradient = UiStyle.Paper, Shadow = UiStyle.PillShadow, Children = { label },
        };
        goods = new()
        {
            Children =
            {
                new Box(Rgba.Clear, 80)
                {
                    Anchor = Anchor.Centre, Size = new(150), Position = new(0, -40), Shadow = new(100, Rgba.White.Fade(0.55f)), TakesTouches = false,
                },
                picture, ownedSign, plate, touch, tagBox, discount,
            },
        };
        words = new() { Spacing = 2, Children = { title, description } };
        Children.Add([goods, words, button]);
        Arrange();
    }

    public ShopPurchaseButtonView Button { get; }

    /// <summary>Where the plank lies.</summary>
    public float PlankTop { get; private set; }

    public string? Key { set => picture.Key = value; }

    /// <summary>On the shelf's edge.</summary>
    public string Text { set => label.Text = value; }

    /// <summary>Of the label; none for plain paper.</summary>
    public FourCornerColor? TitleColour
    {
        set => (plate.Gradient, label.Style) = value is { } colour ? (colour, UiStyle.Bright(37)) : (UiStyle.Paper, UiStyle.Dark(37));
    }

    /// <summary>The player has it, so it is only shown.</summary>
    public bool IsOwned { set => (picture.Alpha, ownedSign.Active) = (value ? 0.45f : 1, value); }

    /// <summary>Above it; empty for what the label says.</summary>
    public string Title
    {
        set
        {
            title.Text = value;
            Arrange();
        }
    }

    /// <summary>Only where there is room.</summary>
    public string Description { set => description.Text = value; }

    public string Discount { set => discount.Text = value; }

    /// <summary>For who wants to know more about it.</summary>
    public ReactiveButton Touch
    {
        get
        {
            touch.Active = true;
            return touch;
        }
    }

    public bool IsAlone
    {
        set
        {
            if (isAlone == value) return;
            isAlone = value;
            Arrange();
        }
    }

    /// <summary>On the upper corner: hours, or how many films are left.</summary>
    public SingleItemShopOfferView Tag(string text, FourCornerColor colour)
    {
        (tag.Text, tagBox.Gradient, tagBox.Active) = (text, colour, text.Length > 0);
        return this;
    }

    /// <summary>It is taken: it jumps, and there is a new one.</summary>
    public void PlayTaken()
    {
        picture.Scale = Vector2.One;
        new Sequence()
            .Append(picture.MoveYTo(-30, 0.15f).Ease(Ease.OutQuad))
            .Append(picture.ScaleTo(0, 0.2f).Ease(Ease.InBack))
            .Call(() => picture.Position = default)
            .Append(picture.ScaleTo(1, 0.25f).Ease(Ease.OutBack))
            .Unscaled().TieTo(picture);
    }

    void Arrange()
    {
        var above = isAlone || title.Text.Length == 0 ? 0 : TitleHeight;
        PlankTop = (isAlone ? LowShelfHeight : ShelfHeight) + above;
        Height = PlankTop + StallPlank.Thickness + 18 + (isAlone ? 0 : ShopPurchaseButtonView.ButtonHeight);
        (goods.Height, picture.Size, goods.Margin) = (PlankTop - above, new(PlankTop - above - 8), new(0, above, 0, 0));
        (goods.AnchorMin, goods.AnchorMax) = (new(0, 0), new(isAlone ? 0.5f : 1, 0));
        words.Anchor = Button.Anchor = isAlone ? new(new(0.5f, 0), new(1, 0), new(0.5f, 0)) : Anchor.FillTop;
        words.Margin = new(12, 0);
        if (!isAlone) Button.Anchor = Anchor.FillBottom;
        Button.Margin = new(12, isAlone ? 96 : 0, 12, 0);
        (title.Active, description.Active) = (title.Text.Length > 0, isAlone);
    }
}
