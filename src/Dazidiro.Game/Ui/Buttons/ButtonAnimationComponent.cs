using System.Numerics;
using System.Reactive.Linq;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Pushes a button's face down onto its foot and lets it up again. One that is locked only gives way a little.</summary>
public sealed class ButtonAnimationComponent : UiBehaviour
{
    const float WayWhileLocked = 0.35f; // of the whole one

    readonly Vector2 rest;
    bool buttonPressed;
    Tween? tween;

    public ButtonAnimationConfig Config { get; init; } = ButtonAnimationConfig.Default;
    public ReactiveButton ReactiveButton { get; init; } = null!;

    /// <summary>What moves, with everything on it, and how far.</summary>
    public UiNode Face
    {
        get;
        init => (field, rest) = (value, value.Position);
    } = null!;
    public float Depth { get; init; }

    /// <summary>Shows while the button is pressed.</summary>
    public UiNode? PressedOverlay { get; init; }

    protected override void OnCreated()
    {
        if (PressedOverlay is not null) PressedOverlay.Alpha = 0;
        ReactiveButton.OnPointerDownAsObservable().Subscribe(_ => Press(1)).AddTo(Lifetime);
        ReactiveButton.OnPointerDownNonInteractableAsObservable().Subscribe(_ => Press(WayWhileLocked)).AddTo(Lifetime);
        ReactiveButton.OnPointerUpAsObservable().Merge(ReactiveButton.OnPointerUpNonInteractableAsObservable()).Subscribe(_ => Release()).AddTo(Lifetime);
        ReactiveButton.IsInteractable.Subscribe(isInteractable =>
        {
            if (!isInteractable) Release();
        }).AddTo(Lifetime);
    }

    protected override void OnDisabled()
    {
        tween?.Kill();
        Face.Position = rest;
        if (PressedOverlay is not null) PressedOverlay.Alpha = 0;
        buttonPressed = false;
    }

    void Press(float way)
    {
        if (buttonPressed) return;
        buttonPressed = true;
        Play(Depth * way, Config.PointerDownDuration, Config.PointerDownEase, overlay: way);
    }

    void Release()
    {
        if (!buttonPressed) return;
        buttonPressed = false;
        Play(0, Config.PointerUpDuration, Config.PointerUpEase, overlay: 0);
    }

    // From wherever it is: a quick tap turns round half-way.
    void Play(float depth, float seconds, Ease ease, float overlay)
    {
        tween?.Kill();
        var sequence = new Sequence().Append(Face.MoveYTo(rest.Y + depth, seconds).Ease(ease));
        if (PressedOverlay is not null) sequence.Join(PressedOverlay.FadeTo(overlay, Config.PointerDownDuration));
        tween = sequence.Unscaled().TieTo(this);
    }
}
