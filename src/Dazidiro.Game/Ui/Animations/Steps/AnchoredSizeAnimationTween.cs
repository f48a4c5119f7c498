/*
 * Animates a node's size from StartSize to EndSize. The sizes lie on the step itself, so a shared
 * config gives only duration and easing.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

public sealed class AnchoredSizeAnimationTween : AbstractAnimationTween<MoveAnchorPositionAnimationConfig>, ICustomAnimationTween
{
    public int Id => CustomAnimationTweenIds.AnchoredSizeAnimationId;
    public string DisplayName => "AnchoredSize";

    public UiNode Target { get; set; } = null!;
    public Vector2 StartSize { get; set; }
    public Vector2 EndSize { get; set; }

    public override void ResetAnimation() => Target.Size = StartSize;

    /// <summary>
    /// Both sizes are read at every change, so setting one while the tween runs shows at the next
    /// change.
    /// </summary>
    protected override Tween Create() => Change.Run(0f, 1, Used.Duration, t => Target.Size = Vector2.Lerp(StartSize, EndSize, t));
}
