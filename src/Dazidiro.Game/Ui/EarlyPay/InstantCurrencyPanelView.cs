/*
 * Lays out the card with the amount, the picture of the offer and the two buttons. The constructor
 * puts in the pictures for both kinds of offer, and Show picks between them at each opening, so
 * one view serves cash and marbles alike. The amount comes separately through SetAmount and can
 * change while the panel is open.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>An envelope with early pay, or a handful of marbles, for a commercial.</summary>
public sealed class InstantCurrencyPanelView : PanelView
{
    readonly PictureCard card;
    readonly Label amount = new("", UiStyle.Bright(112) with { Color = UiStyle.Gold }) { Align = Align.Centre, Name = "Amount" };
    /// <summary>
    /// Both exist from the start; Show leaves exactly one of them active.
    /// </summary>
    readonly UiNode envelope, marble;
    readonly UiNode[] handful;

    public InstantCurrencyPanelView()
    {
        Add(new Box(UiStyle.Shade) { Anchor = Anchor.Fill });
        // The two buttons can be used here because property initialisers run before the body of
        // the constructor.
        card = Add(new PictureCard(400, "", "", NoButton, RewardedVideoButton) { Anchor = Anchor.Centre, Width = 920 });
        card.Middle.Add(amount);
        envelope = card.Put(PictureKeys.EarlyPay, shines: true);
        marble = card.Put(PictureKeys.Currency(CurrencyType.Premium), shines: true, scale: 0.8f);
        // Two small pictures on either side of the middle, with empty keys until Show knows the
        // currency.
        handful = [card.Put("", aside: 180, scale: 0.34f), card.Put("", aside: -192, scale: 0.42f)];
        NoButton.Face.SetText(() => LocalizationService.Localize("Label.NoThanks"));
        OpenTransition = PanelTransitions.RiseIn(this, card);
        CloseTransition = PanelTransitions.SinkOut(this, card);
    }

    public PushButton NoButton { get; } = new("", ButtonStyle.Gray) { Name = "No" };
    public RewardedVideoButtonView RewardedVideoButton { get; } = new(AdLocation.VIP);

    /// <param name="picture">Of the currency, which can be the event's own.</param>
    public void Show(CurrencyType type, string picture, double multiplier)
    {
        var isCash = type == CurrencyType.Cash;
        (envelope.Active, marble.Active) = (isCash, !isCash);
        // Single expects exactly one Picture in each piece and throws if there are more or none.
        foreach (var piece in handful) piece.GetAll<Picture>().Single().Key = picture;
        card.TitleText.SetText(() => isCash ? LocalizationService.Localize("Name.Items.EarlyPay") : LocalizationService.GetCurrencyName(type));
        card.DescriptionText.SetText(() => LocalizationService.Localize($"Panel.Instant.{type}.Description"));
        // A multiplier of 2 puts the times text on the button; 1 or less would promise nothing
        // extra, so it says only that the reward can be claimed.
        RewardedVideoButton.OverwriteAvailableButtonText = multiplier > 1
            ? LocalizationService.GetAmountTimesX(multiplier)
            : LocalizationService.Localize("Label.Claim");
        Land(isCash ? envelope : marble);
    }

    public void SetAmount(double value) => amount.SetText(() => "+" + LocalizationService.CurrencyAmount(value));

    /// <summary>It drops onto the card and hops once.</summary>
    static void Land(UiNode thing)
    {
        // Put back up first, so the fall of 140 starts anew at each opening even though the thing
        // already lies at 0. Unscaled, so it does not depend on the speed of the game.
        thing.Position = thing.Position.WithY(-140);
        thing.MoveYTo(0, 0.35f).Ease(Ease.OutBounce).Unscaled();
    }
}
