using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Backend;

/// <summary>Keeps every touch, and shows a cloud when it takes its time.</summary>
public sealed class CloudSaveOverlayView : Box
{
    const float AppearSeconds = 0.22f, Patience = 0.4f;

    public CloudSaveOverlayView() : base(Rgba.Clear)
    {
        Anchor = Anchor.Fill;
        var cloud = Add(new Picture(PictureKeys.Cloud, 260) { Anchor = Anchor.Centre, Alpha = 0 });
        cloud.FadeTo(1, AppearSeconds).Delay(Patience).Unscaled();
        cloud.MoveYTo(-24, 0.7f).Ease(Ease.InOutSine).Loop(-1, LoopType.Yoyo).Unscaled();
    }
}
