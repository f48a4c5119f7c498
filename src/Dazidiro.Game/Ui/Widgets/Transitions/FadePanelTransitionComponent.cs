/*
 * Fades the whole owner node from one alpha to another. The base class calls SetStart before it
 * plays what Create returns, and it also looks after the sound, the callback and skipping.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

public sealed class FadePanelTransitionComponent(UiNode canvasGroup) : TweenPanelTransitionComponent(canvasGroup)
{
    public float StartAlpha { get; init; }
    public float EndAlpha { get; init; } = 1;
    public Ease AlphaEase { get; init; } = Ease.OutQuad;

    protected override void SetStart() => Owner.Alpha = StartAlpha;

    protected override Sequence Create() => new Sequence().Append(Owner.FadeTo(EndAlpha, TweenDuration).Ease(AlphaEase));
}
