using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Early Pay: two hours of pay in an envelope, for a commercial.</summary>
public sealed class InstantCurrencyPanelView : PanelView
{
    public InstantCurrencyPanelView(string amount, string title, string text)
    {
        Add(new Box(UiStyle.Shade) { Anchor = Anchor.Fill });
        var coin = PictureKeys.Currency(CurrencyType.Cash);
        var card = new PictureCard(400, title, text, NoButton, RewardedVideoButton) { Anchor = Anchor.Centre, Width = 920 }
            .With(PictureKeys.EarlyPay, shines: true).With(coin, aside: 180, scale: 0.34f).With(coin, aside: -192, scale: 0.42f);
        card.Middle.Add(new Label("+" + amount, UiStyle.Bright(112) with { Color = UiStyle.Gold }) { Align = Align.Centre });
        Add(card);
        OpenTransition = PanelTransitions.RiseIn(this, card);
        CloseTransition = PanelTransitions.SinkOut(this, card);
    }

    public PushButton NoButton { get; } = new(LocalizationService.Localize("Label.NoThanks"), ButtonStyle.Gray) { Name = "No" };
    public PushButton RewardedVideoButton { get; } = new("Take ×2", ButtonStyle.Purple, PictureKeys.Play) { Name = "Watch" };
}
