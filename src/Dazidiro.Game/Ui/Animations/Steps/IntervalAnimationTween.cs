/*
 * Holds up what comes next with a sequence that only waits; it touches no target, so a reset has
 * nothing to put back.
 */
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Nothing for a while.</summary>
public sealed class IntervalAnimationTween : IAnimationTween
{
    /// <summary>Seconds.</summary>
    public float Duration { get; set; }

    public Tween CreateAnimation() => new Sequence().Wait(Duration);
    public void ResetAnimation() { }
    public IAnimationTween Copy() => new IntervalAnimationTween { Duration = Duration };
}
