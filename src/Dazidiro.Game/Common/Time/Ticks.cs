namespace Dazidiro.Common;

/// <summary>Times as counts of 100 nanoseconds, which may be added without a thought for how long they are.</summary>
public static class Ticks
{
    public static long FromMilliseconds(long milliseconds) => checked(milliseconds * TimeSpan.TicksPerMillisecond);

    /// <exception cref="OverflowException">It is longer than 24 days.</exception>
    public static int ToMilliseconds(long ticks) => checked((int)(ticks / TimeSpan.TicksPerMillisecond));

    public static long FromTimeSpan(TimeSpan value) => value.Ticks;
    public static TimeSpan ToTimeSpan(long ticks) => new(ticks);

    /// <summary>Endless stays endless, and nothing else gets there: what is too much stops one before it.</summary>
    public static long Add(long first, long second)
    {
        if (first is long.MinValue or long.MaxValue) return first;
        if (second is long.MinValue or long.MaxValue) return second;
        var sum = (Int128)first + second;
        return sum < long.MinValue ? long.MinValue + 1 : sum > long.MaxValue ? long.MaxValue - 1 : (long)sum;
    }
}
