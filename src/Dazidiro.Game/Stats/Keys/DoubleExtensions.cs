namespace Dazidiro.Stats;

/// <summary>When two stat values count as the same. Far finer than the tolerance of the general number helpers.</summary>
public static class DoubleExtensions
{
    const double MaximumPrecision = 1e-5;

    public static double Epsilon(double x, double y) => Math.Max(Math.Max(Math.Abs(x), Math.Abs(y)) * MaximumPrecision, MaximumPrecision);

    /// <summary>Not a number equals nothing, so writing one is always a change. Infinity equals itself.</summary>
    public static bool AlmostEqual(double x, double y) => x == y || Math.Abs(x - y) <= Epsilon(x, y);
}
