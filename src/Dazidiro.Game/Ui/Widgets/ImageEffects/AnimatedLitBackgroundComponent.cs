using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>A background with a light in its middle, which is as wide as the screen. Both colours can change softly.</summary>
public sealed class AnimatedLitBackgroundComponent : Mask
{
    const float LightRadius = 525, Strength = 0.78f;

    readonly Box ground = new(Rgba.White) { Anchor = Anchor.Fill };
    readonly Box light = new(Rgba.Clear, LightRadius)
    {
        Anchor = Anchor.Centre, Size = new(2 * LightRadius), Position = new(0, -LightRadius / 2), TakesTouches = false, // shadows fall
    };

    Tween? tween;

    public AnimatedLitBackgroundComponent()
    {
        Anchor = Anchor.Fill;
        Children.Add([ground, light]);
    }

    public float Duration { get; init; } = 0.3f;

    public Rgba OuterColor => ground.Gradient.TopLeft;
    public Rgba InnerColor { get; private set; } = Rgba.White;

    /// <summary>From the colours that are seen now, also in the middle of another change.</summary>
    public void TweenToColors(Rgba outerColor, Rgba innerColor)
    {
        var (fromOuter, fromInner) = (OuterColor, InnerColor);
        tween?.Kill();
        tween = Change.Run(0f, 1f, Duration, t => SetColors(Rgba.Lerp(fromOuter, outerColor, t), Rgba.Lerp(fromInner, innerColor, t))).TieTo(this).Unscaled();
    }

    public void SetColors(Rgba outerColor, Rgba innerColor)
    {
        ground.Gradient = outerColor;
        InnerColor = innerColor;
        light.Shadow = new(LightRadius, innerColor.Fade(Strength));
    }

    // Bars above and below would cut off a round light, which a wide window shows whole.
    protected override void Arrange(Vector2 size)
    {
        light.Width = 2 * LightRadius + MathF.Max(0, size.X - UiTree.ReferenceSize.X);
        base.Arrange(size);
    }
}
