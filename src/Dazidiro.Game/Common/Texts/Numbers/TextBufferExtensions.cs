/*
 * Gives the callers short names for writing, so that a line of text can be put together as one
 * chain. Each method writes at the buffer's CurrentIndex and hands back the same buffer.
 */
namespace Dazidiro.Common;

/// <summary>Writes texts and numbers into a buffer, one after the other.</summary>
public static class TextBufferExtensions
{
    public static TextBuffer Term(this TextBuffer buffer, string localizationKey, params object?[] formatValues) =>
        buffer.Append(LocalizationService.Localize(localizationKey, formatValues));

    /// <summary>
    /// Surplus decimals are cut: 1.239 with 2 decimals gives 1.23. With showDecimalZeroes at 2, 2.5
    /// gives 2.50.
    /// </summary>
    public static TextBuffer Number(this TextBuffer buffer, double value, int decimalDigits, int showDecimalZeroes = 0) =>
        buffer.WriteNumberDigits(value, decimalDigits, showDecimalZeroes);

    public static TextBuffer Number(this TextBuffer buffer, int value) => buffer.WriteNumberDigits(value);
    public static TextBuffer String(this TextBuffer buffer, string subString) => buffer.Append(subString);
    public static TextBuffer Span(this TextBuffer buffer, ReadOnlySpan<char> characters) => buffer.Append(characters);
    public static TextBuffer Space(this TextBuffer buffer) => buffer.Append(' ');
    public static TextBuffer NewLine(this TextBuffer buffer) => buffer.Append('\n');
}
