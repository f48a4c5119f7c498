namespace Dazidiro.Common;

/// <summary>The forms in which the game shows its numbers: never more than three digits that count.</summary>
public static class Numbers
{
    const int Digits = 3;
    const int PercentageDigits = 2;

    /// <summary>Amounts: 950, 1.5M, 3.21ab.</summary>
    public static string Minified(double value) => NumberFormatter.MinifyValue(NumberFormatter.RoundToDigits(value, Digits), "", Digits);

    /// <summary>Values of stats: 9.99, 50.1, 501, 1.23K.</summary>
    public static string MinifiedStat(double value) => NumberFormatter.MinifyValue(NumberFormatter.RoundToDigits(value, Digits), "#,0.##", Digits);

    /// <summary>The percentage of a part of one, without its sign.</summary>
    public static string MinifiedPercentage(double value) =>
        NumberFormatter.MinifyPercentage(value.AsPercentage(), PercentageDigits, NumberFormatter.NumberDecimalPlaceFormat);

    public static string MinifiedIncomeBonusPercentage(double value) => Minified(value.AsPercentage()) + "%";
}
