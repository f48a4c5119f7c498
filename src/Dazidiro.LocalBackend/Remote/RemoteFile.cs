/*
 * Turns the text of a JSON list into checked items, in the order in which they are written. Parse
 * loads the whole list at once and hands each entry to Read, which gathers its members through
 * small readers. These throw a FormatException for what breaks a rule, and the loop in Parse
 * catches it, so a bad entry is reported with its line while the others still come through.
 */
using System.Globalization;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.LocalBackend.Remote;

/// <summary>
/// A file of content/remote: a list of items, each with "id", "version", "content" and, if not all clients may see it,
/// "clientVersionRange". What comes again and again has a "calendar", and "{start}" where a date belongs.
/// </summary>
public static class RemoteFile
{
    /// <param name="fault">Hears of each entry that is left out, with its line.</param>
    /// <exception cref="JsonException">The file is no list at all.</exception>
    public static List<RemoteItem> Parse(string json, Action<int, string> fault)
    {
        // Otherwise a text that looks like a date would become a date token, which ReadTime would
        // see in another form and Read would not take for a string.
        using var reader = new JsonTextReader(new StringReader(json)) { DateParseHandling = DateParseHandling.None };
        var items = new List<RemoteItem>();
        var ids = new HashSet<string>();
        foreach (var entry in JArray.Load(reader))
        {
            var line = ((IJsonLineInfo)entry).LineNumber;
            try
            {
                var item = Read(entry as JObject ?? throw new FormatException("An entry is an object"), line);
                // The first of several equal ids wins. An id is noted only once its entry has been
                // read, so a faulty entry does not block a later good one.
                if (ids.Add(item.Id)) items.Add(item);
                else fault(line, $"There is already a {item.Id}");
            }
            catch (FormatException e)
            {
                fault(line, e.Message);
            }
        }
        return items;
    }

    static RemoteItem Read(JObject entry, int line)
    {
        // A misspelt optional member must not pass unnoticed: with "calender" the item would be
        // offered at all times.
        foreach (var member in entry.Properties())
            if (member.Name is not ("id" or "clientVersionRange" or "version" or "content" or "calendar"))
                throw new FormatException($"Nobody knows the member {member.Name}");
        var id = Read<string>(entry, "id", JTokenType.String);
        if (string.IsNullOrWhiteSpace(id)) throw new FormatException("The id is empty");
        // Only a missing member gets the default; one written as null is a token of type Null,
        // which Read refuses.
        return new(id, entry["clientVersionRange"] is null ? "" : Read<string>(entry, "clientVersionRange", JTokenType.String),
            Version(entry, id), Read<JObject>(entry, "content", JTokenType.Object), line)
        {
            Calendar = entry["calendar"] is null ? null : ReadCalendar(Read<JObject>(entry, "calendar", JTokenType.Object)),
        };
    }

    /// <summary>
    /// Read as a long first, so that 2147483648 is refused instead of wrapping to a negative int.
    /// </summary>
    static int Version(JObject entry, string id) =>
        Read<long>(entry, "version", JTokenType.Integer) is > 0 and <= int.MaxValue and var version ? (int)version
            : throw new FormatException($"The version of {id} is a number from 1 on");

    static Calendar ReadCalendar(JObject calendar)
    {
        // An empty list goes to ReadTime as it is and fails there, so a calendar has at least one
        // first time.
        var first = calendar["first"] is JArray { Count: > 0 } several ? several.Select(ReadTime).ToArray() : [ReadTime(calendar["first"])];
        return new(first, Days(calendar, "everyDays", from: 0.01), Days(calendar, "lastsDays"), Days(calendar, "announcedDaysBefore"));
    }

    /// <summary>
    /// The format holds Z only as a letter; the two styles make the result UTC instead of local
    /// time.
    /// </summary>
    static DateTime ReadTime(JToken? time) =>
        DateTime.TryParseExact(time?.ToString(), "yyyy-MM-ddTHH:mm:ssZ", CultureInfo.InvariantCulture,
            DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var read)
            ? read : throw new FormatException($"first is a time such as 2026-01-02T16:00:00Z, or a list of them, not {time}");

    /// <summary>
    /// Both limits are allowed. A missing member, a text and NaN all fail the pattern or the
    /// comparisons.
    /// </summary>
    static double Days(JObject calendar, string name, double from = 0) =>
        calendar[name] is JValue { Type: JTokenType.Integer or JTokenType.Float } value && (double)value >= from && (double)value <= 1000
            ? (double)value : throw new FormatException(string.Create(CultureInfo.InvariantCulture, $"{name} is a number of days from {from} to 1000"));

    static T Read<T>(JObject entry, string name, JTokenType type) =>
        entry[name] is { } value && value.Type == type ? value.Value<T>()!
            : throw new FormatException($"{name} is missing or no {type.ToString().ToLowerInvariant()}");
}
