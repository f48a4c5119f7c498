namespace Dazidiro.Engine.Tweens;

/// <summary>An ease drawn by hand: a smooth line through points of time and value.</summary>
public sealed class AnimationCurve
{
    readonly (float Time, float Value)[] keys;

    /// <param name="keys">In order of time.</param>
    public AnimationCurve(params (float Time, float Value)[] keys)
    {
        if (keys.Length == 0) throw new ArgumentException("A curve needs a point", nameof(keys));
        this.keys = keys;
    }

    /// <summary>Before the first and after the last point the line is level.</summary>
    public float Evaluate(float time)
    {
        if (time <= keys[0].Time) return keys[0].Value;
        if (time >= keys[^1].Time) return keys[^1].Value;
        var next = 1;
        while (keys[next].Time < time) next++;
        var (from, to) = (keys[next - 1], keys[next]);
        var length = to.Time - from.Time;
        var t = (time - from.Time) / length;
        float t2 = t * t, t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * from.Value + (3 * t2 - 2 * t3) * to.Value
            + ((t3 - 2 * t2 + t) * SlopeAt(next - 1) + (t3 - t2) * SlopeAt(next)) * length;
    }

    float SlopeAt(int key)
    {
        var (before, after) = (keys[Math.Max(key - 1, 0)], keys[Math.Min(key + 1, keys.Length - 1)]);
        return (after.Value - before.Value) / (after.Time - before.Time);
    }
}
