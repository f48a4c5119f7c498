using System.Globalization;
using Dazidiro.Engine.Storage;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Analytics;

/// <summary>One event of a story, each there once.</summary>
/// <param name="Number">Of the installation's events; null for the few that are sent without.</param>
/// <param name="IsSent">Else it still waits on the disk.</param>
public sealed record StoryEvent(string EventId, int? Number, DateTime Time, string Name, string Details, bool IsSent);

/// <summary>What happened in the game, in order, told by the events of one installation.</summary>
public sealed class EventStory
{
    const int LongestDetails = 110;

    EventStory(string installation, IEnumerable<StoryEvent> events)
    {
        Installation = installation;
        // What has no number belongs behind that which came before it.
        var place = 0;
        Events = [.. events.DistinctBy(one => one.EventId).Select(one => (Event: one, Place: place = one.Number ?? place))
            .OrderBy(one => one.Place).ThenBy(one => one.Event.Number is null).Select(one => one.Event)];
    }

    public string Installation { get; }
    public IReadOnlyList<StoryEvent> Events { get; }

    /// <summary>Numbers that were given and of which nothing arrived: first and last of each gap.</summary>
    public IEnumerable<(int From, int To)> Gaps
    {
        get
        {
            var next = Events.FirstOrDefault(one => one.Number is not null)?.Number ?? 0;
            foreach (var number in Events.Select(one => one.Number).OfType<int>())
            {
                if (number > next) yield return (next, number - 1);
                next = number + 1;
            }
        }
    }

    /// <summary>One for each installation that has sent events to the same place.</summary>
    public static IEnumerable<EventStory> Read(IEnumerable<JObject> sent, IEnumerable<JObject> waiting) =>
        sent.Select(dto => (dto, IsSent: true)).Concat(waiting.Select(dto => (dto, IsSent: false)))
            .GroupBy(one => (string?)one.dto[nameof(EventDto.DeviceId)] ?? "", one => Read(one.dto, one.IsSent))
            .Select(events => new EventStory(events.Key, events));

    /// <summary>What lies in a profile and was not sent yet.</summary>
    public static IEnumerable<JObject> ReadWaiting(ProfileFolder profile)
    {
        var folder = profile.File(ConfigFile.Read<DataPlatformConfig>().EventCacheRelativeDirectory);
        return Directory.Exists(folder)
            ? Directory.EnumerateFiles(folder, "*" + EventBatchCacheFile.Extension).SelectMany(EventBatchCacheFile.ReadLines)
                .Select(EventJson.Read).OfType<EventDto>().Select(ToJson)
            : [];
    }

    /// <summary>What a running game has noted and not sent yet.</summary>
    public static IEnumerable<EventStory> ReadWaiting(IEnumerable<EventDto> events) => Read([], events.Select(ToJson));

    public void Print(TextWriter output)
    {
        output.WriteLine($"Installation {Installation}");
        var gaps = Gaps.ToDictionary(gap => gap.To + 1, gap => gap);
        DateTime? last = null;
        foreach (var one in Events)
        {
            if (one.Number is { } number && gaps.TryGetValue(number, out var gap))
                output.WriteLine(gap.From == gap.To ? $"       {gap.From} is missing" : $"       {gap.From} to {gap.To} are missing");
            var since = last is { } before && one.Time > before ? "+" + Describe(one.Time - before) : "";
            output.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{one.Number,6}  {one.Time:yyyy-MM-dd HH:mm:ss}  {since,-8}  {one.Name,-22} {(one.IsSent ? "" : "(waits) ")}{one.Details}"));
            last = one.Time;
        }
        output.WriteLine($"{Events.Count} events, {Events.Count(one => !one.IsSent)} of them not sent yet, {gaps.Count} gaps");
    }

    static JObject ToJson(EventDto dto) => JObject.Parse(EventJson.Write(dto));

    static StoryEvent Read(JObject dto, bool isSent)
    {
        var time = TimeOf(dto, nameof(EventDto.CurrentClientTimeUtc));
        var name = (string?)dto[nameof(EventDto.EventName)] ?? "";
        var details = dto[nameof(EventDto.Payload)] is JContainer payload ? string.Join(", ", Leaves(payload, name)) : "";
        return new(
            (string?)dto[nameof(EventDto.EventId)] ?? "", (int?)dto[nameof(EventDto.SequenceNumber)],
            time > default(DateTime) ? time : TimeOf(dto, nameof(EventDto.SentEventTimeUtc)), name,
            details.Length > LongestDetails ? details[..LongestDetails] + "…" : details, isSent);
    }

    static DateTime TimeOf(JObject dto, string member) => DateTime.TryParse(
        (string?)dto[member], CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var time) ? time : default;

    /// <summary>What is called like the event itself needs no name.</summary>
    static IEnumerable<string> Leaves(JContainer payload, string eventName) => payload.DescendantsAndSelf().OfType<JProperty>()
        .Where(property => property.Value is JValue { Value: not null })
        .Select(property => (property.Name, Value: Write(((JValue)property.Value).Value)))
        .Select(leaf => leaf.Name == eventName ? leaf.Value : $"{leaf.Name} {leaf.Value}");

    static string Write(object? value) => value is DateTime time
        ? time.ToString("HH:mm:ss", CultureInfo.InvariantCulture) : string.Create(CultureInfo.InvariantCulture, $"{value:0.##}");

    static string Describe(TimeSpan time) => time switch
    {
        { TotalMinutes: < 2 } => $"{time.TotalSeconds:0} s",
        { TotalHours: < 2 } => $"{time.TotalMinutes:0} min",
        { TotalDays: < 2 } => $"{time.TotalHours:0} h",
        _ => $"{time.TotalDays:0} days",
    };
}
