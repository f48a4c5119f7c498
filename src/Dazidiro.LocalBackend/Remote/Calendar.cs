using System.Globalization;
using Newtonsoft.Json.Linq;

namespace Dazidiro.LocalBackend.Remote;

/// <summary>Something that comes again and again, each time as a new one.</summary>
/// <param name="First">When it starts for the first time, if there are several: within each round.</param>
/// <param name="EveryDays">How long a round takes.</param>
sealed record Calendar(IReadOnlyList<DateTime> First, double EveryDays, double LastsDays, double AnnouncedDaysBefore)
{
    // Whoever has taken part still has to collect what he won, even after a long holiday.
    const int KeptDays = 120, AheadDays = 30;

    /// <summary>What a client should know of at a given time, the oldest first: what ran lately, runs, or comes soon, and always the next one.</summary>
    public List<DateTime> StartsAround(DateTime now)
    {
        DateTime from = now.AddDays(-KeptDays - LastsDays), soon = now.AddDays(AheadDays);
        var starts = First.SelectMany(first => Rounds(first, from, soon)).Order().ToList();
        return starts.GetRange(0, starts.FindIndex(start => start > soon) + 1);
    }

    /// <summary>All from one time on, up to the first after another.</summary>
    IEnumerable<DateTime> Rounds(DateTime first, DateTime from, DateTime until)
    {
        var start = first.AddDays(Math.Max(0, Math.Ceiling((from - first).TotalDays / EveryDays)) * EveryDays);
        for (; start <= until; start = start.AddDays(EveryDays)) yield return start;
        yield return start;
    }

    /// <summary>Puts the dates where the content says "{announced}", "{start}" or "{end}".</summary>
    public JObject Date(JObject content, DateTime start)
    {
        var dated = (JObject)content.DeepClone();
        foreach (var text in dated.Descendants().OfType<JValue>().Where(value => value.Type == JTokenType.String).ToList())
        {
            text.Value = (string?)text switch
            {
                "{announced}" => Text(start.AddDays(-AnnouncedDaysBefore)),
                "{start}" => Text(start),
                "{end}" => Text(start.AddDays(LastsDays)),
                var other => other,
            };
        }
        return dated;
    }

    static string Text(DateTime time) => time.ToString("yyyy-MM-ddTHH:mm:ssZ", CultureInfo.InvariantCulture);
}
