namespace Dazidiro.Engine.Tweens;

public static class Easing
{
    const float Overshoot = 1.70158f; // "back" goes a tenth too far

    /// <param name="ease">The shape of the movement.</param>
    /// <param name="t">Share of the time, 0 to 1.</param>
    /// <returns>Share of the way; some eases leave 0 to 1 on their way.</returns>
    public static float At(this Ease ease, float t) => ease switch
    {
        Ease.Linear => t,
        Ease.InSine => Sine(t),
        Ease.OutSine => Out(Sine, t),
        Ease.InOutSine => InOut(Sine, t),
        Ease.InQuad => Quad(t),
        Ease.OutQuad => Out(Quad, t),
        Ease.InOutQuad => InOut(Quad, t),
        Ease.InCubic => Cubic(t),
        Ease.OutCubic => Out(Cubic, t),
        Ease.InOutCubic => InOut(Cubic, t),
        Ease.InExpo => Expo(t),
        Ease.OutExpo => Out(Expo, t),
        Ease.InOutExpo => InOut(Expo, t),
        Ease.InBack => Back(t),
        Ease.OutBack => Out(Back, t),
        Ease.InOutBack => InOut(Back, t),
        Ease.InElastic => Elastic(t),
        Ease.OutElastic => Out(Elastic, t),
        Ease.InOutElastic => InOut(Elastic, t),
        Ease.InBounce => Bounce(t),
        Ease.OutBounce => Out(Bounce, t),
        Ease.InOutBounce => InOut(Bounce, t),
        _ => throw new ArgumentOutOfRangeException(nameof(ease), ease, "No such ease"),
    };

    static float Out(Func<float, float> way, float t) => 1 - way(1 - t);
    static float InOut(Func<float, float> way, float t) => t < 0.5f ? way(2 * t) / 2 : 1 - way(2 - 2 * t) / 2;

    static float Sine(float t) => 1 - MathF.Cos(t * MathF.PI / 2);
    static float Quad(float t) => t * t;
    static float Cubic(float t) => t * t * t;
    static float Expo(float t) => t <= 0 ? 0 : t >= 1 ? 1 : MathF.Pow(2, 10 * t - 10);
    static float Back(float t) => t * t * ((Overshoot + 1) * t - Overshoot);
    static float Elastic(float t) => t is <= 0 or >= 1 ? t : -MathF.Pow(2, 10 * t - 10) * MathF.Sin((t * 10 - 10.75f) * 2 * MathF.PI / 3);

    static float Bounce(float t)
    {
        // Four arches, each a quarter as high as the next one; seen from the landing.
        var left = 1 - t;
        var (middle, floor) = left switch
        {
            < 1 / 2.75f => (0, 0),
            < 2 / 2.75f => (1.5f / 2.75f, 0.75f),
            < 2.5f / 2.75f => (2.25f / 2.75f, 0.9375f),
            _ => (2.625f / 2.75f, 0.984375f),
        };
        var away = left - middle;
        return 1 - (7.5625f * away * away + floor);
    }
}
