/*
 * Shows one kind of animation step in a square over its name and repeats it. The constructor makes
 * the step for the kind, GiveWork hands it one of the props (coin, word, sparks or hop), and an
 * animation view plays it with a pause behind it. The end of each run starts the next.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A kind of animation step at work again and again, over its name.</summary>
sealed class AnimationStepSample : Column
{
    const float Side = 210, Seconds = 0.7f;

    readonly Picture coin = new(PictureKeys.Currency(CurrencyType.Cash), 90) { Position = new(60, 50) };
    readonly Label word = new("They wave back.", UiStyle.Small) { Anchor = Anchor.Centre, Active = false };
    readonly Particles sparks = new(Confetti.Style with { Burst = 20, Rate = 0, Speed = (100, 400), Spread = 360, Gravity = default })
        { Anchor = Anchor.Centre };
    /// <summary>
    /// These two are not added to the box and only lend their positions to moves. The coin's own
    /// (60, 50) is the middle between them.
    /// </summary>
    readonly UiNode left = new() { Position = new(0, 100) }, right = new() { Position = new(120, 0) };
    /// <summary>
    /// An animation for those steps that work on another animation instead of a picture.
    /// </summary>
    readonly TweenAnimationView hop;

    public AnimationStepSample(AnimationType kind)
    {
        (Width, Spacing, Align) = (Side, 8, Align.Centre);
        hop = new() { TweenData = { new MoveAnchorPositionAnimationTween { Target = coin, StartPosition = left, EndPosition = right } } };
        var step = kind.GetAnimationTween();
        // Has to happen before the animation starts, as the step has no target until then.
        GiveWork(step);
        // The pause parts the runs. It also gives a step that takes no time a run of 0.7 s, so
        // that it does not restart at once.
        var animation = new TweenAnimationView { PlayOnStart = true, TweenData = { step, new IntervalAnimationTween { Duration = Seconds } } };
        animation.OnAnimationFinished.SubscribeBlind(animation.PlayAnimation);
        Children.Add([
            new Box(UiStyle.Track, UiStyle.RowRadius) { Size = new(Side), Children = { coin, word, sparks, hop, animation } },
            new Label(kind.GetAnimationTypeName(), UiStyle.Small),
        ]);
    }

    /// <summary>
    /// Each case sets what its step needs to be seen at work; what a case leaves out keeps the
    /// step's own default. Steps of different types share the props, which is possible because each
    /// sample has its own and plays one step only.
    /// </summary>
    void GiveWork(IAnimationTween step)
    {
        switch (step)
        {
            case IntervalAnimationTween interval: interval.Duration = Seconds; break;
            case SceneReferenceAnimationTween part: part.SceneReference = hop; break;
            case SubTweenAnimationTween part: part.Tween = hop; break;
            case ResetAnimationTween reset: reset.Animation = hop; break;
            case ToggleGameObjectAnimationTween toggle: toggle.Target = coin; break;
            case PlayParticleEffectAnimationTween effect: effect.Target = sparks; break;
            // The callback has to do something visible, so it starts the sparks.
            case InvokeCallbackAnimationTween call: call.AnimationEvent = () => sparks.Play(); break;
            case FadeGraphicAnimationTween fade: fade.Target = coin; break;
            case FadeCanvasGroupAnimationTween fade: fade.Target = coin; break;
            case RotateAnimationTween turn: (turn.Target, turn.Values) = (coin, new() { EndRotation = new(0, 0, 180) }); break;
            case PunchRotateAnimationTween punch: (punch.Target, punch.Values) = (coin, new() { PunchRotation = new(0, 0, 30), Duration = Seconds }); break;
            case ScaleAnimationTween scale: scale.Target = coin; break;
            case PunchScaleAnimationTween punch: punch.Target = coin; break;
            case ScaleXYZAnimationTween scale: scale.Target = coin; break;
            case MoveAnchorPositionAnimationTween move: (move.Target, move.StartPosition, move.EndPosition) = (coin, left, right); break;
            // The curve for Y reaches 2 at half time and comes back to 1, so the height overshoots
            // while X goes its usual way.
            case MoveAnchorPositionXYAnimationTween move:
                (move.Target, move.StartPosition, move.EndPosition, move.AnimationCurveY) = (coin, left, right, new((0, 0), (0.5f, 2), (1, 1)));
                break;
            case AnchoredSizeAnimationTween size: (size.Target, size.EndSize) = (coin, new(90)); break;
            // A typewriter needs text, so here the word, hidden otherwise, takes the coin's place.
            case TypewriterAnimationTween typewriter:
                (typewriter.TargetText, typewriter.Duration, word.Active, coin.Active) = (word, Seconds, true, false);
                break;
            case ImageColorTransitionAnimationTween color: (color.Target, color.Values) = (coin, new() { To = UiStyle.Bad }); break;
            // A kind without a case fails as soon as its sample is built, so a new kind of step
            // needs one above.
            default: throw new ArgumentOutOfRangeException(nameof(step), step, "No sample shows this kind of step");
        }
    }
}
