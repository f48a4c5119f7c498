/*
 * Checks how a junkyard's missions are divided into milestones and how these are completed and
 * paid. The first test feeds the tracking strategy with a Plan of bare numbers and a prepared
 * savegame; the second plays the six milestones of a real junkyard to the end and on to the reset
 * of its progress.
 */
using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;
using Dazidiro.Testing;

namespace Dazidiro.Progression.Tests;

public sealed class MilestoneTests
{
    /// <summary>
    /// The size of a milestone is rounded up: 10 missions in 3 give 4, 4 and 2, hence the ends 4, 8
    /// and 10. The last number counts from the milestone's start, so 5 done are 1 into the one from
    /// 4 to 8. An id of -1 means that none is left, be it that all are completed or that there are
    /// no missions.
    /// </summary>
    [Theory]
    [InlineData(10, 3, 0, -1, 0, 0, 4, 0)]
    [InlineData(10, 3, 5, -1, 0, 0, 4, 4)] // never beyond the next one to complete
    [InlineData(10, 3, 5, 0, 1, 4, 8, 1)]
    [InlineData(10, 3, 10, 1, 2, 8, 10, 2)]
    [InlineData(10, 3, 10, 2, -1, 0, 0, 0)]
    [InlineData(10, 6, 10, 3, 4, 8, 10, 2)] // two missions each: they make five milestones only
    [InlineData(10, 6, 10, 4, -1, 0, 0, 0)]
    [InlineData(0, 3, 0, -1, -1, 0, 0, 0)]
    public async Task Missions_are_cut_into_milestones(int missions, int milestones, int done, int highestCompleted, int id, int start, int end, int completed)
    {
        await using var game = PlayedGame.Start();
        var current = game.Resolve<IStageMissionPersistenceProvider>().Current.CompletedMissions;
        // The ids run from 0 like those of Plan, so the missions count as done in order.
        for (var mission = 0; mission < done; mission++) current.Add(mission);
        game.Resolve<IStageMilestonePersistence>().HighestCompletedMilestoneId.Value = highestCompleted;
        var plan = new Plan(missions, milestones);
        // Created after the savegame is filled, since the result is read at once. The one Plan
        // serves as source of both missions and milestones.
        var tracking = game.Resolve<CustomFactory>().Create<MissionCompletingMilestoneTrackingStrategy>(plan, plan);
        Assert.Equal(new Milestone(id, (start, end), completed), tracking.CurrentMilestone.Value);
    }

    [Fact]
    public async Task A_junkyard_is_finished_milestone_by_milestone_and_each_pays_once()
    {
        await using var game = PlayedGame.Start();
        var (marbles, slots) = (game.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].Amount,
            game.Resolve<IGameItemCollectionModel>()[GameItemType.MissionSlot, 0].Amount);
        var (before, missions, milestones) = (marbles.Value, game.Resolve<IMissionCollectionModel>(), game.Resolve<IMilestoneModel>());

        for (var milestone = 0; milestone < 6; milestone++)
        {
            // With missions still open this must change nothing, so both ids stay one behind the
            // milestone being played, starting at -1.
            game.Do(milestones.CompleteAndGrantRewards); // not yet
            Assert.Equal((milestone - 1, milestone - 1, false),
                (milestones.HighestCompletedMilestoneId, milestones.HighestClaimedMilestoneId, milestones.IsDazidiroCompleted.Value));
            while (missions.All.Count > 0) missions.CompleteMission(missions.All[0].MissionId);
            // All missions shown have been completed by now, and each completion may bring up
            // others, which is why the loop asks again for the first one.
            milestones.CompleteMilestone();
            Assert.True(milestones.HasUnclaimedRewards.Value);
            game.Do(milestones.GrantAllPendingRewards);
            // The second call finds nothing pending and must not pay again.
            game.Do(milestones.GrantAllPendingRewards);
        }
        // Six milestones at 20 marbles each make 120 in all, however often the rewards were asked
        // for.
        Assert.Equal((before + 6 * 20, 3, true, Milestone.None),
            (marbles.Value, slots.Value, milestones.IsDazidiroCompleted.Value, milestones.CurrentMilestone.Value));
        Assert.Empty(missions.All);

        game.Resolve<IStageCollectionModel>().Current.Complete();
        // Completing the stage takes its saved progress back to the beginning: no milestone
        // completed and no mission done.
        Assert.Equal((-1, 0), (game.Resolve<IMilestoneCollectionPersistence>().GetOrAdd(StageId.Stage_0).HighestCompletedMilestoneId.Value,
            game.Resolve<IStageMissionCollectionPersistence>().GetOrAdd(StageId.Stage_0).CompletedMissions.Count));
    }

    /// <summary>
    /// Answers only what the strategy needs to cut milestones, the ids and the count. The other
    /// members throw, so a strategy that starts to use them fails here instead of working with
    /// made-up data.
    /// </summary>
    sealed class Plan(int missions, int milestones) : IMissionDataProvider, IMilestoneDataProvider
    {
        public int[] GetMissionIds() => [.. Enumerable.Range(0, missions)];
        public int StageMilestonesCount => milestones;

        public IReadOnlyReactiveProperty<IReadOnlyList<MilestoneData>> MilestoneData => throw new NotSupportedException();
        public bool TryGetMilestoneData(int milestoneId, out MilestoneData milestoneData) => throw new NotSupportedException();
        public MissionsSheet.Row GetMissionData(int missionId) => throw new NotSupportedException();
        public MissionType GetMissionTypeById(int missionId) => throw new NotSupportedException();
        public MissionType GetMissionType(MissionsSheet.Row missionData) => throw new NotSupportedException();
        public IRewardItem GetRewardItem(MissionsSheet.Row missionData) => throw new NotSupportedException();
    }
}
