using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>A transition that moves or fades something. It keeps its pace while the game's time stands still, and ends with the panel.</summary>
public abstract class TweenPanelTransitionComponent(UiNode owner) : PanelTransitionComponent
{
    Tween? tween;
    Action? callback;

    public SoundEffectId SoundId { get; init; }

    /// <summary>Seconds.</summary>
    public float TweenDuration { get; init; } = 0.25f;

    protected UiNode Owner { get; } = owner;

    public sealed override void PlayTransition(Action? callBack)
    {
        callback = callBack;
        if (tween is { IsPlaying: true }) return;
        SetStart();
        tween = Create().Call(() => callback?.Invoke()).Unscaled().TieTo(Owner);
        SoundEffectService.Play(SoundId);
    }

    public sealed override void SkipTransition() => tween?.Kill();

    /// <summary>Puts everything where the transition begins, so that no frame shows it elsewhere.</summary>
    protected abstract void SetStart();

    protected abstract Sequence Create();
}
