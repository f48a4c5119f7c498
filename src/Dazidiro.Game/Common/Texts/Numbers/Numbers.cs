namespace Dazidiro.Common;

/// <summary>The forms in which the game shows its numbers.</summary>
public static class Numbers
{
    const int StatDigits = 2;
    const int PercentageDigits = 2;

    /// <summary>Amounts: 950, 1.5M, 3.21ab.</summary>
    public static string Minified(double value) => NumberFormatter.MinifyValue(value, "", 3);

    /// <summary>Values of stats: 9.99, 501, 1.23K.</summary>
    public static string MinifiedStat(double value)
    {
        var digits = value is < 10 or > 1000 ? StatDigits : 0;
        return NumberFormatter.MinifyValue(NumberFormatter.RoundSafe(value, digits), "#,0.##", digits);
    }

    /// <summary>The percentage of a part of one, without its sign.</summary>
    public static string MinifiedPercentage(double value) =>
        NumberFormatter.MinifyPercentage(value.AsPercentage(), PercentageDigits, NumberFormatter.NumberDecimalPlaceFormat);

    public static string MinifiedIncomeBonusPercentage(double value) => Minified(value.AsPercentage()) + "%";
}
