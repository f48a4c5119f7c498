/*
 * Holds one card at a time in a slot above a shade; Show swaps the card, while the opening and
 * closing transitions move the slot.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

/// <summary>One card after the other.</summary>
public sealed class CloudSaveMasterPanelView : PanelView
{
    const float SwapSeconds = 0.22f;

    readonly UiNode place = new() { Anchor = Anchor.Fill };

    public CloudSaveMasterPanelView()
    {
        Children.Add([new Box(UiStyle.Shade) { Anchor = Anchor.Fill }, place]);
        OpenTransition = PanelTransitions.RiseIn(this, place); // back from where it sinks
        CloseTransition = PanelTransitions.SinkOut(this, place);
    }

    public void Show(UiNode? card)
    {
        place.Children.Clear();
        // Null leaves the slot empty, as the old card is already gone.
        if (card is null) return;
        card.Anchor = Anchor.Centre;
        card.Scale = new(0.9f);
        place.Add(card);
        // Grows from 0.9, overshoots 1 and settles, even while game time stands still.
        card.ScaleTo(1, SwapSeconds).Ease(Ease.OutBack).Unscaled();
    }
}
