/*
 * Publishes a made-up event from editable values. AddEvent reads the appearance from its JSON
 * text, gives up if that fails, and otherwise hands the repository a change whose Added list holds
 * one CheatScheduledRemoteEvent. The three delays count from a single reading of the clock, and
 * each published event leaves a fresh id for the next.
 */
using System.ComponentModel;
using Dazidiro.Remote;
using Newtonsoft.Json;

namespace Dazidiro.Events;

/// <summary>Lets an event take place now, without the service.</summary>
[Category("Event Scheduling")]
public sealed class EventCheatContainer(IDebugEventRepository<EventDazidiroAppearance> events, ITimeService time, ILogger logger) : ICheatContainer
{
    [Sort(0)] public string EventId { get; set; } = NewId();
    [Sort(1)] public int AnnounceInSeconds { get; set; }
    [Sort(2)] public int StartInSeconds { get; set; } = 5;
    /// <summary>
    /// Counted from the call of AddEvent, not from the start: with 5 and 20 the event lasts 15
    /// seconds.
    /// </summary>
    [Sort(3)] public int EndInSeconds { get; set; } = 20;

    /// <summary>
    /// Begins as a complete example to edit; the stage is written as its number, because the DTO
    /// holds an int.
    /// </summary>
    [Sort(4)] public string AppearanceDtoJson { get; set; } = JsonConvert.SerializeObject(new EventDazidiroAppearanceDto(
        (int)StageId.Event_WildWest, EventDazidiroAnnouncementPanelView.KeyPicture, EventDazidiroBubbleView.UsualPicture, EventStageBalanceConfig: null));

    [Sort(5)]
    public void AddEvent()
    {
        // Read before the id is taken, so a faulty text does not use up EventId.
        if (ReadAppearance() is not { } appearance) return;
        var now = time.UtcNow;
        events.DEBUG_ForcePublishRemoteEventRepoChangedEvent(new()
        {
            Added =
            {
                new CheatScheduledRemoteEvent<EventDazidiroAppearance>
                {
                    ServerId = GetThenUpdateEventId(),
                    AnnouncedAt = now.AddSeconds(AnnounceInSeconds),
                    StartAt = now.AddSeconds(StartInSeconds),
                    EndAt = now.AddSeconds(EndInSeconds),
                    Appearance = new(appearance),
                },
            },
        });
    }

    EventDazidiroAppearanceDto? ReadAppearance()
    {
        try
        {
            // Empty text or a bare null gives null without an exception; throwing here sends it
            // through the same log message as broken syntax.
            return JsonConvert.DeserializeObject<EventDazidiroAppearanceDto>(AppearanceDtoJson) ?? throw new JsonException("Nothing is written there");
        }
        catch (JsonException e)
        {
            logger.Error($"The appearance of the event cannot be read: {e.Message}");
            return null;
        }
    }

    string GetThenUpdateEventId()
    {
        // The id on show is the one used, then replaced, so repeated calls publish separate events
        // instead of the same one again.
        var id = EventId;
        EventId = NewId();
        return id;
    }

    static string NewId() => $"{Guid.NewGuid()}";
}

/// <summary>An event that no service has sent.</summary>
public sealed record CheatScheduledRemoteEvent<TAppearance> : IRemoteEvent<TAppearance>
{
    public bool IsLocal { get; init; } = true;
    public required string ServerId { get; init; }
    public int Version { get; init; }
    public DateTime AnnouncedAt { get; init; }
    public DateTime StartAt { get; init; }
    public DateTime EndAt { get; init; }
    public required TAppearance Appearance { get; init; }
}
