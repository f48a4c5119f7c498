/*
 * Turns a node to EndRotation from whatever rotation it has when the tween first changes it;
 * StartRotation counts only for a reset.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

public sealed class RotateAnimationTween : AbstractAnimationTween<RotateAnimationConfig>
{
    public UiNode Target { get; set; } = null!;

    public override void ResetAnimation() => Target.Rotation = Used.StartRotation;

    protected override Tween Create()
    {
        // Filled at the first change rather than here, so that earlier steps of the sequence can
        // turn the node before. It is then kept for as long as this tween lives.
        Vector3? start = null;
        return Change.Run(0f, 1, Used.Duration, t =>
        {
            start ??= Target.Rotation;
            Target.Rotation = start.Value + Way(start.Value) * t;
        });
    }

    Vector3 Way(Vector3 start)
    {
        var way = Used.EndRotation - start;
        return Used.RotateMode == RotateMode.Fast ? new(Shorter(way.X), Shorter(way.Y), Shorter(way.Z)) : way;
    }

    /// <summary>
    /// Brings the difference into the range from -180 to 180. From 350 to 10 the way is -340, which
    /// becomes 20, so the node turns on to 370 instead of going back.
    /// </summary>
    static float Shorter(float degrees) => MathF.IEEERemainder(degrees, 360);
}

public enum RotateMode
{
    /// <summary>The shorter way round.</summary>
    Fast,

    /// <summary>As many degrees as it says.</summary>
    FastBeyond360,
}

public sealed record RotateAnimationConfig : AbstractAnimationConfig
{
    /// <summary>Degrees.</summary>
    public Vector3 StartRotation { get; init; }
    public Vector3 EndRotation { get; init; }
    public RotateMode RotateMode { get; init; }
}
