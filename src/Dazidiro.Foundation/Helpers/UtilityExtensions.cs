/*
 * Helpers for optional values, repeated creation and log text. The ToFormattedString overloads
 * build on one another: the shorter ones fill in Return.ItSelf as mapper, the dictionary ones turn
 * each entry into key, separator and value, and they all end in the one for sequences, which
 * handles null and adds the braces.
 */
namespace Dazidiro.Foundation;

public static class UtilityExtensions
{
    /// <summary>
    /// Unwraps the nullable before the call, so the action gets a plain T and does not run for
    /// null.
    /// </summary>
    public static void IfPresent<T>(this T? value, Action<T> action) where T : struct
    {
        if (value is { } present) action(present);
    }

    /// <summary>
    /// The mapper runs anew for each item instead of one result being repeated.
    /// </summary>
    public static List<T> TimesSelect<T>(this int amount, Func<T> mapper)
    {
        // List throws on a negative capacity, so an amount of -2 starts with 0.
        var results = new List<T>(Math.Max(amount, 0));
        amount.Times(_ => results.Add(mapper()));
        return results;
    }

    /// <summary>For logs: {a, b}, or null.</summary>
    public static string ToFormattedString<T>(this IEnumerable<T>? list, Func<T, string> mapper, string separator = ", ") =>
        list is null ? "null" : $"{{{string.Join(separator, list.Select(mapper))}}}";

    /// <summary>
    /// An empty list gives {}, so a log can tell it from a missing one.
    /// </summary>
    public static string ToFormattedString(this IEnumerable<string>? list, string separator = ", ") => list.ToFormattedString(Return.ItSelf, separator);

    /// <summary>For logs: {a=1, b=2}, or null.</summary>
    public static string ToFormattedString<TKey, TValue>(
        this IReadOnlyDictionary<TKey, TValue>? dictionary, Func<TKey, string> keyMapper, Func<TValue, string> valueMapper,
        string elementSeparator = ", ", string keyValueSeparator = "=") =>
        dictionary.ToFormattedString(entry => keyMapper(entry.Key) + keyValueSeparator + valueMapper(entry.Value), elementSeparator);

    public static string ToFormattedString<TValue>(
        this IReadOnlyDictionary<string, TValue>? dictionary, Func<TValue, string> valueMapper,
        string elementSeparator = ", ", string keyValueSeparator = "=") =>
        dictionary.ToFormattedString(Return.ItSelf, valueMapper, elementSeparator, keyValueSeparator);

    public static string ToFormattedString(
        this IReadOnlyDictionary<string, string>? dictionary, string elementSeparator = ", ", string keyValueSeparator = "=") =>
        dictionary.ToFormattedString(Return.ItSelf, Return.ItSelf, elementSeparator, keyValueSeparator);
}
