/*
 * Scales a node to EndScale with separate factors for X and Y. Only a reset sets StartScale;
 * Create hands ScaleTo just the end and the duration.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Scales a node by a factor for each direction.</summary>
public sealed class ScaleXYZAnimationTween : AbstractAnimationTween<ScaleXYZAnimationConfig>, ICustomAnimationTween
{
    public int Id => CustomAnimationTweenIds.ScaleXYZAnimationId;
    public string DisplayName => "ScaleXYZ";

    public UiNode Target { get; set; } = null!;

    public override void ResetAnimation() => Target.Scale = Used.StartScale;

    protected override Tween Create() => Target.ScaleTo(Used.EndScale, Used.Duration);
}

/// <summary>
/// The defaults go from zero to full size, so a step without values lets a node grow from nothing
/// once it has been reset.
/// </summary>
public sealed record ScaleXYZAnimationConfig : AbstractAnimationConfig
{
    public Vector2 StartScale { get; init; }
    public Vector2 EndScale { get; init; } = Vector2.One;
}
