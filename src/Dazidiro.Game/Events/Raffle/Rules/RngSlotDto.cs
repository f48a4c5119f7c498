using Dazidiro.Balance;

namespace Dazidiro.Events;

/// <summary>One field of the raffle wheel.</summary>
/// <param name="SlotId">Its place, from the top and with the clock.</param>
/// <param name="Rewards">Only the first is drawn. One that the catalogue does not know is null.</param>
/// <param name="Probability">Its weight among the others.</param>
public sealed record RngSlotDto(int SlotId, IRewardItem?[] Rewards, float Probability);

public interface IRngSlotDtoFactory
{
    RngSlotDto Create(RNGRewardsSheet.Row row, int rngLevel, int rewardAmountMultiplier);
}

public sealed class RngSlotDtoFactory(IGameItemData gameItems) : IRngSlotDtoFactory
{
    public RngSlotDto Create(RNGRewardsSheet.Row row, int rngLevel, int rewardAmountMultiplier)
    {
        return new(row.SlotId,
        [
            Reward(row.RewardId1, row.RewardAmount1, row.RewardIncrease1), Reward(row.RewardId2, row.RewardAmount2, row.RewardIncrease2),
            Reward(row.RewardId3, row.RewardAmount3, row.RewardIncrease3),
        ], (float)row.RewardChances);

        IRewardItem? Reward(int id, double amount, double increase) =>
            gameItems.Has(id) ? gameItems.CreateRewardItem(id, amount * rewardAmountMultiplier * Math.Pow(1 + increase, rngLevel)) : null;
    }
}
