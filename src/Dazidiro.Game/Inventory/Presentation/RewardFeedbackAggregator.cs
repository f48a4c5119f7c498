using Dazidiro.Balance;
using Dazidiro.Ui;

namespace Dazidiro.Inventory;

public interface IRewardFeedbackAggregator
{
    IRewardFeedbackCommand Process(RewardDto rewardDto);
}

/// <summary>Decides how a reward is shown: equal items become one, each kind has its place in the row, and new cards come before known ones.</summary>
public sealed class RewardFeedbackAggregator(
    IGameItemWeightsData gameItemWeightsData, IDefaultFeedbackItemModel defaultFeedbackItemModel, IToolboxFeedbackItemModel toolboxFeedbackItemModel,
    IParticlesEffectModel particlesEffectModel) : IRewardFeedbackAggregator
{
    public IRewardFeedbackCommand Process(RewardDto rewardDto)
    {
        IRewardItem[] items =
        [
            .. rewardDto.RewardItems.GroupBy(item => (item.GameItemType, item.SubType))
            .Select(Merge).OrderBy(item => gameItemWeightsData.GetWeight(item.GameItemType)).ThenBy(item => !item.TryGetPayloadAs<NewCardPayload>(out _)),
        ];
        return rewardDto.RewardFeedbackType switch
        {
            RewardFeedbackType.Toolbox => new ToolboxRewardFeedbackCommand(rewardDto.SubType, items, defaultFeedbackItemModel, toolboxFeedbackItemModel),
            RewardFeedbackType.CurrencyParticles when Array.TrueForAll(items, item => item.GameItemType.CanFly()) =>
            new CurrencyParticlesRewardFeedbackCommand(items[0], particlesEffectModel),
            _ => new DefaultRewardFeedbackCommand(items, defaultFeedbackItemModel),
        };
    }

    static RewardItem Merge(IGrouping<(GameItemType Type, int SubType), IRewardItem> equal)
    {
        var merged = new RewardItem(equal.Key.Type, equal.Key.SubType, equal.Sum(item => item.Amount));
        if (equal.First().TryGetPayloadAs<NewCardPayload>(out var isNew)) merged.SetFeedbackPayload(isNew);
        return merged;
    }
}
