using System.Reactive.Linq;
using Dazidiro.Balance;

namespace Dazidiro.Progression;

/// <summary>Cuts the missions of a junkyard into milestones of equal length; the last one may be shorter.</summary>
public sealed class MissionCompletingMilestoneTrackingStrategy : IMilestoneTrackingStrategy
{
    readonly IMilestoneDataProvider milestoneDataProvider;
    readonly IMissionDataProvider missionDataProvider;

    public MissionCompletingMilestoneTrackingStrategy(
        IStageMissionPersistenceProvider missionPersistenceProvider, IStageMilestonePersistence stageMilestonePersistence,
        IMilestoneDataProvider milestoneDataProvider, IMissionDataProvider missionDataProvider, IDisposer disposer)
    {
        this.milestoneDataProvider = milestoneDataProvider;
        this.missionDataProvider = missionDataProvider;
        var completedMissions = missionPersistenceProvider.Current.CompletedMissions;
        CurrentMilestone = completedMissions.ObserveCountChanged(true)
            .CombineLatest(stageMilestonePersistence.HighestCompletedMilestoneId, (_, highestCompleted) =>
                FindCurrentMilestone(completedMissions, highestCompleted))
            .ToReactiveProperty().AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<Milestone> CurrentMilestone { get; }

    /// <summary>The one with the first mission that is open, but never beyond the next one to complete.</summary>
    Milestone FindCurrentMilestone(IReadOnlyList<int> completedMissions, int highestCompleted)
    {
        var ids = missionDataProvider.GetMissionIds();
        if (ids.Length == 0) return Milestone.None;
        var missionsForEach = (int)Math.Ceiling((double)ids.Length / milestoneDataProvider.StageMilestonesCount);
        var count = (int)Math.Ceiling((double)ids.Length / missionsForEach); // after rounding up there may be missions for fewer
        if (highestCompleted >= count - 1) return Milestone.None;

        var firstOpen = Array.FindIndex(ids, id => !completedMissions.Contains(id));
        var milestone = Math.Min((firstOpen < 0 ? ids.Length - 1 : firstOpen) / missionsForEach, highestCompleted + 1);
        var start = missionsForEach * milestone;
        var end = Math.Min(start + missionsForEach, ids.Length);
        return new(milestone, (start, end), ids[start..end].Count(completedMissions.Contains));
    }
}
