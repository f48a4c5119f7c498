namespace Dazidiro.Foundation;

public static class NumberExtensions
{
    const float AlmostEqualTolerance = 0.001f; // part of the larger number, so only 0 is almost 0

    public static bool AlmostEqual(this double x, double y) => x.IsWithinTolerance(y, AlmostEqualTolerance);

    public static bool AlmostEqual(this float x, float y) => x.IsWithinTolerance(y, AlmostEqualTolerance);

    public static bool IsWithinTolerance(this double a, double b, double tolerancePercentage) =>
        Math.Abs(a - b) <= Math.Max(Math.Abs(a), Math.Abs(b)) * tolerancePercentage;

    public static bool IsWithinTolerance(this float a, float b, float tolerancePercentage) =>
        MathF.Abs(a - b) <= MathF.Max(MathF.Abs(a), MathF.Abs(b)) * tolerancePercentage;

    /// <param name="tolerancePercentage">A whole factor: 0 asks for equal numbers, 1 allows 100 %.</param>
    public static bool IsWithinTolerance(this int a, int b, int tolerancePercentage) =>
        Math.Abs((long)a - b) <= Math.Max(Math.Abs((long)a), Math.Abs((long)b)) * tolerancePercentage;

    public static double AsPercentage(this double value) => value * 100;

    /// <summary>What a factor below 1 takes away: 0.8 gives 20.</summary>
    /// <param name="digits">Decimals to round to, halves away from zero; negative leaves the number as it is.</param>
    public static double AsNegativePercentage(this double value, int digits = -1) => Rounded((1 - value) * 100, digits);

    /// <summary>What a factor above 1 adds: 1.25 gives 25.</summary>
    /// <inheritdoc cref="AsNegativePercentage"/>
    public static double AsAdditivePercentage(this double value, int digits = -1) => Rounded((value - 1) * 100, digits);

    public static double AsFactor(this double value) => 1 / value;

    /// <summary>Unlike <see cref="Math.Clamp(int, int, int)"/> it takes crossed bounds: the lower one wins.</summary>
    public static int Clamp(this int value, int min, int max) => Math.Max(min, Math.Min(max, value));

    /// <inheritdoc cref="Clamp(int, int, int)"/>
    public static float Clamp(this float value, float min, float max) => Math.Max(min, Math.Min(max, value));

    /// <inheritdoc cref="Clamp(int, int, int)"/>
    public static double Clamp(this double value, double min, double max) => Math.Max(min, Math.Min(max, value));

    /// <summary>Whether one can have so much of something: a number, and not below 0.</summary>
    public static bool IsAmount(this double value) => value is >= 0 and <= double.MaxValue;

    /// <summary>The part above the next lower whole number: -0.25 gives 0.75.</summary>
    public static float Frac(this float value) => value - MathF.Floor(value);

    public static int Ceiling(this float value) => (int)MathF.Ceiling(value);

    /// <summary>Drops the fraction, towards zero: -1.5 gives -1.</summary>
    public static long FloorToLong(this double v) => (long)v;

    public static bool IsEven(this int val) => int.IsEvenInteger(val);

    public static bool IsOdd(this int val) => int.IsOddInteger(val);

    /// <summary>A random stride that visits every place of a ring of this length once before it repeats.</summary>
    public static int FindCoprimeStep(this int length)
    {
        if (length <= 2) return 1;
        while (true)
        {
            var step = RandomSource.Current.Next(1, length);
            if (GreatestCommonDivisor(step, length) == 1) return step;
        }
    }

    static int GreatestCommonDivisor(int a, int b) => b == 0 ? a : GreatestCommonDivisor(b, a % b);

    static double Rounded(double value, int digits) => digits < 0 ? value : Math.Round(value, digits, MidpointRounding.AwayFromZero);
}
