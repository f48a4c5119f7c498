/*
 * Makes the HUD button open the panel and lets the flag for unclaimed rewards decide its colour
 * and wobble.
 */
using Dazidiro.Engine.Tweens;
using Dazidiro.Progression;

namespace Dazidiro.Ui;

/// <summary>The button beside the milestone's bar: it opens <typeparamref name="TPanel"/>, and turns green and wobbles while a reward waits.</summary>
public sealed class MilestoneRewardHudButtonController<TPanel>(IOpenPanelService openPanelService, IMilestoneModel milestoneModel, IDisposer disposer)
    : ISimpleButtonController
    where TPanel : IPanelView
{
    const float WobbleAngle = 10, WobbleSeconds = 0.5f;

    public void SetView(SimpleButtonView view)
    {
        // Both subscriptions hang on the disposer and not on the view, so SetView is meant to be
        // called once for each view.
        view.Button.OnClickAsObservable().Subscribe(openPanelService.OpenPanel<TPanel>).AddTo(disposer);
        var wobble = view.Add(new TweenAnimationView { Loops = -1, TweenData = { TurnTo(-WobbleAngle), TurnTo(WobbleAngle) } });
        milestoneModel.HasUnclaimedRewards.Subscribe(isWaiting =>
        {
            view.Button.Face.ButtonStyle = isWaiting ? ButtonStyle.Green : ButtonStyle.Blue;
            wobble.StopAnimation();
            // Stop and reset come first for either value: a claimed reward must not leave the
            // button tilted, and a new wobble has to begin from rest.
            wobble.ResetAnimation();
            if (isWaiting) wobble.PlayAnimation();
        }).AddTo(disposer);

        RotateAnimationTween TurnTo(float angle) =>
            new() { Target = view, Values = new() { EndRotation = new(0, 0, angle), Duration = WobbleSeconds, Ease = Ease.OutElastic } };
    }
}
