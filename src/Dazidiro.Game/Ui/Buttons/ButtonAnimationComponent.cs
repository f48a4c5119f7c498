/*
 * Listens to a ReactiveButton and moves Face between its resting place and Depth below it. Press
 * and Release are guarded by buttonPressed, and both go through Play, which replaces the running
 * tween. Disabling skips the tween and puts everything back at once.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Pushes a button's face down onto its foot and lets it up again.</summary>
public sealed class ButtonAnimationComponent : UiBehaviour
{
    readonly Vector2 rest;
    bool buttonPressed;
    Tween? tween;

    public ButtonAnimationConfig Config { get; init; } = ButtonAnimationConfig.Default;
    public ReactiveButton ReactiveButton { get; init; } = null!;

    /// <summary>What moves, with everything on it, and how far.</summary>
    public UiNode Face
    {
        get;
        // The place at this moment becomes the resting place, so Face has to be positioned before
        // it is assigned.
        init => (field, rest) = (value, value.Position);
    } = null!;
    public float Depth { get; init; }

    /// <summary>Shows while the button is pressed.</summary>
    public UiNode? PressedOverlay { get; init; }

    protected override void OnCreated()
    {
        if (PressedOverlay is not null) PressedOverlay.Alpha = 0;
        ReactiveButton.OnPointerDownAsObservable().Subscribe(_ => Press()).AddTo(Lifetime);
        ReactiveButton.OnPointerUpAsObservable().Subscribe(_ => Release()).AddTo(Lifetime);
        // A button that is switched off while held comes up without waiting for the pointer. If it
        // is unusable from the start, Release finds nothing pressed and does nothing.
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

    void Press()
    {
        if (buttonPressed) return;
        buttonPressed = true;
        Play(Depth, Config.PointerDownDuration, Config.PointerDownEase, overlay: 1);
    }

    void Release()
    {
        // Pointer up and loss of interactability can both arrive for one press; only the first
        // plays.
        if (!buttonPressed) return;
        buttonPressed = false;
        Play(0, Config.PointerUpDuration, Config.PointerUpEase, overlay: 0);
    }

    // From wherever it is: a quick tap turns round half-way.
    void Play(float depth, float seconds, Ease ease, float overlay)
    {
        tween?.Kill();
        // The target is counted from rest, not from the present place, so interrupted presses
        // cannot add up to a drift.
        var sequence = new Sequence().Append(Face.MoveYTo(rest.Y + depth, seconds).Ease(ease));
        // The overlay takes the short PointerDownDuration both ways, also when the face rises more
        // slowly.
        if (PressedOverlay is not null) sequence.Join(PressedOverlay.FadeTo(overlay, Config.PointerDownDuration));
        // Unscaled, so buttons move even while game time stands still.
        tween = sequence.Unscaled().TieTo(this);
    }
}
