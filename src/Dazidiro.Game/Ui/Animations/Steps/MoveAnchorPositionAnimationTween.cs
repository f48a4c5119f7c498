/*
 * Moves a node in a straight line between the positions of two markers, which are nodes themselves
 * and not part of the config.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Moves a node from where one marker is to where another is.</summary>
public sealed class MoveAnchorPositionAnimationTween : AbstractAnimationTween<MoveAnchorPositionAnimationConfig>
{
    public UiNode Target { get; set; } = null!;
    public UiNode StartPosition { get; set; } = null!;
    public UiNode EndPosition { get; set; } = null!;

    public override void ResetAnimation() => Target.Position = StartPosition.Position;

    protected override Tween Create()
    {
        // Both ends are read once, when the tween is made, so a marker that moves afterwards does
        // not change the way.
        Vector2 start = StartPosition.Position, end = EndPosition.Position;
        return Change.Run(0f, 1, Used.Duration, t => Target.Position = Vector2.Lerp(start, end, t));
    }
}

/// <summary>
/// Also used by the steps for size and for movement by curves, so a value added here reaches them
/// too.
/// </summary>
public sealed record MoveAnchorPositionAnimationConfig : AbstractAnimationConfig;
