using Dazidiro.Engine.Tweens;
using Dazidiro.Progression;

namespace Dazidiro.Ui;

/// <summary>The button beside the milestone's bar: it opens <typeparamref name="TPanel"/>, and turns green and wobbles while a reward waits.</summary>
public sealed class MilestoneRewardHudButtonController<TPanel>(IOpenPanelService openPanelService, IMilestoneModel milestoneModel, IDisposer disposer)
    : ISimpleButtonController
    where TPanel : IPanelView
{
    const float WobbleAngle = 10, WobbleSeconds = 0.5f;

    Tween? wobble;

    public void SetView(SimpleButtonView view)
    {
        view.Button.OnClickAsObservable().Subscribe(openPanelService.OpenPanel<TPanel>).AddTo(disposer);
        milestoneModel.HasUnclaimedRewards.Subscribe(isWaiting =>
        {
            view.Button.Face.ButtonStyle = isWaiting ? ButtonStyle.Green : ButtonStyle.Blue;
            wobble?.Kill();
            view.Rotation = default;
            wobble = isWaiting ? Wobble(view) : null;
        }).AddTo(disposer);
    }

    static Tween Wobble(SimpleButtonView view) => new Sequence()
        .Append(view.RotateTo(new(0, 0, -WobbleAngle), WobbleSeconds).Ease(Ease.OutElastic))
        .Append(view.RotateTo(new(0, 0, WobbleAngle), WobbleSeconds).Ease(Ease.OutElastic))
        .Unscaled().TieTo(view).Loop();
}
