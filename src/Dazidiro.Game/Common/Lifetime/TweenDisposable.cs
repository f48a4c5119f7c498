using System.Reactive.Disposables;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Common;

public interface ITweenDisposable : IDisposable
{
    bool TweenIsActive { get; }

    /// <summary>Ends with this run of the tween; at once if none is under way.</summary>
    void Add<T>(T disposable) where T : IDisposable;
}

/// <summary>Kills a tween when disposed, and ends what was added when the tween comes to its end, however that happens.</summary>
public sealed class TweenDisposable : ITweenDisposable, ICancelable
{
    readonly Tween? tween;
    readonly bool completeTweenOnDispose;
    readonly ICustomLifecycle run = CustomLifecycle.Create();

    public TweenDisposable(Tween? tween, bool completeTweenOnDispose)
    {
        this.tween = tween;
        this.completeTweenOnDispose = completeTweenOnDispose;
        if (tween is null) return;
        tween.Completed += run.Reset;
        tween.Killed += run.Reset;
    }

    public bool TweenIsActive => tween is { IsKilled: false } && (tween.IsPlaying || tween.Position < tween.TotalDuration);

    /// <summary>Also when it has come to its end by itself: a scope that lives long keeps none of those.</summary>
    public bool IsDisposed => !TweenIsActive;

    public void Add<T>(T disposable) where T : IDisposable
    {
        if (TweenIsActive) run.Add(disposable);
        else disposable.Dispose();
    }

    public void Dispose() => tween?.Kill(completeTweenOnDispose && TweenIsActive);
}
