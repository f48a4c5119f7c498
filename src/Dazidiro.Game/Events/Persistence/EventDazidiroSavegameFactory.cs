/*
 * Turns an event as the service tells it into a new savegame record. Id, version, times and
 * appearance are copied into its MetaSavegame, and the rest of the record keeps its initial
 * values.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Remote;
using Dazidiro.Savegames;

namespace Dazidiro.Events;

/// <summary>The record of an event that the service has just told about.</summary>
public sealed class EventDazidiroSavegameFactory : IFactory<IRemoteEvent<EventDazidiroAppearance>, EventDazidiroSavegame>
{
    /// <summary>
    /// The three times are copied without conversion into fields that end in Utc, so the remote
    /// event must give them in UTC.
    /// </summary>
    public EventDazidiroSavegame Create(IRemoteEvent<EventDazidiroAppearance> remoteEvent) => new()
    {
        MetaSavegame = new()
        {
            Id = remoteEvent.ServerId,
            Version = remoteEvent.Version,
            IsLocal = remoteEvent.IsLocal,
            AnnounceAtUtc = remoteEvent.AnnouncedAt,
            StartAtUtc = remoteEvent.StartAt,
            EndAtUtc = remoteEvent.EndAt,
            StageId = remoteEvent.Appearance.StageId,
            EventKeyArtUrl = remoteEvent.Appearance.EventKeyArtUrl,
            EventBubbleImageUrl = remoteEvent.Appearance.EventBubbleImageUrl,
            EventStageBalanceConfigId = remoteEvent.Appearance.EventStageBalanceConfigId,
        },
    };
}
