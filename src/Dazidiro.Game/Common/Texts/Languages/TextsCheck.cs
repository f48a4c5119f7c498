/*
 * Collects faults as lines of text instead of stopping at the first. FindFaults reads each table
 * afresh with TermTables.Read, because TermTables.Of would turn a damaged one into an empty one
 * and hide the reason.
 */
using System.Text.RegularExpressions;

namespace Dazidiro.Common;

/// <summary>Compares the tables with the English one: each has the same keys, and in each text the same placeholders and tags that we know.</summary>
public static partial class TextsCheck
{
    static readonly string[] Tags = [.. TagParser.GetAllTags(), ColorTagParser.ClosingTag];

    public static List<string> FindFaults()
    {
        var faults = new List<string>();
        foreach (var language in EnumHelper<Language>.Iterator)
        {
            // Inside the loop, so that a table that cannot be read becomes one fault and the other
            // languages are still checked.
            try
            {
                var english = TermTables.Of(Language.English);
                var table = TermTables.Read(language);
                faults.AddRange(english.Keys.Where(key => !table.ContainsKey(key)).Select(key => $"texts/{language}.csv: {key} is missing"));
                // Numbered placeholders are left out here; they are compared with the English text
                // below.
                faults.AddRange(table.SelectMany(entry => Fixed(entry.Value).Where(part => part[0] == '<').Except(Tags)
                    .Select(tag => $"texts/{language}.csv: {entry.Key} has {tag}, which nobody reads")));
                foreach (var (key, text) in table)
                    if (!english.TryGetValue(key, out var original)) faults.Add($"texts/{language}.csv: there is no text {key} in English");
                    else if (!Fixed(text).SequenceEqual(Fixed(original)))
                        faults.Add($"texts/{language}.csv: {key} needs {string.Join(' ', Fixed(original).DefaultIfEmpty("no placeholder"))}, as in English");
            }
            catch (Exception e)
            {
                faults.Add($"texts/{language}.csv: {e.Message}");
            }
        }
        return faults;
    }

    /// <summary>
    /// Distinct and sorted, so a translation may reorder or repeat them: "{1} {0} {1}" and "{0}
    /// {1}" count as equal, but {0} and {0:P0} do not.
    /// </summary>
    static IEnumerable<string> Fixed(string text) => Placeholder().Matches(text).Select(match => match.Value).Distinct().Order(StringComparer.Ordinal);

    [GeneratedRegex(@"\{\d[^}]*\}|<[^>]+>")]
    private static partial Regex Placeholder();
}
