using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Tells whoever listens that the animation has come so far.</summary>
public sealed class InvokeCallbackAnimationTween : IAnimationTween
{
    public Action? AnimationEvent { get; set; }

    public Tween CreateAnimation() => new Sequence().Call(() => AnimationEvent?.Invoke());
    public void ResetAnimation() { }
    public IAnimationTween Copy() => (IAnimationTween)MemberwiseClone();
}
