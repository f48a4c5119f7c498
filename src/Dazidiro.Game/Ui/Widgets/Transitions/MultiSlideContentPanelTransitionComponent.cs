using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>One thing that slides: from where to where, and how many seconds after the others.</summary>
public sealed record MovementSettings(UiNode ContentContainer, System.Numerics.Vector2 StartPosition, System.Numerics.Vector2 EndPosition)
{
    public Ease MoveEase { get; init; } = Ease.OutCubic;
    public float Delay { get; init; }
}

/// <summary>Slides the parts of a panel, and fades it if wanted.</summary>
public class MultiSlideContentPanelTransitionComponent(UiNode panel, params IReadOnlyList<MovementSettings> containers) : TweenPanelTransitionComponent(panel)
{
    /// <summary>What fades; null for nothing.</summary>
    public UiNode? CanvasGroup { get; init; }
    public float StartAlpha { get; init; }
    public float EndAlpha { get; init; } = 1;
    public Ease AlphaEase { get; init; } = Ease.OutQuad;

    /// <summary>Seconds between the end of the movement and the call.</summary>
    public float TweenEndCallBackDelay { get; init; }

    protected override void SetStart()
    {
        foreach (var part in containers) part.ContentContainer.Position = part.StartPosition;
        if (CanvasGroup is not null) CanvasGroup.Alpha = StartAlpha;
    }

    protected override Sequence Create()
    {
        var sequence = new Sequence();
        foreach (var part in containers)
            sequence.Insert(0, part.ContentContainer.MoveTo(part.EndPosition, TweenDuration).Ease(part.MoveEase).Delay(part.Delay));
        if (CanvasGroup is not null) sequence.Insert(0, CanvasGroup.FadeTo(EndAlpha, TweenDuration).Ease(AlphaEase));
        return sequence.Wait(TweenEndCallBackDelay);
    }
}
