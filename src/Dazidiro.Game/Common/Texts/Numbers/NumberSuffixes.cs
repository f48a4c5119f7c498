namespace Dazidiro.Common;

/// <summary>K, M, B, T, then aa to cz: a letter for each further thousand.</summary>
public static class NumberSuffixes
{
    public const int KTraditionalSuffixCount = 4;
    public const int KLettersInAlphabet = 26;
    public const int KSuffixDelimiter = 3;
    public const int KMaxNumber = 82;

    /// <summary>The entry k stands for 10^(3 × (k + 1)).</summary>
    public static readonly string[] Suffixes =
    [
        "K", "M", "B", "T",
        .. Enumerable.Range(0, KMaxNumber - KTraditionalSuffixCount)
            .Select(i => string.Concat((char)('a' + i / KLettersInAlphabet), (char)('a' + i % KLettersInAlphabet))),
    ];

    static readonly double[] Factors = [.. Enumerable.Range(1, KMaxNumber).Select(k => Math.Pow(10, KSuffixDelimiter * k))];

    /// <summary>The largest suffix that fits the number, or -1 below a thousand, and what remains of the number before it.</summary>
    public static (int Suffix, double Mantissa) Split(double number)
    {
        var suffix = -1;
        while (suffix + 1 < KMaxNumber && Math.Abs(number) >= Factors[suffix + 1]) suffix++;
        return (suffix, suffix < 0 ? number : number / Factors[suffix]);
    }
}
