using Dazidiro.Progression;
using Dazidiro.Savegames;

namespace Dazidiro.Events;

/// <summary>Remembers what the last event has paid. If a wrong clock has ended it too early, it begins anew, but pays no prize twice.</summary>
public sealed class PaidEventPrizes(EventDazidiroCollectionSavegame savegame, IMilestoneCollectionPersistence milestones)
{
    const int None = -1;

    /// <summary>Before the yard is cleared away.</summary>
    public void Note(string eventId, StageId stageId) =>
        (savegame.LastEventId, savegame.LastPaidMilestoneId) = (eventId, milestones.GetOrAdd(stageId).HighestClaimedMilestoneId.Value);

    /// <summary>For an event that the player has yet to begin.</summary>
    public void BringBack(string eventId, StageId stageId) =>
        milestones.GetOrAdd(stageId).HighestClaimedMilestoneId.Value = savegame.LastEventId == eventId ? savegame.LastPaidMilestoneId : None;
}
