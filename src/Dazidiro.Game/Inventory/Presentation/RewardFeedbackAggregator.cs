/*
 * Prepares a reward for showing: it merges and sorts the items, then lets the factory make the
 * command. RewardFeedbackModel calls it when a reward is queued, not when its turn comes.
 */
using Dazidiro.Balance;

namespace Dazidiro.Inventory;

public interface IRewardFeedbackAggregator
{
    IRewardFeedbackCommand Process(RewardDto rewardDto);
}

/// <summary>Equal items become one, each kind has its place in the row, and new cards come before known ones.</summary>
public sealed class RewardFeedbackAggregator(IGameItemWeightsData gameItemWeightsData, IFeedbackVisualsCommandFactory feedbackCommandFactory)
    : IRewardFeedbackAggregator
{
    public IRewardFeedbackCommand Process(RewardDto rewardDto)
    {
        // Lower weights come first. Within a weight the key is false for a new card, and false
        // sorts before true.
        IRewardItem[] items =
        [
            .. rewardDto.RewardItems.GroupBy(item => new GameItemId(item.GameItemType, item.SubType))
            .Select(Merge).OrderBy(item => gameItemWeightsData.GetWeight(item.GameItemType)).ThenBy(item => !item.TryGetPayloadAs<NewCardPayload>(out _)),
        ];
        return feedbackCommandFactory.Create(items, rewardDto.RewardFeedbackType, rewardDto.SubType);
    }

    /// <summary>
    /// Builds a new item and leaves the granted ones untouched: 2 and 3 copies of one card are
    /// shown as 5. The mark of a new card has to be carried over by hand, and the first of the
    /// group speaks for all.
    /// </summary>
    static RewardItem Merge(IGrouping<GameItemId, IRewardItem> equal)
    {
        var merged = new RewardItem(equal.Key, equal.Sum(item => item.Amount));
        if (equal.First().TryGetPayloadAs<NewCardPayload>(out var isNew)) merged.SetFeedbackPayload(isNew);
        return merged;
    }
}
