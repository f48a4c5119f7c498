using Dazidiro.Engine.Tweens;

namespace Dazidiro.Common;

public static class DisposableTweenExtensions
{
    /// <summary>Disposing it stops the tween where it stands, unless told to jump to the end.</summary>
    public static ITweenDisposable ToDisposable(this Tween tween, bool completeTweenOnDispose = false) => new TweenDisposable(tween, completeTweenOnDispose);

    /// <summary>
    /// The end of the scope brings the tween to its end, too. Small effects of a node are better tied to it with
    /// <see cref="TweenExtensions.TieTo"/>.
    /// </summary>
    public static T AddTo<T>(this T tween, IDisposer disposer, bool completeTweenOnDispose = true) where T : Tween
    {
        disposer.Add(new TweenDisposable(tween, completeTweenOnDispose));
        return tween;
    }

    /// <summary>Plays the tween and waits for its end. If the scope ends before, the tween stops where it stands and the wait is over.</summary>
    public static async Task PlayAsync(this Tween tween, IDisposer? disposer = null)
    {
        disposer?.Add(tween.ToDisposable());
        tween.Play();
        await tween;
    }
}
