/*
 * Rounds numbers to a few significant digits and fills arrays with one repeated value.
 */
namespace Dazidiro.Balance.Tool;

static class Rounding
{
    /// <summary>Rounded to two digits: numbers that read well.</summary>
    public static double Nice(double x, int digits = 2)
    {
        if (x == 0) return 0;
        // 1234 gives a step of 100 and becomes 1200; 0.01234 becomes 0.012.
        var step = Math.Pow(10, Math.Floor(Math.Log10(Math.Abs(x))) - digits + 1);
        x = Math.Round(x / step) * step;
        return x >= 10 ? Math.Round(x) : Math.Round(x, 6);
    }

    public static T[] Repeat<T>(T value, int count = 10) => [.. Enumerable.Repeat(value, count)];
}
