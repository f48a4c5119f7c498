using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Fades what it belongs to from one gradient to the next.</summary>
public sealed class AnimatedGradient(Graphic targetImage) : UiBehaviour
{
    const float Near = 0.01f;

    readonly FourCornerColor[] slots = [targetImage.Gradient, targetImage.Gradient];
    int currentColorIndex; // the slot that the next colours go to
    float currentValue, targetValue;

    /// <summary>What is left of the way loses e^-rate in a second: the higher, the longer it takes.</summary>
    public float AnimationRate { get; init; } = 120;

    /// <summary>The first colours are there at once, later ones are faded to.</summary>
    public void SetColors(Rgba topColor, Rgba bottomColor)
    {
        slots[currentColorIndex] = FourCornerColor.Vertical(topColor, bottomColor);
        targetValue = currentColorIndex;
        currentColorIndex = 1 - currentColorIndex;
        Show();
    }

    protected override void OnUpdate()
    {
        if (MathF.Abs(targetValue - currentValue) < Near) return;
        currentValue += (targetValue - currentValue) * MathF.Min(MathF.Exp(-AnimationRate * Tree!.Clock.UnscaledDeltaTime), 1);
        Show();
    }

    void Show() => targetImage.Gradient = FourCornerColor.Lerp(slots[0], slots[1], currentValue);
}
