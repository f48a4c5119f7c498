/*
 * Turns a list of steps into one sequence, in list order: each step makes its tween, which joins
 * the previous one or is appended after everything before.
 */
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

public static class AnimationSequenceBuilder
{
    public static Sequence BuildSequence(IReadOnlyList<AnimationTweenData> tweenDataList)
    {
        var sequence = new Sequence();
        foreach (var step in tweenDataList)
        {
            var tween = step.AnimationTween.CreateAnimation();
            if (step.CombinationType == AnimationCombinationType.JoinPrevious) sequence.Join(tween);
            else sequence.Append(tween);
        }
        return sequence;
    }
}
