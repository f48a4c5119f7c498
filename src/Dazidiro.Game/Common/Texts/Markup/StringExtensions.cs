/*
 * Wraps text in the markup that labels understand, and offers small helpers to join, cut and check
 * strings. The markup methods return a new string with the opening and closing tag around the
 * text, so calls can be chained and nested. The text itself is not escaped, so markup inside it
 * stays active.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text.RegularExpressions;

namespace Dazidiro.Common;

/// <summary>Small text helpers, and the markup that labels understand.</summary>
public static class StringExtensions
{
    /// <summary>
    /// Adds the # itself, so it wants bare digits such as "FF7A00". Colorize expects the # to be
    /// there already.
    /// </summary>
    public static string GetColorTagOpen(string hexColor) => $"<color=#{hexColor}>";
    public static string GetColorTagClose() => "</color>";

    /// <param name="stringToColorize">May hold markup itself.</param>
    /// <param name="hexColor">With its own #, as in <see cref="InlineTextColor"/>.</param>
    public static string Colorize(this string stringToColorize, string hexColor) => $"<color={hexColor}>{stringToColorize}{GetColorTagClose()}";

    /// <summary>
    /// ToHexCode writes the alpha too: red at half alpha becomes "#FF000080".
    /// </summary>
    public static string Colorize(this string stringToColorize, Rgba color) => stringToColorize.Colorize(color.ToHexCode());

    public static string Italic(this string stringToSetItalic) => $"<i>{stringToSetItalic}</i>";
    public static string NonBreaking(this string nonBreakingString) => $"<nobr>{nonBreakingString}</nobr>";
    /// <summary>
    /// The invariant culture keeps the decimal point: 1.5 would be written "1,5" in some languages,
    /// which is no number to the markup.
    /// </summary>
    public static string Resize(this string resizedString, float size) => string.Create(CultureInfo.InvariantCulture, $"<size={size}>{resizedString}</size>");
    public static string ResizeProportional(this string resizedString, int percentage) => $"<size={percentage}%>{resizedString}</size>";
    public static string VerticalOffset(this string originalString, float verticalOffset) =>
        string.Create(CultureInfo.InvariantCulture, $"<voffset={verticalOffset}>{originalString}</voffset>");

    /// <summary>
    /// A null list gives an empty string, like an empty one.
    /// </summary>
    public static string Join(this IEnumerable<string>? list, string separator = ", ") => string.Join(separator, list ?? []);
    public static string Strip(this string value, [StringSyntax(StringSyntaxAttribute.Regex)] string pattern) => Regex.Replace(value, pattern, "");
    public static string StripWhitespace(this string value) => value.Strip(@"\s+");

    /// <summary>The first characters of a longer text.</summary>
    public static string TruncateFromStart(this string str, int length) => str.Length > length ? str[..length] : str;

    public static bool TryParseGuid(this string? input, out Guid guid) => Guid.TryParse(input, out guid);

    /// <summary>A page or a mail. No other address may be opened, as many come from outside.</summary>
    public static bool IsUrl([NotNullWhen(true)] this string? url) =>
        Uri.TryCreate(url, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https" or "mailto";

    /// <summary>
    /// Null and empty input come back unchanged, as there is no first character to read. The
    /// invariant rules keep the result the same in every language.
    /// </summary>
    [return: NotNullIfNotNull(nameof(input))]
    public static string? FirstCharToLower(this string? input) => string.IsNullOrEmpty(input) ? input : char.ToLowerInvariant(input[0]) + input[1..];

    [return: NotNullIfNotNull(nameof(input))]
    public static string? FirstCharToUpper(this string? input) => string.IsNullOrEmpty(input) ? input : char.ToUpperInvariant(input[0]) + input[1..];
}
