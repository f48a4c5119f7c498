using Dazidiro.Inventory;
using Dazidiro.Progression;
using Dazidiro.Remote;
using Dazidiro.Savegames;

namespace Dazidiro.Events;

/// <summary>
/// A wrong clock may end an event too early, or let one begin too early. Once it is right, each begins anew: with the statue
/// that was bought for it, and without the prizes that are paid.
/// </summary>
public sealed class EventRestarts(
    EventDazidiroCollectionSavegame savegame, IRemoteEventPersistenceCollection<EventDazidiroPersistence, EventDazidiroAppearance> events,
    IMilestoneCollectionPersistence milestones, IGameItemCollectionModel gameItems)
{
    /// <summary>Of an event that is yet to begin; -1 for none.</summary>
    public int GetLastPaidMilestone(string eventId) => Find(eventId).PaidMilestoneId;

    /// <summary>Before the yard is cleared away.</summary>
    public void NoteBeforeCleanup(string eventId, StageId stageId) => savegame.LeftYards[eventId] = new()
    {
        PaidMilestoneId = milestones.GetOrAdd(stageId).HighestClaimedMilestoneId.Value,
        HasStatue = gameItems[GameItemType.EventStatue, (int)stageId].HasAny.Value,
    };

    /// <summary>After the yard has been cleared for this event.</summary>
    public void BringBack(string eventId, StageId stageId)
    {
        var left = Find(eventId);
        milestones.GetOrAdd(stageId).HighestClaimedMilestoneId.Value = left.PaidMilestoneId;
        if (left.HasStatue) gameItems[GameItemType.EventStatue, (int)stageId].AddAmount(1);
    }

    /// <summary>Whatever was begun in this yard loses it to another event.</summary>
    public void TakeYard(StageId stageId)
    {
        foreach (var begun in events.AllCurrentAndFutureEvents.Values)
        {
            if (begun.StageId != stageId || !begun.HasParticipatedInEvent.Value || begun.IsEventFullyDone.Value) continue;
            NoteBeforeCleanup(begun.MetaPersistence.Id, stageId);
            begun.BeginAnew();
        }
    }

    LeftEventYardSavegame Find(string eventId) => savegame.LeftYards.GetValueOrDefault(eventId) ?? new();
}
