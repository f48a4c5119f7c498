namespace Dazidiro.Engine.Tweens;

/// <summary>Moves one value from where it is at the first start to its end.</summary>
sealed class ValueTween<T>(Func<T> start, T end, float duration, Func<T, T, float, T> mix, Action<T> set) : Tween, IEased
{
    T from = default!;
    bool hasStarted;

    public override double Duration => duration;

    public Ease Ease { get; set; } = Ease.OutQuad;
    public AnimationCurve? Curve { get; set; }

    internal override void Seek(double to)
    {
        Position = to;
        if (to < Delay) return;
        if (!hasStarted)
        {
            from = start();
            hasStarted = true;
        }
        var rounds = to >= TotalDuration ? Loops : (to - Delay) / duration;
        var round = (int)Math.Floor(rounds);
        if (round == Loops) round--; // the end belongs to the last one
        var t = (float)Math.Clamp(rounds - round, 0, 1);
        if (LoopType == LoopType.Yoyo && round % 2 == 1) t = 1 - t;
        var way = Curve?.Evaluate(t) ?? Ease.At(t);
        if (LoopType == LoopType.Incremental) way += round;
        set(mix(from, end, way));
    }

    internal override void Rewind()
    {
        if (hasStarted) set(from);
        Position = 0;
    }
}

/// <summary>A tween whose way between start and end can be shaped.</summary>
interface IEased
{
    Ease Ease { set; }
    AnimationCurve? Curve { set; }
}
