using System.Numerics;

namespace Dazidiro.Engine.Tweens;

/// <summary>Makes tweens of plain values.</summary>
public static class Change
{
    /// <summary>From one number to another, whatever it is good for.</summary>
    public static Tween Run(float from, float to, float seconds, Action<float> set) => new ValueTween<float>(() => from, to, seconds, float.Lerp, set);

    public static Tween Run(int from, int to, float seconds, Action<int> set) => new ValueTween<int>(() => from, to, seconds, Mix, set);

    public static Tween Run(double from, double to, float seconds, Action<double> set) => new ValueTween<double>(() => from, to, seconds, Mix, set);

    public static Tween Run(Rgba from, Rgba to, float seconds, Action<Rgba> set) => new ValueTween<Rgba>(() => from, to, seconds, Rgba.Lerp, set);

    /// <summary>From the value that it has when the tween starts.</summary>
    public static Tween To(Func<float> get, Action<float> set, float to, float seconds) => new ValueTween<float>(get, to, seconds, float.Lerp, set);

    public static Tween To(Func<Vector2> get, Action<Vector2> set, Vector2 to, float seconds) => new ValueTween<Vector2>(get, to, seconds, Vector2.Lerp, set);

    public static Tween To(Func<Vector3> get, Action<Vector3> set, Vector3 to, float seconds) => new ValueTween<Vector3>(get, to, seconds, Vector3.Lerp, set);

    public static Tween To(Func<Rgba> get, Action<Rgba> set, Rgba to, float seconds) => new ValueTween<Rgba>(get, to, seconds, Rgba.Lerp, set);

    /// <summary>Swings to the one side and back like a struck spring, and ends where it began.</summary>
    /// <param name="get">Where it rests.</param>
    /// <param name="set">Receives each place on the way.</param>
    /// <param name="punch">Direction and strength of the first swing.</param>
    /// <param name="seconds">Until it is at rest again.</param>
    /// <param name="vibrato">Swings in a second, both sides counted.</param>
    /// <param name="elasticity">How far it swings back beyond its place: 0 not at all, 1 as far as forward.</param>
    public static Tween Punch(Func<Vector3> get, Action<Vector3> set, Vector3 punch, float seconds, int vibrato = 10, float elasticity = 1)
    {
        var swings = MathF.Max(2, MathF.Round(vibrato * seconds));
        return Swing(get, set, seconds, t =>
        {
            var swing = MathF.Sin(t * swings * MathF.PI) * (1 - t);
            return punch * (swing < 0 ? swing * elasticity : swing);
        });
    }

    static Tween Swing(Func<Vector3> get, Action<Vector3> set, float seconds, Func<float, Vector3> offset) =>
        new ValueTween<Vector3>(get, default, seconds, (rest, _, t) => t >= 1 ? rest : rest + offset(t), set).Ease(Tweens.Ease.Linear);

    static int Mix(int from, int to, float t) => (int)MathF.Round(float.Lerp(from, to, t));
    static double Mix(double from, double to, float t) => t >= 1 ? to : from + (to - from) * t;
}
