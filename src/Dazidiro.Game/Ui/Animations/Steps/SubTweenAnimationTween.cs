/*
 * Hands creation and reset on to another animation, so that its whole tween takes this step's
 * place. Unlike SceneReferenceAnimationTween, it does not ask whether that animation is enabled.
 */
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Another animation as a step of this one.</summary>
public sealed class SubTweenAnimationTween : ICustomAnimationTween
{
    public int Id => CustomAnimationTweenIds.SubTweenAnimationId;
    public string DisplayName => "SubTween";

    public ITweenAnimationView Tween { get; set; } = null!;

    public Tween CreateAnimation() => Tween.CreateAnimation();
    public void ResetAnimation() => Tween.ResetAnimation();
    public IAnimationTween Copy() => new SubTweenAnimationTween { Tween = Tween };
}
