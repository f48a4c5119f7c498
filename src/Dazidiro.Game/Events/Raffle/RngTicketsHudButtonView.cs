/*
 * Adds a ticket pill and an alert dot to the button that opens the raffle panel. Both follow the
 * amount that the currency counters show, and the pill also registers itself as the place where
 * ticket particles land. The subscription and the delayed picture loading end with the button's
 * Lifetime.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>Leads to the raffle wheel. Tickets fly here; it says how many there are, and whether they are enough for a turn.</summary>
public sealed class RngTicketsHudButtonView : OpenPanelButtonView<LuckyWheelPanelView>
{
    readonly Label ticketsCountText = new("", UiStyle.Bright(34));
    /// <summary>
    /// Hidden until the first amount has arrived.
    /// </summary>
    readonly AlertBadge notificationDot = new() { Active = false };

    public RngTicketsHudButtonView(
        IOpenPanelService panels, CurrencyHudController counters, IRngModel rngModel, IFloatersParticleLocationRegistrar locations)
        : base(panels, HudSlot.Raffle, PictureKeys.Raffle, LocalizationService.Localize("Hud.Raffle"), ButtonStyle.Event_Purple)
    {
        var pill = new Row
        {
            Anchor = Anchor.Top, Position = new(0, -34), Height = 52, Padding = new(4, 0, 16, 0), Spacing = 4, Align = Align.Centre, Radius = 26,
            Gradient = FourCornerColor.Of(0xF26FA8, 0xC43A7C), Shadow = UiStyle.PillShadow, TakesTouches = false,
            Children = { new Picture(PictureKeys.Currency(CurrencyType.RngCurrency), 52), ticketsCountText,
                new FloatersParticleRegistrationView(locations, FloatersParticleLocation.RngCurrency, priority: -2) },
        };
        Children.Add([pill, new UiNode { Anchor = Anchor.Fill, Margin = new(40, 18, 40, 0), Children = { notificationDot } }]);
        // Not before the yard has its own.
        Observable.Timer(TimeSpan.FromSeconds(4), MainThread.UnscaledScheduler).SubscribeBlind(() =>
        {
            // Runs once, four seconds after the button was built, and not at all if its Lifetime
            // ends sooner.
            foreach (var picture in RafflePanelView.LargePictures) this.ComesWith(picture);
        }).AddTo(Lifetime);
        counters.SubscribeToShownAmount(CurrencyType.RngCurrency, tickets =>
        {
            ticketsCountText.Text = LocalizationService.CurrencyAmount(Math.Floor(tickets));
            // Measured against a single turn, not a triple one. At a cost of 5, an amount of 4.9
            // reads "4" without the dot, and 5 brings it.
            notificationDot.Active = tickets >= rngModel.RngCostPerTurn;
            // The jump answers each amount that arrives, whether it rose or fell.
            pill.Scale = new(1.25f);
            pill.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
        }).AddTo(Lifetime);
    }
}
