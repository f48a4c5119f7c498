/*
 * Shows the idle horseshoes as one large button that carries the amount, the speed and the
 * progress bar. It reckons nothing itself: whoever holds it as an IIdleBoltComponentView writes
 * the labels and the bar, listens to CollectButton and switches the wiggle.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>Fills by itself, and rattles when it is full.</summary>
public sealed class HorseshoeCrate : UiNode, IIdleBoltComponentView
{
    readonly WigglePositionView wiggle;

    public HorseshoeCrate()
    {
        Name = "Horseshoes";
        // The labels and the bar come from property initialisers, which run before this body, so
        // they are there to be put into the button.
        CollectButton = Add(new ReactiveButton(RaffleDesk.Dent, 36)
        {
            Name = "Collect", Anchor = Anchor.Fill,
            Children =
            {
                new Picture(PictureKeys.Currency(CurrencyType.SuperTruckCurrency, atEvent: true), 84) { Anchor = Anchor.TopLeft, Position = new(16, 18) },
                IdleBoltAmount, IdleBoltSpeed, Progress,
            },
        });
        CollectButton.Add(new ButtonSoundComponent { Button = CollectButton });
        wiggle = Add(new WigglePositionView(CollectButton));
    }

    public Label IdleBoltAmount { get; } = new("", UiStyle.Bright(46)) { Anchor = Anchor.TopRight, Margin = new(0, 14, 24, 0) };
    public Label IdleBoltSpeed { get; } = new("", UiStyle.Bright(26) with { Color = UiStyle.Mint }) { Anchor = Anchor.TopRight, Margin = new(0, 68, 24, 0) };
    public ProgressBar Progress { get; } = new(UiStyle.Blue, 22) { Anchor = Anchor.FillBottom, Margin = new(20, 0, 20, 16), Gradient = Rgba.Of(0x0E0A24) };
    public ReactiveButton CollectButton { get; }

    public bool IsWiggling
    {
        // Can be set but not read; the wiggle acts on the button, which carries all the contents
        // with it.
        set
        {
            if (value) wiggle.StartWiggle();
            else wiggle.StopWiggle();
        }
    }
}
