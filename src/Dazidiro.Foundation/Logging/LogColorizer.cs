/*
 * Colorize runs a text through the keyword patterns one after another and wraps each match in a
 * colour tag. DefaultLogger calls it for console output, and LogConsole then turns the tags into
 * terminal colours or removes them.
 */
using System.Text.RegularExpressions;

namespace Dazidiro.Foundation;

/// <summary>Marks keywords in log texts with colour tags.</summary>
public static class LogColorizer
{
    /// <summary>
    /// In characters; a text of exactly 1000 is still coloured.
    /// </summary>
    public const int K_maxColorizeLogLength = 1000;

    public static readonly Rgba
        ConsoleBlue = new(0, 0.74902f, 1),
        ConsoleMagenta = new(1, 0, 1),
        ConsoleGreen = new(0, 0.6f, 0),
        ConsoleOrange = new(0.9f, 0.4f, 0),
        ConsoleDarkOrange = new(0.5f, 0.4f, 0);

    /// <summary>
    /// Each pattern also sees the tags set by those before it, so a keyword such as color would
    /// break them.
    /// </summary>
    static readonly (Regex Pattern, string Color)[] KeywordColors =
    [
        (RegexForKeyword("true"), "#26ca07"),
        (RegexForKeyword("false"), "#ca1407"),
        (RegexForKeyword("DataPlatform"), "#e17a14"),
        (RegexForKeyword("Ads"), "#14e1e1"),
        (RegexForKeyword("IAP"), "#da25a4"),
        (RegexForKeyword("Savegame"), "#dbe203"),
        (RegexForKeyword("Time"), "#3fab5b"),
        (RegexForKeyword("Cloud"), "#2a89f8"),
        (RegexForKeyword("Friend"), "#e2c16f"),
        (RegexForKeyword("AttributionKit|PushKit|SupportChat"), "#841fe5"),
        (RegexForKeyword("Fatal"), "#fa2e39"),
    ];

    /// <summary>Long texts stay as they are, which bounds the work.</summary>
    public static string Colorize(string logMessage) => logMessage.Length > K_maxColorizeLogLength
        ? logMessage
        : KeywordColors.Aggregate(logMessage, (text, keyword) => keyword.Pattern.Replace(text, match => Colorize(match.Value, keyword.Color)));

    /// <summary>
    /// LogConsole only recognises # with six or eight hex digits; other colours would stay in the
    /// text as a raw tag.
    /// </summary>
    public static string Colorize(string stringToColorize, string hexColor) => $"<color={hexColor}>{stringToColorize}</color>";

    /// <summary>
    /// Time matches time as well, but not Timeout, as \b wants a word boundary.
    /// </summary>
    static Regex RegexForKeyword(string keyword) => new($@"\b{keyword}\b", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);
}
