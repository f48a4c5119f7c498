using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Stands in for a kind of step that nobody knows.</summary>
public sealed class DummyAnimationTween : IAnimationTween
{
    public Tween CreateAnimation() => new Sequence();
    public void ResetAnimation() { }
    public IAnimationTween Copy() => new DummyAnimationTween();
}
