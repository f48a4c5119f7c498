namespace Dazidiro.Engine.Tweens;

/// <summary>How a tween is described, in the line that makes it.</summary>
public static class TweenExtensions
{
    /// <summary>Without it things gather no speed but come to rest gently (<see cref="Tweens.Ease.OutQuad"/>). A sequence has no ease of its own.</summary>
    public static T Ease<T>(this T tween, Ease ease) where T : Tween
    {
        if (tween is IEased eased) (eased.Ease, eased.Curve) = (ease, null);
        return tween;
    }

    public static T Ease<T>(this T tween, AnimationCurve curve) where T : Tween
    {
        if (tween is IEased eased) eased.Curve = curve;
        return tween;
    }

    public static T Delay<T>(this T tween, float seconds) where T : Tween
    {
        tween.Delay = seconds;
        return tween;
    }

    /// <param name="tween">What is repeated.</param>
    /// <param name="rounds">-1 for ever.</param>
    /// <param name="type">How one round follows the other.</param>
    public static T Loop<T>(this T tween, int rounds = -1, LoopType type = LoopType.Restart) where T : Tween
    {
        tween.Loops = rounds;
        tween.LoopType = type;
        return tween;
    }

    /// <summary>Runs on while the game's time stands still or runs faster.</summary>
    public static T Unscaled<T>(this T tween) where T : Tween
    {
        tween.IsUnscaled = true;
        return tween;
    }

    /// <summary>Not yet: it waits for <see cref="Tween.Play"/> or <see cref="Tween.Restart"/>.</summary>
    public static T Paused<T>(this T tween) where T : Tween
    {
        tween.Pause();
        return tween;
    }

    public static T TieTo<T>(this T tween, ITweenOwner owner, LinkBehaviour link = LinkBehaviour.KillOnDestroy) where T : Tween
    {
        (tween.Owner, tween.Link) = (owner, link);
        return tween;
    }

    /// <summary>Each time it reaches its end.</summary>
    public static T OnCompleted<T>(this T tween, Action action) where T : Tween
    {
        tween.Completed += action;
        return tween;
    }
}
