using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>How the game's panels usually come and go.</summary>
public static class PanelTransitions
{
    const float Way = 260;

    /// <summary>The card rises from below while everything fades in.</summary>
    public static PanelTransitionComponent RiseIn(PanelView panel, UiNode card) =>
        new SlideContentPanelTransitionComponent(panel, card, new(0, Way), Vector2.Zero, Ease.OutBack) { CanvasGroup = panel, TweenDuration = 0.32f,
            SoundId = SoundEffectId.PanelOpen };

    public static PanelTransitionComponent SinkOut(PanelView panel, UiNode card) =>
        new SlideContentPanelTransitionComponent(panel, card, Vector2.Zero, new(0, Way), Ease.InCubic) { CanvasGroup = panel, StartAlpha = 1, EndAlpha = 0,
            TweenDuration = 0.18f, SoundId = SoundEffectId.PanelClose };

    public static PanelTransitionComponent FadeIn(PanelView panel) => new FadePanelTransitionComponent(panel) { SoundId = SoundEffectId.PanelOpen };

    public static PanelTransitionComponent FadeOut(PanelView panel) =>
        new FadePanelTransitionComponent(panel) { StartAlpha = 1, EndAlpha = 0, SoundId = SoundEffectId.PanelClose };
}
