/*
 * Turns a JSON tree into short lines of text, one for each object that has plain values of its
 * own. Describe walks down from the given node and builds dotted paths on the way, with a node's
 * plain values ahead of its nested objects. HoldsObjects decides whether a node is walked further
 * or written into a line, and ValueOf and ListOf do the writing. A list is judged by its first
 * element that is not null.
 */
using System.Globalization;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Common;

/// <summary>
/// A JSON document for people: a line for each object with its path and its values. What is null is left out, long texts are
/// cut, and numbers that follow each other are written as 0–319.
/// </summary>
public static class JsonOutline
{
    const int LongestText = 80;

    /// <param name="node">With all that lies in it.</param>
    /// <param name="path">Leads to it from the root of its document.</param>
    public static IEnumerable<string> Describe(JsonMigrationObject node, string path = "")
    {
        // Not just for a plain root: a list that starts with an object may go on with something
        // else. The 5 in [{"a":1}, 5] gets a line of its own under the path 1.
        if (!HoldsObjects(node)) return [$"{path}: {(node.Kind == JTokenType.Array ? ListOf(node) : node)}"];
        // Null elements are skipped but still counted, so paths keep the real indexes: if the
        // first element of list a is null, the second is a.1.
        if (node.Kind == JTokenType.Array)
            return Enumerable.Range(0, node.Count).Where(index => !node.IsNull(index))
                .SelectMany(index => Describe(node.Get<JsonMigrationObject>(index)!, Below($"{index}")));

        // A lookup gives an empty sequence for a missing key, so an object with nothing but plain
        // values, or nothing but nested objects, needs no case of its own.
        var names = node.Properties.Where(name => !node.IsNull(name)).ToLookup(name => HoldsObjects(node[name]));
        var values = names[false].Select(name => $"{name} {ValueOf(node, name)}").Join();
        // Without plain values there is no line here, and the path shows up in the lines of the
        // children.
        IEnumerable<string> own = values.Length == 0 ? [] : [path.Length > 0 ? $"{path}: {values}" : values];
        return own.Concat(names[true].SelectMany(name => Describe(node[name], Below(name))));

        string Below(string step) => path.Length > 0 ? $"{path}.{step}" : step;
    }

    static bool HoldsObjects(JsonMigrationObject node) =>
        (node.Kind == JTokenType.Array ? KindOfElements(node) : node.Kind) == JTokenType.Object;

    static string ValueOf(JsonMigrationObject node, string name) => node[name].Kind switch
    {
        JTokenType.Array => ListOf(node[name]),
        JTokenType.String => Cut(node.GetString(name)),
        JTokenType.Date => $"{node.Get<DateTime>(name):yyyy-MM-dd HH:mm:ss}",
        _ => Convert.ToString(node.Get<object>(name), CultureInfo.InvariantCulture)!,
    };

    static string ListOf(JsonMigrationObject list) => KindOfElements(list) switch
    {
        JTokenType.Integer or JTokenType.Float => Ranges(list.ToNumbers()),
        JTokenType.String => list.ToStrings().Select(Cut).Join(),
        JTokenType.Boolean => list.ToBooleans().Select(PrimitiveExtensions.ToLowerCaseString).Join(),
        JTokenType.Array => list.ToArrays().Cast<JsonMigrationObject>().Select(inner => $"({ListOf(inner)})").Join(),
        null => "none",
        _ => Cut($"{list}"),
    };

    /// <summary>Nothing for a list in which nothing stands.</summary>
    static JTokenType? KindOfElements(JsonMigrationObject list) => Enumerable.Range(0, list.Count).Where(index => !list.IsNull(index))
        .Select(index => (JTokenType?)list.Get<JsonMigrationObject>(index)!.Kind).FirstOrDefault();

    static string Cut(string text)
    {
        // The length is taken after line breaks have become spaces. A text of exactly 80
        // characters stays whole; a longer one is followed by its full length in brackets.
        var line = text.ReplaceLineEndings(" ");
        return line.Length > LongestText ? $"\"{line.TruncateFromStart(LongestText)}…\" ({line.Length})" : $"\"{line}\"";
    }

    static string Ranges(IEnumerable<double> numbers)
    {
        // Holds the first and last number of each run. 0, 1, 2, 5 becomes 0–2 and 5, while a
        // repeated or falling number starts a new run, so 3, 3, 2 stays three entries.
        var runs = new List<(double From, double To)>();
        foreach (var number in numbers)
        {
            if (runs.Count > 0 && number == runs[^1].To + 1) runs[^1] = (runs[^1].From, number);
            else runs.Add((number, number));
        }
        // Without the cast both branches would be plain strings, already formatted in the current
        // culture, and Invariant takes a FormattableString.
        return runs.Select(run => FormattableString.Invariant(run.From == run.To ? $"{run.From}" : (FormattableString)$"{run.From}–{run.To}")).Join();
    }
}
