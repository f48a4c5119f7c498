namespace Dazidiro.Common;

public static class TextBufferNumberExtensions
{
    const double Largest = 1e27; // what a decimal number holds with a digit to spare

    public static TextBuffer WriteNumberDigits(this TextBuffer buffer, int number)
    {
        Span<char> digits = stackalloc char[11];
        number.TryFormat(digits, out var length);
        return buffer.Append(digits[..length]);
    }

    /// <summary>Cuts further decimals instead of rounding: nobody is shown more than they have.</summary>
    /// <param name="buffer">Gets the digits.</param>
    /// <param name="number">Any number.</param>
    /// <param name="decimalDigits">How many decimals there may be; zeros at the end are left out.</param>
    /// <param name="showDecimalZeroes">How many decimals there are at least.</param>
    public static TextBuffer WriteNumberDigits(this TextBuffer buffer, double number, int decimalDigits, int showDecimalZeroes)
    {
        // In decimal numbers 1.15 is 1.15, not 1.1499999.
        var rest = (decimal)Math.Clamp(double.IsNaN(number) ? 0 : number, -Largest, Largest);
        if (rest < 0) buffer.Append('-');
        rest = Math.Abs(rest);

        Span<char> digits = stackalloc char[32];
        decimal.Truncate(rest).TryFormat(digits, out var length);
        buffer.Append(digits[..length]);

        Span<char> decimals = stackalloc char[Math.Max(Math.Max(decimalDigits, showDecimalZeroes), 0)];
        decimals.Fill('0');
        var shown = Math.Max(showDecimalZeroes, 0);
        for (var i = 0; i < decimalDigits; i++)
        {
            rest = (rest - decimal.Truncate(rest)) * 10;
            decimals[i] = (char)('0' + (int)rest);
            if (rest >= 1) shown = Math.Max(shown, i + 1);
        }
        return shown == 0 ? buffer : buffer.Append(LocalizationService.Culture.NumberFormat.NumberDecimalSeparator).Append(decimals[..shown]);
    }
}
