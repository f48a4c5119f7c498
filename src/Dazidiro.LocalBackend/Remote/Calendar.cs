using System.Globalization;
using Newtonsoft.Json.Linq;

namespace Dazidiro.LocalBackend.Remote;

/// <summary>An event that comes again and again, each time as a new one.</summary>
/// <param name="First">When it starts for the first time.</param>
sealed record Calendar(DateTime First, double EveryDays, double LastsDays, double AnnouncedDaysBefore)
{
    // Who has taken part still has to collect what he won, even after a long holiday.
    const int KeptDays = 90, AheadDays = 30;

    /// <summary>What a client should know of at a given time, the oldest first: what ran lately, runs, or comes soon, and always the next one.</summary>
    public IEnumerable<DateTime> StartsAround(DateTime now)
    {
        var from = Math.Max(0, (long)Math.Ceiling(((now - First).TotalDays - KeptDays - LastsDays) / EveryDays));
        for (var number = from; ; number++)
        {
            var start = First.AddDays(number * EveryDays);
            yield return start;
            if (start > now.AddDays(AheadDays)) yield break;
        }
    }

    public void Date(JObject content, DateTime start)
    {
        content["announcedAt"] = Text(start.AddDays(-AnnouncedDaysBefore));
        content["startAt"] = Text(start);
        content["endAt"] = Text(start.AddDays(LastsDays));
    }

    static string Text(DateTime time) => time.ToString("yyyy-MM-ddTHH:mm:ssZ", CultureInfo.InvariantCulture);
}
