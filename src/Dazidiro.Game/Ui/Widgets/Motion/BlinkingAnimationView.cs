using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Lets something fade to another tint and back, with a rest at either end.</summary>
public sealed class BlinkingAnimationView(Graphic fadeImage, Rgba targetColor) : UiBehaviour
{
    readonly Rgba initialColor = fadeImage.Tint;
    float time;

    /// <summary>Seconds of the way there, and of the way back.</summary>
    public float FadeDuration { get; init; } = 1;

    /// <summary>Seconds of each rest.</summary>
    public float HoldDuration { get; init; } = 1;

    protected override void OnUpdate()
    {
        var half = FadeDuration + HoldDuration;
        time = (time + Tree!.Clock.UnscaledDeltaTime) % (2 * half);
        var share = MathF.Min(time % half / FadeDuration, 1);
        fadeImage.Tint = Rgba.Lerp(initialColor, targetColor, time < half ? share : 1 - share);
    }
}
