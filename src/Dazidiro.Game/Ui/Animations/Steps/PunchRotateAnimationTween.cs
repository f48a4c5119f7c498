/*
 * Punches a node's rotation by the strength in the config. A reset turns the node to zero, not to
 * the rotation it had before the punch.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

public sealed class PunchRotateAnimationTween : AbstractAnimationTween<PunchRotationAnimationConfig>
{
    public UiNode Target { get; set; } = null!;

    public override void ResetAnimation() => Target.Rotation = default;

    protected override Tween Create() => Target.PunchRotation(Used.PunchRotation, Used.Duration, Used.Vibrato, Used.Elasticity);
}

public sealed record PunchRotationAnimationConfig : AbstractAnimationConfig
{
    /// <summary>
    /// Replaces the base's OutQuad as the default only: an Ease given in an object initializer is
    /// set after the constructor and wins.
    /// </summary>
    public PunchRotationAnimationConfig() => Ease = Ease.Linear;

    /// <summary>Degrees.</summary>
    public Vector3 PunchRotation { get; init; }
    public int Vibrato { get; init; } = 10;
    public float Elasticity { get; init; } = 1;
}
