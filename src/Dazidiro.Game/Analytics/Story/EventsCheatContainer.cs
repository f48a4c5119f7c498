using System.ComponentModel;
using System.Globalization;

namespace Dazidiro.Analytics;

/// <summary>What the game notes down about its player, before it is sent.</summary>
[Category("Analytics")]
public sealed class EventsCheatContainer(IEventCache cache, IEventQueue queue, IMetadataModel metadata, ILogger logger) : ICheatContainer
{
    /// <summary>Nothing is sent without it.</summary>
    [Sort(0)] public string Missing => string.Join(", ", metadata.IncompleteProperties.Value.DefaultIfEmpty("Nothing"));

    [Sort(1)] public void LogWaitingEvents() => Tell().Forget();
    [Sort(2)] public void SendNow() => queue.TryFlush();

    async Task Tell()
    {
        using var text = new StringWriter(CultureInfo.InvariantCulture);
        foreach (var story in EventStory.ReadWaiting(await cache.GetEvents())) story.Print(text);
        logger.Log(LogLevel.Information, text.ToString() is { Length: > 0 } events ? events : "No event waits");
    }
}
