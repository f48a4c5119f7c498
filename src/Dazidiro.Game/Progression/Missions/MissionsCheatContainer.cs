/*
 * Gives testers commands to look at, complete or pay missions, either the one chosen by MissionId
 * or many at once. Those for a single mission need it to be shown and log an error otherwise.
 * Those for many go through Complete, which also reaches missions that are not shown.
 */
using System.ComponentModel;
using Dazidiro.Balance;

namespace Dazidiro.Progression;

[Category("Missions")]
public sealed class MissionsCheatContainer(
    IStageMissionPersistenceProvider missionPersistence, IMissionCollectionModel missions, IMissionDataProvider missionData, IMilestoneModel milestones,
    IMilestoneDataProvider milestoneData, ILogger logger) : ICheatContainer
{
    [Sort(0), DisplayName("Mission Id")] public int MissionId { get; set; }
    [Sort(1)] public string MissionType => missionData.GetMissionData(MissionId)?.MissionType ?? "";
    /// <summary>
    /// Gives a bare "/" while the mission is not shown, because null is written as nothing.
    /// </summary>
    [Sort(2)] public string Progress => $"{Shown?.Progress.Value.Current}/{Shown?.Progress.Value.Required}";
    [Sort(3)] public bool IsCompleted => Shown is { IsCompleted.Value: true };

    IMissionModel? Shown => missions.All.FirstOrDefault(mission => mission.MissionId == MissionId);

    /// <summary>
    /// Completes whatever the progress is and pays nothing. CollectReward below pays, but only for
    /// a mission that is done.
    /// </summary>
    [Sort(4)] public void CommitCompletedMission() => WithShown(_ => missions.CompleteMission(MissionId));
    [Sort(5)] public void CollectReward() => WithShown(mission => mission.RewardModel.CollectReward());
    [Sort(6)] public void CompleteAllCurrentMissions() => Complete(missions.All.Select(mission => mission.MissionId));

    [Sort(7)]
    public void CompleteAllMissionsInCurrentMilestone()
    {
        // Read before anything is completed, so the range stays that of this milestone even when
        // the completing moves on to the next.
        var (start, end) = milestones.CurrentMilestone.Value.RequirementRange;
        Complete(missionData.GetMissionIds().Take((int)start..(int)end));
    }

    [Sort(8)] public void CompleteAllMissions() => Complete(missionData.GetMissionIds());

    /// <summary>With the milestones before it.</summary>
    [Sort(9)]
    public void CompleteAllMissionsExceptLast()
    {
        Complete(missionData.GetMissionIds().SkipLast(1));
        // With the mission strategy each turn moves on by one milestone at most. With 4 milestones
        // and 1 as the current one, the turns complete 1 and 2, and the third finds 3 still open
        // and changes nothing.
        for (var i = milestones.CurrentMilestone.Value.Id; i < milestoneData.StageMilestonesCount; i++) milestones.CompleteAndGrantRewards();
    }

    void WithShown(Action<IMissionModel> action)
    {
        if (Shown is { } mission) action(mission);
        else logger.Error("Mission {0} is not up now", MissionId);
    }

    void Complete(IEnumerable<int> missionIds)
    {
        var completed = missionPersistence.Current.CompletedMissions;
        // Copied first, because completing changes the list of shown missions from which the ids
        // may come. Whether an id is shown is asked anew each time, since completing one may bring
        // up another.
        foreach (var id in missionIds.ToArray())
            if (missions.All.Any(mission => mission.MissionId == id)) missions.CompleteMission(id); // also one that an event asks for again
            else if (!completed.Contains(id)) completed.Add(id);
    }
}
