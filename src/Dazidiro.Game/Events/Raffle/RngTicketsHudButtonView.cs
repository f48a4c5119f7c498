using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>Leads to the raffle wheel, says how many tickets the player has, and whether they are enough for a turn.</summary>
public sealed class RngTicketsHudButtonView : OpenPanelButtonView<LuckyWheelPanelView>
{
    public RngTicketsHudButtonView(IOpenPanelService panels, IStageCurrencyProvider currencies, IRngModel rngModel)
        : base(panels, HudSlot.Raffle, PictureKeys.Raffle, LocalizationService.Localize("Hud.Raffle"), ButtonStyle.Event_Purple)
    {
        var count = new Label("", UiStyle.Bright(34));
        var badge = new AlertBadge();
        Children.Add([
            new Row
            {
                Anchor = Anchor.Top, Position = new(0, -34), Height = 52, Padding = new(4, 0, 16, 0), Spacing = 4, Align = Align.Centre, Radius = 26,
                Gradient = FourCornerColor.Of(0xF26FA8, 0xC43A7C), Shadow = UiStyle.PillShadow, TakesTouches = false,
                Children = { new Picture(PictureKeys.Currency(CurrencyType.RngCurrency), 52), count },
            },
            new UiNode { Anchor = Anchor.Fill, Margin = new(40, 18, 40, 0), Children = { badge } },
        ]);
        foreach (var picture in RafflePanelView.LargePictures) this.ComesWith(picture);
        currencies[CurrencyType.RngCurrency].Amount.Subscribe(tickets =>
        {
            count.Text = LocalizationService.CurrencyAmount(Math.Floor(tickets));
            badge.Active = tickets >= rngModel.RngCostPerTurn;
        }).AddTo(Lifetime);
    }
}
