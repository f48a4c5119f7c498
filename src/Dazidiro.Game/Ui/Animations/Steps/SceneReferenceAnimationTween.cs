using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Plays another animation, as a part of this one or beside it.</summary>
public sealed class SceneReferenceAnimationTween : IAnimationTween
{
    public ITweenAnimationView SceneReference { get; set; } = null!;

    /// <summary>What comes next waits for its end.</summary>
    public bool IsBlocking { get; init; } = true;

    public Tween CreateAnimation()
    {
        if (!SceneReference.IsEnabled) return new Sequence();
        return IsBlocking ? SceneReference.CreateAnimation() : new Sequence().Call(SceneReference.PlayAnimation);
    }

    public void ResetAnimation()
    {
        if (SceneReference.IsEnabled) SceneReference.ResetAnimation();
    }

    public IAnimationTween Copy() => (IAnimationTween)MemberwiseClone();
}
