using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>
/// The one button that sells: green takes marbles, purple shows a film, gold is free. What cannot be had now is no
/// button to look at, but a quiet strip that says why.
/// </summary>
public sealed class ShopPurchaseButtonView : UiNode
{
    public const float ButtonHeight = 100;

    static readonly Rgba OldPrice = Rgba.Of(0xD9F7CF);
    static readonly string Marble = PictureKeys.Currency(CurrencyType.Premium);

    readonly PushButton button = new("") { Anchor = Anchor.Fill };
    readonly Label before = new("", new(38) { Color = OldPrice });
    readonly Row struck; // the button's own texts get the colours of its style, this one keeps its own
    readonly Picture next = new(PictureKeys.Next, 34) { Active = false };
    readonly Box strip, fill;
    readonly Picture sign = new(PictureKeys.Clock, 44) { Tint = UiStyle.SoftInk };
    readonly Label stripText = new("", UiStyle.Dark(36));

    public ShopPurchaseButtonView()
    {
        Height = ButtonHeight;
        struck = new() { Active = false, Children = { before } };
        struck.Add(new Box(OldPrice, 3)
        {
            Anchor = Anchor.FillMiddle, InLayout = false, Height = 5, Margin = new(-6, 0), Rotation = new(0, 0, -12), TakesTouches = false,
        });
        button.Face.Content.Children.Insert(0, struck);
        button.Face.Content.Add(next);
        fill = new(FourCornerColor.Of(0xFFE9A6, 0xFFD874)) { AnchorMax = new(0, 1) };
        strip = new(Rgba.Of(0xFFFFFF, 0.55f), UiStyle.ButtonRadius)
        {
            Anchor = Anchor.Fill, Margin = new(0, 8, 0, 8), Outline = Rgba.Of(0x6B8F88, 0.45f), OutlineWidth = 4, Active = false,
            Children =
            {
                new Mask { Anchor = Anchor.Fill, Margin = 4, Radius = UiStyle.ButtonRadius - 4, Children = { fill } },
                new Row { Anchor = Anchor.Fill, Padding = new(18, 0), Spacing = 10, Justify = Align.Centre, Children = { sign, stripText } },
            },
        };
        Children.Add([button, strip]);
    }

    /// <summary>For a screen that has only this one.</summary>
    public bool IsLarge { set => (Height, button.Face.Content.Scale) = value ? (136, new Vector2(1.35f)) : (ButtonHeight, Vector2.One); }

    /// <param name="marbles">What it costs.</param>
    /// <param name="higherPrice">Struck out before it; 0 for none.</param>
    public ShopPurchaseButtonView Price(int marbles, int higherPrice = 0)
    {
        struck.Active = higherPrice > 0;
        before.Text = $"{higherPrice}";
        return Button(ButtonStyle.Green, $"{marbles}", Marble);
    }

    /// <summary>Too dear today. It still can be pressed, and leads to where marbles are.</summary>
    public ShopPurchaseButtonView TooDear(int marbles)
    {
        Button(ButtonStyle.Gray, $"{marbles}", Marble);
        next.Active = true;
        next.Tint = UiStyle.PaleInk;
        return this;
    }

    public ShopPurchaseButtonView Free()
    {
        Button(ButtonStyle.Yellow, LocalizationService.Localize("Label.Free"), null);
        button.Face.Content.Parent!.Add(new ShinyEffectAnimationView(UiStyle.ButtonRadius) { Looping = true, LoopingInterval = 3 });
        return this;
    }

    public ShopPurchaseButtonView Film() => Button(ButtonStyle.Purple, LocalizationService.Localize("Label.Claim"), PictureKeys.Play);

    /// <summary>It fills up again.</summary>
    /// <param name="share">How much of the waiting is over.</param>
    public ShopPurchaseButtonView Recharging(string left, float share)
    {
        fill.AnchorMax = new(share, 1);
        return Strip(PictureKeys.Clock, left, UiStyle.SoftInk);
    }

    /// <summary>The film is on its way; the sign turns.</summary>
    public ShopPurchaseButtonView Loading() => Strip(PictureKeys.Cycle, "", Rgba.Of(0x8D61DC));

    /// <summary>Its turn comes later, but its price is no secret.</summary>
    public ShopPurchaseButtonView Locked(string picture, string text)
    {
        Strip(PictureKeys.Lock, text, UiStyle.SoftInk);
        sign.Parent!.Children.Insert(1, new Picture(picture, 54) { Tint = PictureKeys.IsSign(picture) ? UiStyle.SoftInk : Rgba.White });
        return this;
    }

    public ShopPurchaseButtonView Owned() => Strip(PictureKeys.Check, "", UiStyle.Good);

    public ShopPurchaseButtonView Unavailable(string text) => Strip(PictureKeys.Play, text, UiStyle.PaleInk);

    ShopPurchaseButtonView Button(ButtonStyle style, string text, string? icon)
    {
        (button.Text, button.Icon, button.Face.ButtonStyle) = (text, icon, style);
        return this;
    }

    ShopPurchaseButtonView Strip(string picture, string text, Rgba colour)
    {
        (button.Active, strip.Active) = (false, true);
        (sign.Key, sign.Tint, stripText.Text, stripText.Active) = (picture, colour, text, text.Length > 0);
        stripText.Style = stripText.Style with { Color = colour };
        return this;
    }
}
