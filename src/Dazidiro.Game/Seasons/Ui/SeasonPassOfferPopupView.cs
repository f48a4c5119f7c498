/*
 * Puts the ticket card over a shade that fills the panel; a tap on the shade closes the popup just
 * as the card's own button does, since both are in CloseButtons.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>Sells a ticket.</summary>
public sealed class SeasonPassOfferPopupView : PanelView
{
    public SeasonPassOfferPopupView()
    {
        var shade = new ReactiveButton(UiStyle.Shade) { Anchor = Anchor.Fill };
        Children.Add([shade, Offer]);
        CloseButtons.AddRange([Offer.CloseButton, shade]);
        OpenTransition = PanelTransitions.RiseIn(this, Offer);
        CloseTransition = PanelTransitions.SinkOut(this, Offer);
    }

    public SeasonPassOfferComponentView Offer { get; } = new() { Anchor = Anchor.Centre, Position = new(0, 60) };
}
