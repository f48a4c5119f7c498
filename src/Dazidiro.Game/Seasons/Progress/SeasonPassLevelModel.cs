/*
 * Joins what the balance says of a level with what the player has taken from it, and pays out its
 * prizes. Passes and points come from the season's progress, the claimed flags from the level's
 * own persistence; from both the constructor derives which tracks are open and whether all is
 * taken. A single claim checks the points, pays, marks and then publishes. For a joint payout the
 * caller checks the points himself, asks for the unclaimed prizes and only then marks them.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;

namespace Dazidiro.Seasons;

/// <summary>A level of the season's ladder, with a prize on each track.</summary>
public interface ISeasonPassLevelModel
{
    int Id { get; }
    double RequiredPoints { get; }
    IReadOnlyReactiveProperty<bool> HasClaimedFreeRewards { get; }

    /// <summary>On all tracks that the player has; a new ticket makes it false again.</summary>
    IReadOnlyReactiveProperty<bool> HasClaimedAllRewards { get; }
    IRewardItem FreeReward { get; }
    IRewardItem PremiumReward { get; }
    IRewardItem[] UltimateRewards { get; }
    IReadOnlyReactiveProperty<bool> HasClaimedPremiumRewards { get; }
    IReadOnlyReactiveProperty<bool> HasClaimedUltimateRewards { get; }

    /// <summary>Whether the level is reached is not asked.</summary>
    IReadOnlyList<IRewardItem> GetUnclaimedRewards();

    /// <summary>False, and nothing happens, if the level is not reached, the track not open or its prize already taken.</summary>
    bool TryClaimRewardsForType(SeasonPassRewardType rewardType);

    /// <summary>For whoever pays them out himself.</summary>
    void SetAllClaimed();
}

public sealed class SeasonPassLevelModel : ISeasonPassLevelModel
{
    public sealed class Factory(CustomFactory factory)
        : CustomFactory<int, ISeasonPassProgressPersistence, ISeasonPassLevelPersistence, IDisposer, ISeasonPassLevelModel, SeasonPassLevelModel>(factory);

    readonly ISeasonPassProgressPersistence progress;
    readonly ISeasonPassLevelPersistence level;
    readonly IGameItemProcessorFacade gameItemProcessor;
    readonly SeasonPassEventBus eventBus;
    readonly ILogger logger;

    /// <summary>
    /// GetLevelData throws if the balance has no row for the level, so no model comes into being
    /// without its prizes. The derived properties live as long as the disposer that is passed in.
    /// </summary>
    public SeasonPassLevelModel(
        int seasonPassId, ISeasonPassProgressPersistence progress, ISeasonPassLevelPersistence level, ISeasonPassDataProvider data,
        IGameItemProcessorFacade gameItemProcessor, SeasonPassEventBus eventBus, ILogger logger, IDisposer disposer)
    {
        (this.progress, this.level, this.gameItemProcessor, this.eventBus, this.logger) = (progress, level, gameItemProcessor, eventBus, logger);
        (RequiredPoints, FreeReward, PremiumReward, UltimateRewards) = data.GetLevelData(seasonPassId, level.Id);
        // True while the pass is there and the prize is not taken. The points are not part of it,
        // so a level that is not reached can show true here; TryClaimRewardsForType asks for them
        // separately.
        CanClaimPremiumReward = progress.HasPremiumPass.CombineUsingAnd(level.HasClaimedPremiumRewards.Negate()).ToReactiveProperty().AddTo(disposer);
        CanClaimUltimateRewards = progress.HasUltimatePass.CombineUsingAnd(level.HasClaimedUltimateRewards.Negate()).ToReactiveProperty().AddTo(disposer);
        // A paid track is settled if claimed equals has. Without the pass both are false, so the
        // track does not stand in the way. When the pass comes, has is true and claimed still
        // false, and the whole turns false until that prize is taken, too.
        HasClaimedAllRewards = level.HasClaimedFreeRewards.CombineUsingAnd(
            level.HasClaimedPremiumRewards.CombineLatest(progress.HasPremiumPass, (claimed, has) => claimed == has),
            level.HasClaimedUltimateRewards.CombineLatest(progress.HasUltimatePass, (claimed, has) => claimed == has)).ToReactiveProperty().AddTo(disposer);
    }

    public int Id => level.Id;
    public double RequiredPoints { get; }
    public IRewardItem FreeReward { get; }
    public IRewardItem PremiumReward { get; }
    public IRewardItem[] UltimateRewards { get; }
    public IReadOnlyReactiveProperty<bool> HasClaimedFreeRewards => level.HasClaimedFreeRewards;
    public IReadOnlyReactiveProperty<bool> HasClaimedPremiumRewards => level.HasClaimedPremiumRewards;
    public IReadOnlyReactiveProperty<bool> HasClaimedUltimateRewards => level.HasClaimedUltimateRewards;
    public IReadOnlyReactiveProperty<bool> HasClaimedAllRewards { get; }
    public IReadOnlyReactiveProperty<bool> CanClaimPremiumReward { get; }
    public IReadOnlyReactiveProperty<bool> CanClaimUltimateRewards { get; }

    /// <summary>
    /// Free, premium, ultimate, in this order, with closed or taken tracks left out. The casts give
    /// the conditional expressions a type, which a bare collection expression does not have.
    /// </summary>
    public IReadOnlyList<IRewardItem> GetUnclaimedRewards() =>
    [
        .. HasClaimedFreeRewards.Value ? [] : (IRewardItem[])[FreeReward],
        .. CanClaimPremiumReward.Value ? (IRewardItem[])[PremiumReward] : [],
        .. CanClaimUltimateRewards.Value ? UltimateRewards : [],
    ];

    /// <summary>
    /// The points come first: below the threshold the answer is false for any track, even None.
    /// Exactly the required points are enough, so 100 of 100 passes. Once the level is reached,
    /// None is logged and refused, and a value outside the enum throws.
    /// </summary>
    public bool TryClaimRewardsForType(SeasonPassRewardType rewardType)
    {
        if (progress.ProgressPoints.Value < RequiredPoints) return false;
        switch (rewardType)
        {
            case SeasonPassRewardType.None:
                logger.Error("Can't claim rewards for SeasonPassRewardType=None)");
                return false;
            case SeasonPassRewardType.Free:
                return TryClaim(!HasClaimedFreeRewards.Value, level.HasClaimedFreeRewards, FreeReward);
            case SeasonPassRewardType.Premium:
                return TryClaim(CanClaimPremiumReward.Value, level.HasClaimedPremiumRewards, PremiumReward);
            case SeasonPassRewardType.Ultimate:
                return TryClaim(CanClaimUltimateRewards.Value, level.HasClaimedUltimateRewards, UltimateRewards);
            default:
                throw new ArgumentOutOfRangeException(nameof(rewardType), rewardType, null);
        }
    }

    /// <summary>
    /// Pays nothing, so the prizes must be fetched with GetUnclaimedRewards before; afterwards that
    /// list is empty. The premium and ultimate flags stay false without their pass, so a ticket
    /// bought later still brings those prizes.
    /// </summary>
    public void SetAllClaimed()
    {
        // Read before the first write, so that the tracks to mark are those open on entry,
        // whatever the subscribers of the free flag do.
        var (premium, ultimate) = (CanClaimPremiumReward.Value, CanClaimUltimateRewards.Value);
        level.HasClaimedFreeRewards.Value = true;
        if (premium) level.HasClaimedPremiumRewards.Value = true;
        if (ultimate) level.HasClaimedUltimateRewards.Value = true;
        eventBus.Publish(SeasonPassEvent.RewardClaimed);
    }

    /// <summary>
    /// The common end of a single claim; the caller has worked out whether the track is open. If
    /// Process throws, the flag stays false and the prize can be claimed again. The event goes out
    /// last, so listeners already find the flag set.
    /// </summary>
    bool TryClaim(bool canClaim, IReactiveProperty<bool> hasClaimed, params IRewardItem[] rewards)
    {
        if (!canClaim) return false;
        gameItemProcessor.Process(new(RewardFeedbackType.Fullscreen, rewards));
        hasClaimed.Value = true;
        eventBus.Publish(SeasonPassEvent.RewardClaimed);
        return true;
    }
}
