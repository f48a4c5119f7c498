using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>How buttons go down and come up again, in seconds.</summary>
public sealed record ButtonAnimationConfig
{
    public static readonly ButtonAnimationConfig Default = new();

    public float PointerDownDuration { get; init; } = 0.06f;
    public Ease PointerDownEase { get; init; } = Ease.OutQuad;
    public float PointerUpDuration { get; init; } = 0.22f;
    public Ease PointerUpEase { get; init; } = Ease.OutBack;
}
