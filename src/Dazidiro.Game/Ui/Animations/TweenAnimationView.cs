using System.Reactive;
using System.Reactive.Subjects;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>An animation that is described by its steps.</summary>
public interface ITweenAnimationView
{
    /// <summary>Each time a playing has reached its end.</summary>
    IObservable<Unit> OnAnimationFinished { get; }
    bool IsEnabled { get; }
    bool IsPlaying { get; }

    /// <summary>From the first step, also while it plays.</summary>
    void PlayAnimation();

    /// <summary>Runs to the end almost at once.</summary>
    void SkipAnimation();

    /// <summary>Leaves everything where it is. Nothing is finished.</summary>
    void StopAnimation();

    /// <summary>A new paused sequence, for others to use.</summary>
    Tween CreateAnimation();

    /// <summary>Puts all targets into the state in which the animation begins.</summary>
    void ResetAnimation();
}

public sealed class TweenAnimationView : UiBehaviour, ITweenAnimationView
{
    const float SkippingSpeed = 100;

    readonly Subject<Unit> onAnimationFinished = new();
    Tween? current;

    public AnimationTweenList TweenData { get; } = [];

    public bool PlayOnStart { get; init; }
    public bool IgnoreTimeScale { get; init; } = true;
    public LinkBehaviour LinkBehaviour { get; init; }

    /// <summary>Rounds of the whole; -1 for ever.</summary>
    public int Loops { get; init; } = 1;
    public LoopType LoopType { get; init; }

    public IObservable<Unit> OnAnimationFinished => onAnimationFinished;
    public bool IsEnabled => Enabled;
    public bool IsPlaying => current is { IsPlaying: true };

    public void PlayAnimation()
    {
        current?.Kill();
        var tween = CreateAnimation();
        tween.Completed += () =>
        {
            current = null;
            onAnimationFinished.OnNext(Unit.Default);
        };
        tween.Killed += () => current = null;
        current = tween;
        tween.Play();
    }

    public void SkipAnimation()
    {
        if (IsPlaying) current!.TimeScale = SkippingSpeed;
    }

    public void StopAnimation() => current?.Kill();

    public Tween CreateAnimation()
    {
        ResetAnimation();
        var sequence = AnimationSequenceBuilder.BuildSequence(TweenData).Loop(Loops, LoopType).TieTo(this, LinkBehaviour).Paused();
        sequence.IsUnscaled = IgnoreTimeScale;
        return sequence;
    }

    public void ResetAnimation()
    {
        // Backwards: a target that several steps touch ends up as the first one wants it.
        for (var i = TweenData.Count - 1; i >= 0; i--) TweenData[i].AnimationTween.ResetAnimation();
    }

    protected override void OnCreated()
    {
        if (PlayOnStart) PlayAnimation();
    }
}
