using Dazidiro.Ui;

namespace Dazidiro.Inventory;

public sealed class GameItemProcessorFacade(
    IReadOnlyList<IRewardItemsProcessor> rewardItemsProcessors, IGameItemProcessor gameItemProcessor, IRewardFeedbackModel rewardFeedbackModel,
    IParticlesEffectModel particlesEffectModel, ILogger logger)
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
        var boxes = items.ToLookup(item => item.GameItemType == GameItemType.Gacha);
        IRewardItem[] others = [.. boxes[false]];
        var flies = rewardDto.RewardFeedbackType == RewardFeedbackType.CurrencyParticles && Array.TrueForAll(others, item => item.GameItemType.CanFly());
        var isBox = rewardDto.RewardFeedbackType == RewardFeedbackType.Toolbox;
        TaskCompletionSource seen = new();
        if (rewardDto.RewardFeedbackType == RewardFeedbackType.Fullscreen && Array.Exists(others, item => item.GameItemType.CanFly()))
            particlesEffectModel.HoldCounters(seen.Task); // it flies there when the player has seen it
        try
        {
            if (!isBox && !flies) gameItemProcessor.Process(others);
            if (isBox // also without luck one sees it open
                || rewardDto.RewardFeedbackType != RewardFeedbackType.Silent && others.Length > 0)
                rewardFeedbackModel.Reward(new(rewardDto.SubType, rewardDto.RewardFeedbackType, others));
        }
        finally
        {
            Release(seen).Forget();
            // A counter waits only for money that is already on its way, on the list that the player reads, or in a box that is still shut.
            if (isBox) particlesEffectModel.HoldCounters(rewardFeedbackModel.WhenAllShown);
            if (isBox || flies) gameItemProcessor.Process(others);
        }
        gameItemProcessor.Process(boxes[true]); // a box opens at once, in a show of its own after the others
        return rewardDto.RewardFeedbackType == RewardFeedbackType.Silent ? Task.CompletedTask : rewardFeedbackModel.WhenAllShown;
    }

    async Task Release(TaskCompletionSource counters)
    {
        await rewardFeedbackModel.WhenAllShown;
        counters.SetResult();
    }

    /// <summary>Rewards also come from afar.</summary>
    bool CanBeGiven(IRewardItem item)
    {
        if (item.Amount.IsAmount()) return true;
        logger.Error("{0} of {1} cannot be given", item.Amount, new GameItemId(item.GameItemType, item.SubType));
        return false;
    }
}
