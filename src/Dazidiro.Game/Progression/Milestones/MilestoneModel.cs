/*
 * Keeps two saved counters for a stage, the highest milestone completed and the highest one paid,
 * and moves them apart from each other. The tracking strategy says which milestone is current, and
 * CompleteMilestone carries that into the completed counter. Granting then raises the claimed
 * counter one by one until it meets the completed one, handing the rewards of each step to the
 * item processor.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Inventory;

namespace Dazidiro.Progression;

public sealed class MilestoneModel(
    IMilestoneTrackingStrategy milestoneTrackingStrategy, IGameItemProcessorFacade gameItemProcessorFacade, IMilestoneDataProvider milestoneDataProvider,
    IStageMilestonePersistence stageMilestonePersistence, ILogger logger, IDisposer disposer) : IMilestoneModel
{
    /// <summary>
    /// Both fields hold the persistence's own properties, so a write to them here goes on into the
    /// savegame.
    /// </summary>
    readonly IReactiveProperty<int> completed = stageMilestonePersistence.HighestCompletedMilestoneId;
    readonly IReactiveProperty<int> claimed = stageMilestonePersistence.HighestClaimedMilestoneId;

    public IReadOnlyReactiveProperty<Milestone> CurrentMilestone => milestoneTrackingStrategy.CurrentMilestone;

    public IReadOnlyReactiveProperty<bool> IsDazidiroCompleted { get; } =
        milestoneTrackingStrategy.CurrentMilestone.Select(milestone => milestone == Milestone.None).ToReactiveProperty().AddTo(disposer);

    /// <summary>
    /// An initializer cannot read other instance fields, so both counters are taken from the
    /// persistence once more. Claimed 1 and completed 3 give true; 3 and 3 give false.
    /// </summary>
    public IReadOnlyReactiveProperty<bool> HasUnclaimedRewards { get; } =
        stageMilestonePersistence.HighestClaimedMilestoneId.CombineLatest(stageMilestonePersistence.HighestCompletedMilestoneId, (claimed, completed) =>
            claimed < completed)
            .ToReactiveProperty().AddTo(disposer);

    public int HighestCompletedMilestoneId => completed.Value;
    public int HighestClaimedMilestoneId => claimed.Value;

    public void CompleteAndGrantRewards()
    {
        // Comes first because it raises the counter up to which the granting runs; the other way
        // round, a milestone that was just finished would stay unpaid until the next grant.
        CompleteMilestone();
        GrantAllPending(isTold: true);
    }

    public void GrantAllPendingRewards() => GrantAllPending(isTold: false);

    public void CompleteMilestone()
    {
        // Read once and kept, since the write below can make the strategy publish another
        // milestone.
        var milestone = CurrentMilestone.Value;
        // A milestone that is still open proves only the one before it: 4, not done, writes 3, and
        // 0, not done, writes -1. If 1 was completed and paid before that, the granting pays 2 and
        // then 3.
        if (milestone != Milestone.None) completed.Value = milestone.Done ? milestone.Id : milestone.Id - 1;
    }

    void GrantAllPending(bool isTold)
    {
        while (claimed.Value < completed.Value) GrantReward(++claimed.Value, isTold); // first the record: no failure pays twice
    }

    /// <param name="milestoneId">Which one.</param>
    /// <param name="isTold">The celebration has just told of all this: only the money still flies, and boxes open.</param>
    void GrantReward(int milestoneId, bool isTold)
    {
        // The claimed counter has risen by now, so a milestone without data is logged and passed
        // over, not tried again. Rewards not told of yet, and a set with a random card in it, go
        // to the processor together under one feedback type; otherwise each goes alone with its
        // own.
        if (!milestoneDataProvider.TryGetMilestoneData(milestoneId, out var milestone)) logger.Error("Nobody knows what milestone {0} pays", milestoneId);
        else if (!isTold || Array.Exists(milestone.RewardItems, item => item.GameItemType.IsRandomCard())) // nobody could know which card it would be
            gameItemProcessorFacade.Process(new(GetFeedbackType(milestone.RewardItems), milestone.RewardItems));
        else foreach (var reward in milestone.RewardItems)
            gameItemProcessorFacade.Process(new(reward.GameItemType.CanFly() ? RewardFeedbackType.CurrencyParticles : RewardFeedbackType.Silent, reward));
    }

    /// <summary>The first reward decides for all.</summary>
    static RewardFeedbackType GetFeedbackType(IRewardItem[] rewards) => rewards.FirstOrDefault()?.GameItemType switch
    {
        GameItemType.Gacha => RewardFeedbackType.Silent, // toolboxes are opened before the player's eyes
        GameItemType.Cash or GameItemType.PremiumCurrency or GameItemType.ManagerCurrency or GameItemType.InstantCash or GameItemType.CityCleanupCurrency
            or GameItemType.SuperTruckCurrency or GameItemType.InstantSuperTruckCurrency => RewardFeedbackType.CurrencyParticles,
        _ => RewardFeedbackType.Fullscreen,
    };
}
