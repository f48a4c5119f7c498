using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Moves a node from one marker to another, sideways and up by a curve each, so that it can fly in an arc.</summary>
public sealed class MoveAnchorPositionXYAnimationTween : AbstractAnimationTween<MoveAnchorPositionAnimationConfig>, ICustomAnimationTween
{
    public int Id => CustomAnimationTweenIds.MoveAnchorPositionXYAnimationId;
    public string DisplayName => "MoveAnchorPositionXY";

    public UiNode Target { get; set; } = null!;
    public UiNode StartPosition { get; set; } = null!;
    public UiNode EndPosition { get; set; } = null!;
    public AnimationCurve AnimationCurveX { get; set; } = new((0, 0), (1, 1));
    public AnimationCurve AnimationCurveY { get; set; } = new((0, 0), (1, 1));

    public override void ResetAnimation() => Target.Position = StartPosition.Position;

    protected override Tween Create()
    {
        Vector2 start = StartPosition.Position, way = EndPosition.Position - start;
        return Change.Run(0f, 1, Used.Duration, t => Target.Position = start + way * new Vector2(AnimationCurveX.Evaluate(t), AnimationCurveY.Evaluate(t)));
    }
}
