using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>What every step over time has; the values to animate come with the classes below it.</summary>
public abstract record AbstractAnimationConfig
{
    /// <summary>Seconds.</summary>
    public float Duration { get; init; } = 0.3f;
    public Ease Ease { get; init; } = Ease.OutQuad;

    /// <summary>Used in place of the ease when there is one.</summary>
    public AnimationCurve? AnimationCurve { get; init; }
}

/// <summary>A step that animates a value over time.</summary>
public abstract class AbstractAnimationTween<TConfig> : IAnimationTween where TConfig : AbstractAnimationConfig, new()
{
    /// <summary>The step's own values.</summary>
    public TConfig Values { get; set; } = new();

    /// <summary>Values that several steps share; they count in place of its own.</summary>
    public TConfig? Config { get; set; }

    /// <summary>Rounds of the step alone.</summary>
    public int Loops { get; init; } = 1;
    public LoopType LoopType { get; init; }

    protected TConfig Used => Config ?? Values;

    public Tween CreateAnimation()
    {
        var tween = Create().Loop(Loops, LoopType);
        return Used.AnimationCurve is { } curve ? tween.Ease(curve) : tween.Ease(Used.Ease);
    }

    public abstract void ResetAnimation();

    public virtual IAnimationTween Copy() => (IAnimationTween)MemberwiseClone();

    protected abstract Tween Create();
}
