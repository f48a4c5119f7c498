/*
 * Appends a number to a text buffer, plain while it is short, else scaled down and with one of
 * NumberSuffixes. ExponentialSuffixed rounds first if asked, then MinifyValue counts the digits
 * and leaves the writing to WriteNumberDigits, which cuts surplus decimals.
 */
namespace Dazidiro.Common;

/// <summary>Large numbers for a buffer: always three digits before the suffix, 1.00K to 999K.</summary>
public static class ExponentialValueLocalizationExtensions
{
    public static TextBuffer ExponentialSuffixed(this TextBuffer buffer, double number, bool round, int thresholdDigitsCount, int showDecimalZeroes) =>
        buffer.MinifyValue(round ? number.RoundSafe(thresholdDigitsCount) : number, thresholdDigitsCount, showDecimalZeroes);

    public static double RoundSafe(this double value, int digits) => NumberFormatter.RoundSafe(value, digits);

    public static TextBuffer MinifyValue(this TextBuffer buffer, double num, int thresholdDigitsCount, int showDecimalZeroes)
    {
        var digits = (int)Math.Ceiling(Math.Log10(Math.Abs(num))); // one less for powers of ten: 1000 stays whole
        // Zero has no logarithm, so it is tested by itself, whatever digits holds.
        if (num == 0 || digits <= Math.Max(thresholdDigitsCount, NumberSuffixes.KSuffixDelimiter))
            return buffer.WriteNumberDigits(num, thresholdDigitsCount, showDecimalZeroes);

        const int group = NumberSuffixes.KSuffixDelimiter;
        var thousands = Math.Min((digits - 1) / group, NumberSuffixes.KMaxNumber);
        // 12345 has 5 digits and 1 thousand, which leaves 1 decimal: 12.3K. Beyond the last suffix
        // this would fall below 0.
        var decimals = Math.Max(group * thousands - digits + group, 0);
        return buffer.WriteNumberDigits(num / Math.Pow(10, group * thousands), decimals, Math.Max(decimals, showDecimalZeroes))
            .Append(NumberSuffixes.Suffixes[thousands - 1]);
    }
}
