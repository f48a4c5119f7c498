using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

/// <summary>One card after the other, and a cloud that comes when the next one takes its time.</summary>
public sealed class CloudSaveMasterPanelView : PanelView
{
    const float SwapSeconds = 0.22f, Patience = 0.4f;

    readonly UiNode place = new() { Anchor = Anchor.Fill };
    readonly Picture waiting = new(PictureKeys.Cloud, 260) { Anchor = Anchor.Centre, Alpha = 0 };
    Tween? appearing;

    public CloudSaveMasterPanelView()
    {
        Children.Add([new Box(UiStyle.Shade) { Anchor = Anchor.Fill }, waiting, place]);
        waiting.MoveYTo(-24, 0.7f).Ease(Ease.InOutSine).Loop(-1, LoopType.Yoyo).Unscaled();
        OpenTransition = PanelTransitions.RiseIn(this, place); // back from where it sinks
        CloseTransition = PanelTransitions.SinkOut(this, place);
    }

    /// <summary>Nothing lets the player wait.</summary>
    public void Show(UiNode? card)
    {
        place.Children.Clear();
        appearing?.Kill();
        waiting.Alpha = 0;
        if (card is null)
        {
            appearing = waiting.FadeTo(1, SwapSeconds).Delay(Patience).Unscaled();
            return;
        }
        card.Anchor = Anchor.Centre;
        card.Scale = new(0.9f);
        place.Add(card);
        card.ScaleTo(1, SwapSeconds).Ease(Ease.OutBack).Unscaled();
    }
}
