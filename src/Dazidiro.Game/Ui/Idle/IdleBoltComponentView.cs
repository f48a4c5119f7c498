/*
 * Lays out the crate as one large button that fills the node and holds the picture, the amount,
 * the speed and the progress bar. Whoever drives it writes through the interface and listens to
 * the button.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>The crate as it stands on the patrol.</summary>
public sealed class IdleBoltComponentView : UiNode, IIdleBoltComponentView
{
    readonly WigglePositionView wiggle;

    public IdleBoltComponentView()
    {
        Size = new(226, 108);
        // The labels and the bar exist by now, since property initialisers run before the
        // constructor's body.
        CollectButton = Add(new ReactiveButton(UiStyle.Paper, 34)
        {
            Name = "CollectBolts", Anchor = Anchor.Fill, Shadow = UiStyle.CardShadow,
            Children =
            {
                new Picture(PictureKeys.BoltDelivery, 112) { Anchor = Anchor.Left, Position = new(-4, -8) }, IdleBoltAmount, IdleBoltSpeed, Progress,
            },
        });
        wiggle = Add(new WigglePositionView(CollectButton));
    }

    public Label IdleBoltSpeed { get; } = new("", UiStyle.Small) { Anchor = Anchor.TopRight, Margin = new(0, 50, 22, 0) };
    public Label IdleBoltAmount { get; } = new("", UiStyle.Dark(44)) { Anchor = Anchor.TopRight, Margin = new(0, 6, 22, 0) };
    public ProgressBar Progress { get; } = new(UiStyle.Blue, 14) { Anchor = Anchor.FillBottom, Margin = new(16, 0, 16, 10) };
    public ReactiveButton CollectButton { get; }

    public bool IsWiggling
    {
        // Each assignment starts or stops the wiggle again, without a check whether the state has
        // changed.
        set
        {
            if (value) wiggle.StartWiggle();
            else wiggle.StopWiggle();
        }
    }
}
