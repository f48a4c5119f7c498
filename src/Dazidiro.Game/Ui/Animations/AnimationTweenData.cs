namespace Dazidiro.Ui;

/// <summary>A step of an animation and how it follows the one before.</summary>
public sealed record AnimationTweenData(IAnimationTween AnimationTween, AnimationCombinationType CombinationType = AnimationCombinationType.Append);

/// <summary>The steps of an animation, written down one after the other.</summary>
public sealed class AnimationTweenList : List<AnimationTweenData>
{
    public void Add(IAnimationTween tween) => Add(new AnimationTweenData(tween));
    public void Add(AnimationCombinationType combination, IAnimationTween tween) => Add(new AnimationTweenData(tween, combination));
}
