namespace Dazidiro.Inventory;

public sealed class GameItemProcessorFacade(
    IReadOnlyList<IRewardItemsProcessor> rewardItemsProcessors, IGameItemProcessor gameItemProcessor, IRewardFeedbackModel rewardFeedbackModel, ILogger logger)
    : IGameItemProcessorFacade
{
    public void Process(RewardDto rewardDto) => ProcessAsync(rewardDto);

    public Task ProcessAsync(RewardDto rewardDto)
    {
        if (!Enum.IsDefined(rewardDto.RewardFeedbackType))
            throw new ArgumentOutOfRangeException(nameof(rewardDto), rewardDto.RewardFeedbackType, "No way to show a reward");
        IEnumerable<IRewardItem> rewards = rewardDto.RewardItems;
        foreach (var processor in rewardItemsProcessors) rewards = processor.Process(rewards);
        IRewardItem[] items = [.. rewards.Where(CanBeGiven)]; // now the cards are drawn
        gameItemProcessor.Process(items);
        return rewardDto.RewardFeedbackType == RewardFeedbackType.Silent || items.Length == 0
            ? Task.CompletedTask
            : rewardFeedbackModel.RewardAsync(new(rewardDto.SubType, rewardDto.RewardFeedbackType, items));
    }

    /// <summary>Rewards also come from afar.</summary>
    bool CanBeGiven(IRewardItem item)
    {
        if (item.Amount.IsAmount()) return true;
        logger.Error("{0} of {1}.{2} cannot be given", item.Amount, item.GameItemType, item.SubType);
        return false;
    }
}
