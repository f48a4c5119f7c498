/*
 * Lists sample views of the HUD offers and the Early Pay panel, filled with fixed amounts and
 * times so that they can be looked at without playing for them.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Offers on the HUD: the Brass Band and Early Pay.</summary>
sealed class EarlyPayGallery : IGallery
{
    /// <summary>
    /// Entries hold functions, so a view is built when its function is called, and anew at each
    /// call.
    /// </summary>
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("HudOffers", HudOffers),
        new("BoostStates", BoostStates),
        new("EarlyPay", () => EarlyPay(CurrencyType.Cash, 4.2e9, multiplier: 2)),
        new("EarlyPay.Marbles", () => EarlyPay(CurrencyType.Premium, 5, multiplier: 1)),
    ];

    /// <summary>Asleep, playing, full; free, and while a film is awaited.</summary>
    static UiNode BoostStates()
    {
        var row = new Row { Spacing = 24, Padding = new(0, 60), Radius = 40 };
        // Add hands back the new button, so its time can be set in the same line.
        foreach (var minutes in (ReadOnlySpan<double>)[0, 4.37, 16.2, 26.8])
            row.Add(new ProductionTimedBoostButtonView()).UpdateState(TimeSpan.FromMinutes(minutes));
        // These two differ by a flag alone and get no time.
        row.Children.Add([new ProductionTimedBoostButtonView { IsFree = true }, new ProductionTimedBoostButtonView { IsLoading = true }]);
        return row;
    }

    /// <summary>Over the running game.</summary>
    static UiNode HudOffers()
    {
        // Time and amounts are set by hand, as no controller drives these views here.
        var band = new ProductionTimedBoostButtonView();
        band.UpdateState(TimeSpan.FromMinutes(16.2));
        var (pay, marbles) = (new InstantCurrencyBubbleView(CurrencyType.Cash), new InstantCurrencyBubbleView(CurrencyType.Premium));
        pay.SetAmount(4.2e9);
        marbles.SetAmount(5);
        return new Column { Anchor = Anchor.TopRight, Position = new(0, 190), Spacing = 110, Align = Align.End, Padding = new(0, 0, 34, 0),
            Children = { band, pay, marbles } };
    }

    /// <summary>
    /// Both Early Pay entries share this; they differ in currency, amount and multiplier.
    /// </summary>
    static InstantCurrencyPanelView EarlyPay(CurrencyType type, double amount, double multiplier)
    {
        var view = new InstantCurrencyPanelView();
        view.Show(type, PictureKeys.Currency(type), multiplier);
        view.SetAmount(amount);
        return view;
    }
}
