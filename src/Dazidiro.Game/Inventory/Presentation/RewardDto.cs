namespace Dazidiro.Inventory;

/// <summary>Items that the player gets together, and how they are shown.</summary>
/// <param name="subType">For a toolbox its id.</param>
public sealed class RewardDto(int subType, RewardFeedbackType rewardFeedbackType, params IRewardItem[] rewardItems)
{
    const int NoSubType = -1;

    public RewardDto(RewardFeedbackType rewardFeedbackType, params IRewardItem[] rewardItems) : this(NoSubType, rewardFeedbackType, rewardItems)
    {
    }

    public int SubType => subType;
    public RewardFeedbackType RewardFeedbackType => rewardFeedbackType;
    public IRewardItem[] RewardItems => rewardItems;
}
