/*
 * Translates between typed text and stat ids for OrlicketDebugModel and StatsCheatContainer, with
 * the labels of StatLabels as vocabulary. ParseFilterString cuts a filter into sections and sends
 * each through a parser that knows "*" and throws FormatException for unknown words, which the
 * cheat container catches and logs. FormatHeader and FormatValue go the other way, for output.
 */
using System.Text.RegularExpressions;

namespace Dazidiro.Stats;

/// <summary>Stats in the words of people: what there is, filters typed as text, values in short.</summary>
public static partial class OrlicketEditorHelpers
{
    const string Anything = "*";

    public static IEnumerable<string> GetAllStatOwners() => StatLabels.AllOwners.Values;
    /// <summary>
    /// An owner type without labels of its own yields the single word "Any" instead of null, so
    /// callers can list the result unchecked.
    /// </summary>
    public static IEnumerable<string> GetAllStatNames(StatOwnerType owner) => StatLabels.NamesOf(owner)?.Values ?? (IEnumerable<string>)["Any"];
    public static IEnumerable<string> GetAllStatCategories(StatOwnerType owner) => StatLabels.CategoriesOf(owner)?.Values ?? (IEnumerable<string>)["Any"];

    /// <summary>Owner, id, stat and category, for a reference also its target and that one's id; "*" for any.</summary>
    public static StatId ParseFilterString(string filterString)
    {
        // Whitespace goes first, because labels are compared exactly: "(PickUpStation, *,
        // UpgradeCost, Current)" ends as four bare words.
        var sections = filterString.StripWhitespace().Trim('(', ')').Split(',');
        if (sections.Length is not (4 or 6)) throw new FormatException("Incorrect number of filter sections. Should be either 4 or 6");
        var owner = ParseStatOwnerType(sections[0]);
        // The owner is parsed before the rest, since it decides which names and categories are
        // valid.
        var statId = new StatId(owner, ParseInt(sections[1]), ParseStatName(owner, sections[2]), ParseStatCategory(owner, sections[3]));
        return sections.Length == 4 ? statId : new(statId, ParseStatOwnerType(sections[4]), ParseInt(sections[5]));
    }

    public static StatOwnerType ParseStatOwnerType(string section) => Parse(StatLabels.AllOwners, section, StatOwnerType.Any, "StatOwnerType");

    /// <summary>
    /// Text that is empty or too big for an int, such as 3000000000, fails like a word does.
    /// </summary>
    public static int ParseInt(string value) =>
        value == Anything ? StatId.AnyOwner
        : int.TryParse(value, out var id) ? id
        : throw new FormatException($"{value} is not a valid Owner Id, should be an integer number");

    public static StatName ParseStatName(StatOwnerType forOwnerType, string statNameType) =>
        Parse(StatLabels.NamesOf(forOwnerType), statNameType, StatName.Any, "StatName", forOwnerType);

    public static StatCategory ParseStatCategory(StatOwnerType forOwnerType, string statCategory) =>
        Parse(StatLabels.CategoriesOf(forOwnerType), statCategory, StatCategory.Any, "StatCategory", forOwnerType);

    /// <summary>"UpgradeCost" becomes "Upgrade Cost".</summary>
    public static string FormatHeader(string header) => InnerCapital().Replace(header, " $0");

    /// <summary>As it is, not rounded as for players. What two decimals cannot show has a form of its own.</summary>
    public static string FormatValue(double value) => value switch
    {
        > 0 and < 0.01 => NumberFormatter.MinifyScientific(value),
        < 10 => value.ToString("0.00"),
        _ => NumberFormatter.MinifyFormat(value, round: false, digits: 3),
    };

    static T Parse<T>(IReadOnlyDictionary<T, string>? labels, string text, T any, string kind, StatOwnerType? owner = null) where T : struct, Enum
    {
        // Tested before the labels, so "*" works even for an owner type that has none.
        if (text == Anything) return any;
        if (labels is null) throw new FormatException($"{owner} is not a valid StatOwnerType");
        // The dictionary leads from value to label, so the way back is a search; upper and lower
        // case must match.
        foreach (var (value, label) in labels)
            if (label == text) return value;
        throw new FormatException($"{text} is not a valid {kind}");
    }

    /// <summary>
    /// A capital with another capital somewhere before it. The first one never matches, so
    /// "CashPerSecond" becomes "Cash Per Second" without a space in front.
    /// </summary>
    [GeneratedRegex("(?<=[A-Z].*)[A-Z]")]
    private static partial Regex InnerCapital();
}
