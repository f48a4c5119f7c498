/*
 * Configures the ready-made transitions that panels use to open and close. Nothing moves or sounds
 * here: each method returns a component that waits for PlayTransition.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>How the game's panels usually come and go.</summary>
public static class PanelTransitions
{
    /// <summary>
    /// The way between the hidden place and the resting place; a positive Y lies below.
    /// </summary>
    static readonly Vector2 From = new(0, 260);

    /// <summary>The card rises from below to its place while everything fades in.</summary>
    public static PanelTransitionComponent RiseIn(PanelView panel, UiNode card) =>
        new SlideContentPanelTransitionComponent(panel, card, card.Position + From, card.Position, Ease.OutBack)
        {
            CanvasGroup = panel, TweenDuration = 0.32f, SoundId = SoundEffectId.PanelOpen,
        };

    /// <summary>
    /// Both ends are worked out from where the card stands at this call, not when the transition
    /// plays, so the card must already be in its resting place.
    /// </summary>
    public static PanelTransitionComponent SinkOut(PanelView panel, UiNode card) =>
        new SlideContentPanelTransitionComponent(panel, card, card.Position, card.Position + From, Ease.InCubic)
        {
            CanvasGroup = panel, StartAlpha = 1, EndAlpha = 0, TweenDuration = 0.18f, SoundId = SoundEffectId.PanelClose,
        };

    public static PanelTransitionComponent FadeIn(PanelView panel) => new FadePanelTransitionComponent(panel) { SoundId = SoundEffectId.PanelOpen };

    /// <summary>
    /// Both alphas are given because the component's defaults run from 0 to 1.
    /// </summary>
    public static PanelTransitionComponent FadeOut(PanelView panel) =>
        new FadePanelTransitionComponent(panel) { StartAlpha = 1, EndAlpha = 0, SoundId = SoundEffectId.PanelClose };
}
