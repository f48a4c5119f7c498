using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>Fills by itself, and rattles when it is worth a look.</summary>
public sealed class HorseshoeCrate : ReactiveButton
{
    public HorseshoeCrate()
    {
        (Gradient, Radius) = (Rgba.Of(0x1A1438, 0.6f), 36);
        Children.Add([
            new Picture(PictureKeys.Currency(CurrencyType.SuperTruckCurrency, atEvent: true), 84) { Anchor = Anchor.TopLeft, Position = new(22, 16) },
            Amount,
            Filled,
        ]);
    }

    public Label Amount { get; } = new("", UiStyle.Bright(46)) { Anchor = Anchor.TopRight, Position = new(-26, 30) };
    public ProgressBar Filled { get; } = new(UiStyle.Blue, 22) { Anchor = Anchor.FillBottom, Margin = new(22, 0, 22, 18), Gradient = Rgba.Of(0x0E0A24) };
}
