/*
 * Draws the button for one offer of cash or marbles: a picture that stands out over the top edge
 * and a dark strip below with the amount. The constructor builds everything from the currency type
 * and starts the wiggle, and SetAmount fills the strip, which is empty until then. The type stays
 * readable so that the controller can find the offer that belongs to the bubble.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>An offer comes in from the side, says how much, hops now and then, and goes again if nobody wants it.</summary>
public sealed class InstantCurrencyBubbleView : ReactiveButton
{
    const float PictureSize = 172;

    readonly Label amount = new("", UiStyle.Bright(36) with { Color = UiStyle.Gold });

    public InstantCurrencyBubbleView(CurrencyType currencyType)
    {
        CurrencyType = currencyType;
        Name = $"Instant{currencyType}";
        (Gradient, Radius) = (FourCornerColor.Of(0xFFFDF6, 0xF7E9C6), 44);
        (Size, Shadow, Outline, OutlineWidth) = (new(214, 168), UiStyle.CardShadow, UiStyle.Gold, 6);
        var isCash = currencyType == CurrencyType.Cash;
        // Cash gets the envelope at 172; another currency gets its own picture at 0.8 of that,
        // about 138, set 14 lower.
        Children.Add([
            new Picture(isCash ? PictureKeys.EarlyPay : PictureKeys.Currency(currencyType), isCash ? PictureSize : PictureSize * 0.8f)
                { Anchor = Anchor.Top, Position = new(-16, isCash ? -58 : -44) },
            new Row { Anchor = Anchor.FillBottom, Margin = new(14, 0, 40, 14), Height = 54, Radius = 27, Gradient = UiStyle.Night, Justify = Align.Centre,
                TakesTouches = false, Children = { amount } },
            new ButtonSoundComponent { Button = this },
        ]);
        Add(new WigglePositionView(this)).StartWiggle();
    }

    public CurrencyType CurrencyType { get; }

    public void SetAmount(double value) => amount.SetText(() => "+" + LocalizationService.CurrencyAmount(value));
}
