/*
 * Punches a node's scale by the strength in the config. A reset sets the scale to one, whatever it
 * was before, so the step suits nodes that rest at full size.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

public sealed class PunchScaleAnimationTween : AbstractAnimationTween<PunchScaleAnimationConfig>
{
    public UiNode Target { get; set; } = null!;

    public override void ResetAnimation() => Target.Scale = Vector2.One;

    protected override Tween Create() => Target.PunchScale(Used.PunchScale, Used.Duration, Used.Vibrato, Used.Elasticity);
}

public sealed record PunchScaleAnimationConfig : AbstractAnimationConfig
{
    /// <summary>
    /// The base sets OutQuad before this body runs, so Linear holds unless an initializer gives
    /// another ease.
    /// </summary>
    public PunchScaleAnimationConfig() => Ease = Ease.Linear;

    public float PunchScale { get; init; } = 0.2f;
    public int Vibrato { get; init; } = 10;
    public float Elasticity { get; init; } = 1;
}
