using Dazidiro.Backend;
using Dazidiro.Inventory;
using Dazidiro.Progression;
using Dazidiro.Remote;
using Dazidiro.Savegames;

namespace Dazidiro.Events;

/// <summary>
/// A wrong clock may end an event too early, or let one begin too early. Once it is right, each begins anew: with the statue
/// that was bought for it and the tickets that were left, and without the prizes that are paid.
/// </summary>
public sealed class EventRestarts
{
    readonly Dictionary<string, LeftEventYardSavegame> leftYards;
    readonly IRemoteEventPersistenceCollection<EventDazidiroPersistence, EventDazidiroAppearance> events;
    readonly IMilestoneCollectionPersistence milestones;
    readonly IGameItemCollectionModel gameItems;
    readonly EventPayout payout;
    readonly CertainPast past;

    public EventRestarts(
        Savegame savegame, IRemoteEventPersistenceCollection<EventDazidiroPersistence, EventDazidiroAppearance> events,
        IMilestoneCollectionPersistence milestones, IGameItemCollectionModel gameItems, EventPayout payout, IServerTimeService time, CertainPast past)
    {
        leftYards = savegame.Data.EventDazidiroCollectionSavegame.LeftYards;
        (this.events, this.milestones, this.gameItems, this.payout, this.past) = (events, milestones, gameItems, payout, past);
        foreach (var (id, left) in leftYards.ToArray())
        {
            if (left.EndAtUtc == default) left.EndAtUtc = time.UtcNow.AddMonths(1); // older files do not say it, and no event is so far away
            if (past.Includes(left.EndAtUtc)) leftYards.Remove(id);
        }
    }

    /// <summary>Of an event that is yet to begin; -1 for none.</summary>
    public int GetLastPaidMilestone(string eventId) => Find(eventId).PaidMilestoneId;

    /// <summary>Before the yard is cleared away, and after all that was reached is paid.</summary>
    public void NoteBeforeCleanup(EventDazidiroPersistence left)
    {
        if (past.Includes(left.MetaPersistence.EndAtUtc)) return;
        leftYards[left.MetaPersistence.Id] = new()
        {
            PaidMilestoneId = milestones.GetOrAdd(left.StageId).HighestClaimedMilestoneId.Value,
            HasStatue = gameItems[GameItemType.EventStatue, (int)left.StageId].HasAny.Value,
            Tickets = gameItems[GameItemType.RngCurrency, (int)left.StageId].Amount.Value,
            EndAtUtc = left.MetaPersistence.EndAtUtc,
        };
    }

    /// <summary>After the yard has been cleared for this event.</summary>
    public void BringBack(string eventId, StageId stageId)
    {
        var left = Find(eventId);
        milestones.GetOrAdd(stageId).HighestClaimedMilestoneId.Value = left.PaidMilestoneId;
        if (left.HasStatue) gameItems[GameItemType.EventStatue, (int)stageId].AddAmount(1);
        if (left.Tickets > 0) gameItems[GameItemType.RngCurrency, (int)stageId].AddAmount(left.Tickets);
    }

    /// <summary>Whatever was begun in this yard loses it to another event.</summary>
    public void TakeYard(StageId stageId)
    {
        foreach (var begun in events.AllCurrentAndFutureEvents.Values)
        {
            if (begun.StageId != stageId || !begun.HasParticipatedInEvent.Value || begun.IsEventFullyDone.Value) continue;
            payout.TryGrantUnclaimedMilestoneRewards(stageId, PayNow).Forget();
            payout.PayDoneJobs(stageId, PayNow).Forget();
            NoteBeforeCleanup(begun);
            begun.BeginAnew();
        }

        // The yard cannot wait until the player has seen it all.
        static Task PayNow(Func<Task> pay)
        {
            pay().Forget();
            return Task.CompletedTask;
        }
    }

    LeftEventYardSavegame Find(string eventId) => leftYards.GetValueOrDefault(eventId) ?? new();
}
