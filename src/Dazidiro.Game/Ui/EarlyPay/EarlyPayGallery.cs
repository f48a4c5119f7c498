using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Offers on the HUD: the Brass Band and Early Pay.</summary>
sealed class EarlyPayGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("HudOffers", HudOffers),
        new("BoostStates", BoostStates),
        new("EarlyPay", EarlyPay),
    ];

    static UiNode BoostStates()
    {
        var row = new Row { Spacing = 110, Padding = new(70, 60), Radius = 40 };
        foreach (var minutes in (ReadOnlySpan<double?>)[null, 4.37, 16.2, 26.8])
        {
            var button = row.Add(new BoostButtonView());
            button.Show(minutes is { } left ? TimeSpan.FromMinutes(left) : null, TimeSpan.FromMinutes(30));
        }
        return row;
    }

    /// <summary>Over the running game.</summary>
    static UiNode HudOffers()
    {
        var band = new BoostButtonView();
        band.Show(TimeSpan.FromMinutes(16.2), TimeSpan.FromMinutes(30));
        // Beside what the yard earns stands how good that is; it leads to the reasons.
        var income = new Row { Anchor = Anchor.TopLeft, Position = new(278, 104), Height = 42, Padding = new(8, 0, 16, 0), Spacing = 6, Radius = 21,
            Gradient = UiStyle.Green, Shadow = UiStyle.PillShadow, Children = { new Picture(PictureKeys.Up, 30), new Label("+146%", UiStyle.Bright(28)) } };
        var offers = new Column
        {
            Anchor = Anchor.TopRight, Position = new(0, 190), Spacing = 128, Align = Align.End, Padding = new(0, 0, 34, 0),
            Children = { band, new EarlyPayBubble("4.2B") { Margin = new(0, 0, -60, 0) } },
        };
        return new UiNode { Anchor = Anchor.Fill, Children = { income, offers } };
    }

    static InstantCurrencyPanelView EarlyPay() => new("4.2B", "Early Pay", "Two hours of pay. The clock agreed.");
}
