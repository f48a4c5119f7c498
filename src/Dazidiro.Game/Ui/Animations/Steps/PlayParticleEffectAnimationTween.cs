/*
 * Starts a particle effect when the sequence comes to this step, and does not wait for the effect
 * to end, since the step is a mere call.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

public sealed class PlayParticleEffectAnimationTween : IAnimationTween
{
    public Particles Target { get; set; } = null!;
    public bool WithChildren { get; init; }

    public Tween CreateAnimation() => new Sequence().Call(() => Target.Play(WithChildren));
    public void ResetAnimation() => Target.StopEmitting();
    public IAnimationTween Copy() => (IAnimationTween)MemberwiseClone();
}
