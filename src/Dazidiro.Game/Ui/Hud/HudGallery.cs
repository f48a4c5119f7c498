/*
 * Builds the main HUD with fixed sample values for a gallery, through constructors that take no
 * models. Nothing feeds these views, so their numbers are put in by hand. The counters are also
 * there for the galleries of panels.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

sealed class HudGallery : IGallery
{
    /// <summary>
    /// Hands MainHud over as a method, so reading the entries does not build the HUD yet.
    /// </summary>
    public IEnumerable<GalleryEntry> Entries => [new("MainHud", MainHud)];

    static UiNode MainHud()
    {
        var hud = new MainHudView();
        var income = new CashPerSecondHudView();
        // The amount has to be above 0, or Show would hide the tag.
        income.Show(128_400);
        hud.Counters.Children.Add([
            new Column { Spacing = 4, Align = Align.Start, Children = { Counter(CurrencyType.Cash, 48.2e6), income } },
            Counter(CurrencyType.Premium, 1250),
            Counter(CurrencyType.SuperTruckCurrency, 40),
        ]);
        // One button is locked and one wears a badge, so both states can be seen beside plain
        // ones.
        hud.Navigation.Children.Add([
            new NavigationButton(PictureKeys.Shop, "Shop", ButtonStyle.Yellow),
            new NavigationButton(PictureKeys.Managers, "Managers", ButtonStyle.Blue),
            new NavigationButton(PictureKeys.Classics, "Classics", ButtonStyle.Red) { Interactable = false },
            new NavigationButton(PictureKeys.Build, "Build", ButtonStyle.Green) { Children = { new AlertBadge { Position = new(-44, 30) } } },
            new NavigationButton(PictureKeys.Map, "Map", ButtonStyle.Purple),
        ]);
        return hud;
    }

    /// <summary>As they stand in front of panels, for the galleries of those.</summary>
    internal static Row Counters(params (CurrencyType Type, double Amount)[] amounts) => new()
    {
        Anchor = Anchor.TopLeft, Margin = new(UiStyle.ScreenMargin, UiStyle.ScreenMargin, 0, 0), Spacing = 18, Align = Align.Start,
        Children = { amounts.Select(shown => Counter(shown.Type, shown.Amount)) },
    };

    internal static CurrencyHudView Counter(CurrencyType type, double amount, bool atEvent = false)
    {
        var counter = new CurrencyHudView(type, PictureKeys.Currency(type, atEvent));
        // Writes the amount directly, as there is no earlier one to count up from.
        counter.UpdateValue(amount);
        return counter;
    }
}
