using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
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

    readonly PushButton button = new("") { Name = "Buy", Anchor = Anchor.Fill };
    readonly Label before = new("", new(38) { Color = OldPrice });
    readonly Row struck; // the button's own texts get the colours of its style, this one keeps its own
    readonly Picture next = new(PictureKeys.Next, 34) { Tint = UiStyle.PaleInk };
    readonly ShinyEffectAnimationView shine = new(UiStyle.ButtonRadius) { Looping = true, LoopingInterval = 3 };
    readonly Box strip, fill;
    readonly Picture sign = new(PictureKeys.Clock, 44) { Tint = UiStyle.SoftInk }, price = new(null, 54);
    readonly Label stripText = new("", UiStyle.Dark(36));

    public ShopPurchaseButtonView()
    {
        Height = ButtonHeight;
        struck = new() { Children = { before } };
        struck.Add(new Box(OldPrice, 3)
        {
            Anchor = Anchor.FillMiddle, InLayout = false, Height = 5, Margin = new(-6, 0), Rotation = new(0, 0, -12), TakesTouches = false,
        });
        button.Face.Content.Children.Insert(0, struck);
        button.Face.Content.Add(next);
        button.Face.Content.Parent!.Add(shine);
        fill = new(FourCornerColor.Of(0xFFE9A6, 0xFFD874)) { AnchorMax = new(0, 1) };
        strip = new(Rgba.Of(0xFFFFFF, 0.55f), UiStyle.ButtonRadius)
        {
            Anchor = Anchor.Fill, Margin = new(0, 8, 0, 8), Outline = Rgba.Of(0x6B8F88, 0.45f), OutlineWidth = 4,
            Children =
            {
                new Mask { Anchor = Anchor.Fill, Margin = 4, Radius = UiStyle.ButtonRadius - 4, Children = { fill } },
                new Row { Anchor = Anchor.Fill, Padding = new(18, 0), Spacing = 10, Justify = Align.Centre, Children = { sign, price, stripText } },
                Refusal,
            },
        };
        Children.Add([button, strip, RewardedVideoButton]);
        Button(ButtonStyle.Green, "", null);
    }

    /// <summary>A press may show first what is in it.</summary>
    public bool CanTriggerPurchaseConfirmation { get; init; } = true;

    /// <summary>Whoever has too little is told so, and stays where he is.</summary>
    public bool CanTriggerUnaffordabilityFeedback { get; init; }

    /// <summary>Sells also what is not for sale any more.</summary>
    public bool EnableLastChancePurchase { get; init; }

    public PushButton PurchaseButton => button;

    /// <summary>Of what it shows now.</summary>
    public ButtonStyle ButtonStyle { set => button.Face.ButtonStyle = value; }

    /// <summary>Of the higher price that is struck out.</summary>
    public float StrikeThroughTextOpacity { set => struck.Alpha = value; }

    /// <summary>For whoever presses the strip all the same.</summary>
    public ReactiveButton Refusal { get; } = new(Rgba.Clear) { Anchor = Anchor.Fill };

    /// <summary>In the place of the other one for what costs a film.</summary>
    public RewardedVideoButtonView RewardedVideoButton { get; } = new(AdLocation.RemoteShopPurchase) { Anchor = Anchor.Fill, Active = false };

    /// <summary>For a screen that has only this one.</summary>
    public bool IsLarge
    {
        set
        {
            (Height, button.Face.Content.Scale) = value ? (136, new Vector2(1.35f)) : (ButtonHeight, Vector2.One);
            RewardedVideoButton.Face.Content.Scale = button.Face.Content.Scale;
        }
    }

    /// <param name="marbles">What it costs.</param>
    /// <param name="higherPrice">Struck out before it; 0 for none.</param>
    public ShopPurchaseButtonView Price(int marbles, int higherPrice = 0) => Price($"{marbles}", Marble, higherPrice > 0 ? $"{higherPrice}" : "");

    /// <param name="amount">What it costs.</param>
    /// <param name="currency">Its picture.</param>
    /// <param name="higherPrice">Struck out before it; empty for none.</param>
    public ShopPurchaseButtonView Price(string amount, string? currency, string higherPrice)
    {
        Button(ButtonStyle.Green, amount, currency);
        (struck.Active, before.Text) = (higherPrice.Length > 0, higherPrice);
        return this;
    }

    /// <summary>Too dear today. It still can be pressed, and leads to where marbles are.</summary>
    public ShopPurchaseButtonView TooDear(int marbles) => TooDear($"{marbles}", Marble);

    public ShopPurchaseButtonView TooDear(string amount, string? currency)
    {
        Button(ButtonStyle.Gray, amount, currency);
        next.Active = true;
        return this;
    }

    public ShopPurchaseButtonView Free()
    {
        Button(ButtonStyle.Yellow, LocalizationService.Localize("Label.Free"), null);
        (shine.Active, button.HasPrice) = (true, false);
        return this;
    }

    /// <summary>Says something of its own.</summary>
    public ShopPurchaseButtonView Says(string text) => Button(ButtonStyle.Green, text, null);

    /// <summary>Costs a film; whether there is one says <see cref="RewardedVideoButton"/>.</summary>
    public ShopPurchaseButtonView Film()
    {
        Button(ButtonStyle.Purple, "", null);
        (button.Active, RewardedVideoButton.Active) = (false, true);
        return this;
    }

    /// <summary>It fills up again.</summary>
    /// <param name="left">Until then.</param>
    /// <param name="share">How much of the waiting is over.</param>
    public ShopPurchaseButtonView Recharging(string left, float share)
    {
        Strip(PictureKeys.Clock, left, UiStyle.SoftInk);
        fill.AnchorMax = new(share, 1);
        return this;
    }

    /// <summary>Its turn comes later, but its price is no secret.</summary>
    public ShopPurchaseButtonView Locked(string? picture, string text)
    {
        Strip(PictureKeys.Lock, text, UiStyle.SoftInk);
        (price.Key, price.Active) = (picture, picture is not null);
        price.Tint = picture is not null && PictureKeys.IsSign(picture) ? UiStyle.SoftInk : Rgba.White;
        return this;
    }

    public ShopPurchaseButtonView Owned() => Strip(PictureKeys.Check, "", UiStyle.Good);

    ShopPurchaseButtonView Button(ButtonStyle style, string text, string? icon)
    {
        var hasWaited = strip.Active && Tree is not null;
        (button.Active, strip.Active, RewardedVideoButton.Active) = (true, false, false);
        (button.Text, button.Icon, button.Face.ButtonStyle) = (text, icon, style);
        (struck.Active, next.Active, shine.Active, button.HasPrice) = (false, false, false, true);
        if (!hasWaited) return this;
        Scale = new(0.9f);
        this.ScaleTo(1, 0.25f).Ease(Ease.OutBack);
        return this;
    }

    ShopPurchaseButtonView Strip(string picture, string text, Rgba colour)
    {
        (button.Active, strip.Active, RewardedVideoButton.Active) = (false, true, false);
        (sign.Key, sign.Tint, stripText.Text, stripText.Active) = (picture, colour, text, text.Length > 0);
        (price.Active, fill.AnchorMax) = (false, new(0, 1));
        if (stripText.Style.Color != colour) stripText.Style = stripText.Style with { Color = colour };
        return this;
    }
}
