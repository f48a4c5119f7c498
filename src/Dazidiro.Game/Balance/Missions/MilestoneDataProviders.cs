/*
 * Turns the milestone rows of one stage into MilestoneData, in two variants behind one interface.
 * Both read the stage id once, in the constructor, and then rebuild the whole list each time a
 * balance arrives, so an instance serves one stage for its lifetime. The main variant works out
 * the requirements from the number of missions, the event variant takes them from an additional
 * sheet. Both let CreateRewards turn the three reward slots of a row into items.
 */
using System.Diagnostics.CodeAnalysis;

namespace Dazidiro.Balance;

/// <param name="Requirement">What must have been reached in all: missions in the main progression, cash in an event.</param>
public sealed record MilestoneData(int MilestoneId, double Requirement, IRewardItem[] RewardItems);

/// <summary>The milestones of the junkyard to which the level belongs, in their order.</summary>
public interface IMilestoneDataProvider
{
    int StageMilestonesCount { get; }
    IReadOnlyReactiveProperty<IReadOnlyList<MilestoneData>> MilestoneData { get; }
    /// <summary>
    /// The two variants differ for an unknown id: the main one returns false, the event one offers
    /// its last milestone instead.
    /// </summary>
    bool TryGetMilestoneData(int milestoneId, [MaybeNullWhen(false)] out MilestoneData milestoneData);
}

/// <summary>Each milestone of a main junkyard asks for an equal share of its missions, rounded up.</summary>
public sealed class MainProgressionMilestoneDataProvider : IMilestoneDataProvider
{
    /// <summary>
    /// Serves when the stage has no row or a count below 1, and keeps the division into shares from
    /// dividing by zero.
    /// </summary>
    const int FallbackMilestoneCount = 1;

    readonly ReactiveProperty<IReadOnlyList<MilestoneData>> milestoneData = new([]);

    public MainProgressionMilestoneDataProvider(
        ICurrentStage currentStage, IGameBalanceProvider gameBalanceProvider, IGameItemData gameItemData, ILogger logger, IDisposer disposer)
    {
        var stageId = (int)currentStage.CurrentId.Value;
        gameBalanceProvider.CurrentBalance.Subscribe(balance =>
        {
            var dazidiro = balance.Data.DazidirosSheet.Rows.FindByColumn(row => row.Dazidiro, stageId);
            // Set before milestoneData, so that whoever reacts to the new list already reads the
            // count that belongs to it.
            StageMilestonesCount = Math.Max(FallbackMilestoneCount, dazidiro?.MissionMilestone ?? 0);
            var missions = balance.Data.MissionsSheet.Rows.Count(row => row.DazidiroId == stageId);
            // The cast keeps the fraction for Ceiling: 10 missions over 4 milestones give 2.5 and
            // so 3 for each, where an integer division would give 2.
            var missionsForEach = Math.Ceiling((double)missions / StageMilestonesCount);
            // Ids count from 0 and requirements add up: with 5 missions for each, milestone 0 asks
            // for 5 and milestone 3 for 20.
            milestoneData.Value =
            [
                .. balance.Data.MissionMilestonesSheet.Rows.Where(row => row.DazidiroId == stageId).Select(row => new MilestoneData(
                    row.MilestoneId, (row.MilestoneId + 1) * missionsForEach,
                    gameItemData.CreateRewards(logger, (row.RewardId1, row.RewardAmount1), (row.RewardId2, row.RewardAmount2),
                    (row.RewardId3, row.RewardAmount3)))),
            ];
        }).AddTo(disposer);
        milestoneData.AddTo(disposer);
    }

    public int StageMilestonesCount { get; private set; }
    public IReadOnlyReactiveProperty<IReadOnlyList<MilestoneData>> MilestoneData => milestoneData;

    public bool TryGetMilestoneData(int milestoneId, [MaybeNullWhen(false)] out MilestoneData milestoneData) =>
        this.milestoneData.Value.TryFindByColumn(milestone => milestone.MilestoneId, milestoneId, out milestoneData);
}

/// <summary>The milestones of an event junkyard; past the last one, that one goes on.</summary>
public sealed class EventDazidiroMilestoneDataProvider : IMilestoneDataProvider
{
    readonly ReactiveProperty<IReadOnlyList<MilestoneData>> milestoneData = new([]);

    public EventDazidiroMilestoneDataProvider(
        ICurrentStage currentStage, IGameBalanceProvider gameBalanceProvider, IGameItemData gameItemData, ILogger logger, IDisposer disposer)
    {
        var stageId = (int)currentStage.CurrentId.Value;
        // Without a stage balance there are no additional sheets, so the lookup that tolerates
        // this is used; the list is then empty until a balance with the sheet arrives.
        gameBalanceProvider.CurrentBalance.Subscribe(balance => milestoneData.Value =
        [
            .. balance.GetAdditionalSheetOrEmpty<EventMilestonesSheet>().Rows.Where(row => row.DazidiroId == stageId).Select(row => new MilestoneData(
                row.MilestoneId, row.MilestoneRequirement,
                gameItemData.CreateRewards(logger, (row.RewardId1, row.RewardAmount1), (row.RewardId2, row.RewardAmount2),
                (row.RewardId3, row.RewardAmount3)))),
        ]).AddTo(disposer);
        milestoneData.AddTo(disposer);
    }

    public int StageMilestonesCount => milestoneData.Value.Count;
    public IReadOnlyReactiveProperty<IReadOnlyList<MilestoneData>> MilestoneData => milestoneData;

    public bool TryGetMilestoneData(int milestoneId, [MaybeNullWhen(false)] out MilestoneData milestoneData)
    {
        var milestones = this.milestoneData.Value;
        // With ids 0 to 2, asking for 7 gives milestone 2, which still carries its own id and
        // requirement. The last one is the last in sheet order, and only an empty list leads to
        // null and false.
        milestoneData = milestones.FindByColumn(milestone => milestone.MilestoneId, milestoneId) ?? milestones.LastOrDefault();
        return milestoneData is not null;
    }
}

static class MilestoneRewards
{
    /// <summary>An id below 0 or no amount is no reward. One that the catalogue does not know is left out.</summary>
    public static IRewardItem[] CreateRewards(this IGameItemData gameItemData, ILogger logger, params (int Id, double Amount)[] rewards)
    {
        var items = new List<IRewardItem>();
        foreach (var (id, amount) in rewards)
        {
            // Unused slots are dropped before the catalogue is asked, so they log nothing: neither
            // (-1, 5) nor (3, 0) counts as an error.
            if (amount <= 0 || id < 0) continue;
            if (gameItemData.Has(id)) items.Add(gameItemData.CreateRewardItem(id, amount));
            else logger.Error("Can not create gameItem with Id {0}", id);
        }
        return [.. items];
    }
}
