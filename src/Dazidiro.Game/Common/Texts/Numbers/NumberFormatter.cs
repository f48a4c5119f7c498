namespace Dazidiro.Common;

/// <summary>Writes numbers that grow beyond everyday size. <see cref="Numbers"/> has the forms that the game shows.</summary>
public static class NumberFormatter
{
    public const int NumberMinDigits = 7;
    public const string NumberDecimalPlaceFormat = "0.##";

    public static double RoundSafe(double value, int digits) => Math.Round(value, digits, MidpointRounding.AwayFromZero);

    /// <summary>Keeps so many digits from the first one on: 11,760 becomes 11,800. What is not positive stays.</summary>
    public static double RoundToDigits(double value, int digits)
    {
        if (value <= 0 || !double.IsFinite(value)) return value;
        var unit = Math.Pow(10, Math.Floor(Math.Log10(value)) + 1 - digits);
        return unit < 1 ? RoundSafe(value, (int)Math.Min(15, -Math.Log10(unit) + 0.5)) : Math.Round(value / unit, MidpointRounding.AwayFromZero) * unit;
    }

    /// <param name="num">Only positive numbers are abbreviated.</param>
    /// <param name="format">Empty for the usual form.</param>
    /// <param name="digits">Numbers with more digits are abbreviated; 0 for the usual number of digits.</param>
    public static string MinifyValue(double num, string format = "", int digits = 0)
    {
        if (Math.Ceiling(Math.Log10(num)) > (digits == 0 ? NumberMinDigits : digits) && NumberSuffixes.Split(num) is (>= 0, _) and var (suffix, mantissa))
            return mantissa.ToString(format.Length == 0 ? NumberDecimalPlaceFormat : format, LocalizationService.Culture) + NumberSuffixes.Suffixes[suffix];
        return num.ToString(format.Length == 0 ? "N0" : format, LocalizationService.Culture);
    }

    public static string MinifyFormat(double number, bool round, int digits, string format = "") =>
        MinifyValue(round ? RoundSafe(number, digits) : number, format, digits);

    /// <summary>Rounds a part of one so that its percentage has this many decimals.</summary>
    public static double RoundPercentage(double value, int digits) => Math.Round(value * 100, digits) / 100;

    public static string MinifyPercentage(double number, int digits, string format) =>
        RoundPercentage(number, digits).ToString(format, LocalizationService.Culture);

    public static string MinifyScientific(double number, bool round = false, int digits = 0) =>
        (round ? RoundSafe(number, digits) : number).ToString("E1", LocalizationService.Culture);

    /// <summary>As on a clock, but the hours go on beyond a day.</summary>
    public static string ConvertTimeToHoursMinuteSeconds(TimeSpan time) => $"{(long)time.TotalHours:D2}:{time.Minutes:D2}:{time.Seconds:D2}";

    public static string ConvertTimeToHoursMinuteSeconds(long time) => ConvertTimeToHoursMinuteSeconds(TimeSpan.FromSeconds(time));
}
