using Dazidiro.Progression;
using Dazidiro.Savegames;

namespace Dazidiro.Events;

/// <summary>Remembers what the last event has paid. If a wrong clock has ended it too early, it begins anew, but pays no prize twice.</summary>
public sealed class PaidEventPrizes(EventDazidiroCollectionSavegame savegame, IMilestoneCollectionPersistence milestones)
{
    /// <summary>Before the yard is cleared away.</summary>
    public void Note(string eventId, StageId stageId) =>
        (savegame.LastEventId, savegame.LastPaidMilestoneId) = (eventId, milestones.GetOrAdd(stageId).HighestClaimedMilestoneId.Value);

    /// <summary>After the yard has been cleared for its first visit.</summary>
    public void BringBack(string eventId, StageId stageId)
    {
        if (savegame.LastEventId == eventId) milestones.GetOrAdd(stageId).HighestClaimedMilestoneId.Value = savegame.LastPaidMilestoneId;
    }
}
