/*
 * Scales a node evenly to EndScale. StartScale is applied only by a reset, as the tween is given
 * just the end and the duration.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

public sealed class ScaleAnimationTween : AbstractAnimationTween<ScaleAnimationConfig>
{
    public UiNode Target { get; set; } = null!;

    public override void ResetAnimation() => Target.Scale = new(Used.StartScale);

    protected override Tween Create() => Target.ScaleTo(Used.EndScale, Used.Duration);
}

public sealed record ScaleAnimationConfig : AbstractAnimationConfig
{
    public float StartScale { get; init; }
    public float EndScale { get; init; } = 1;
}
