/*
 * Runs the node's alpha between the two values of the config in use. A reset sets the alpha at
 * which the tween begins, so nothing jumps when it then plays.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Fades a node with everything in it.</summary>
public sealed class FadeCanvasGroupAnimationTween : AbstractAnimationTween<FadeAnimationConfig>
{
    public UiNode Target { get; set; } = null!;

    public override void ResetAnimation() => Target.Alpha = Used.StartAlpha;

    protected override Tween Create() => Change.Run(Used.StartAlpha, Used.EndAlpha, Used.Duration, alpha => Target.Alpha = alpha);
}
