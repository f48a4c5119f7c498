/*
 * Resets another animation when the sequence reaches this step, not when the tween is made;
 * resetting the step itself leaves that animation alone.
 */
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Puts the targets of another animation back.</summary>
public sealed class ResetAnimationTween : IAnimationTween
{
    public ITweenAnimationView Animation { get; set; } = null!;

    public Tween CreateAnimation() => new Sequence().Call(Animation.ResetAnimation);
    public void ResetAnimation() { }
    public IAnimationTween Copy() => (IAnimationTween)MemberwiseClone();
}
