using System.ComponentModel;
using System.ComponentModel.DataAnnotations;
using System.Globalization;

namespace Dazidiro.Analytics;

/// <summary>What the game notes down about its player, before it is sent.</summary>
[Category("Analytics")]
public sealed class EventsCheatContainer(
    IEventCache cache, IEventQueue queue, IMetadataModel metadata, IEndpointFetcher endpoints, ClientAbTestingService tests, ISessionService sessions,
    IDebugSessionService debugSessions, ILogger logger) : ICheatContainer
{
    /// <summary>Nothing is sent without it.</summary>
    [Sort(0)] public string Missing => string.Join(", ", metadata.IncompleteProperties.Value.DefaultIfEmpty("Nothing"));

    /// <summary>Nor without a place to send it to. If there is none, this says why.</summary>
    [Sort(0)]
    public string Endpoint => endpoints.LastFault is { Length: > 0 } fault ? fault
        : endpoints.Endpoint.Value is { } found ? $"valid until {found.ValidUntilUtc:u}" : "none: the player allows no notes, or there is no network";

    /// <summary>Every event says them, too.</summary>
    [Sort(0)] public string TestGroups => string.Join(", ", tests.Groups.DefaultIfEmpty("none"));

    [Sort(1)] public void LogWaitingEvents() => Tell().Forget();
    [Sort(2)] public void SendNow() => queue.TryFlush();

    /// <summary>Which one of this savegame it is, from 0 on, to see reports of somebody who comes often.</summary>
    [Sort(3), Range(0, int.MaxValue)]
    public int SessionCount { get => sessions.CurrentSessionCount.Value; set => debugSessions.SetSessionCount(value); }

    async Task Tell()
    {
        using var text = new StringWriter(CultureInfo.InvariantCulture);
        foreach (var story in EventStory.ReadWaiting(await cache.GetEvents())) story.Print(text);
        logger.Log(LogLevel.Information, text.ToString() is { Length: > 0 } events ? events : "No event waits");
    }
}
