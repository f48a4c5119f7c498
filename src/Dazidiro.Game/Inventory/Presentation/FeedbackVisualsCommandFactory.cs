/*
 * Picks the command that shows a reward from its feedback type and its items.
 * RewardFeedbackAggregator calls it with items already merged and sorted, and RewardFeedbackModel
 * executes the result later.
 */
using Dazidiro.Ui;

namespace Dazidiro.Inventory;

/// <summary>Decides how a reward is shown.</summary>
public interface IFeedbackVisualsCommandFactory
{
    /// <param name="subType">For a toolbox its id.</param>
    IRewardFeedbackCommand Create(IRewardItem[] rewardItems, RewardFeedbackType rewardFeedbackType, int subType);
}

public sealed class FeedbackVisualsCommandFactory(
    IDefaultFeedbackItemModel defaultFeedbackItemModel, IToolboxFeedbackItemModel toolboxFeedbackItemModel, IParticlesEffectModel particlesEffectModel)
    : IFeedbackVisualsCommandFactory
{
    /// <summary>
    /// Particles need items that can all fly; with one that cannot, the reward falls through to the
    /// list. The array must not be empty for particles, because the first item is read: the facade
    /// sends no empty reward except for a toolbox.
    /// </summary>
    public IRewardFeedbackCommand Create(IRewardItem[] rewardItems, RewardFeedbackType rewardFeedbackType, int subType) => rewardFeedbackType switch
    {
        RewardFeedbackType.Toolbox => new ToolboxRewardFeedbackCommand(subType, rewardItems, defaultFeedbackItemModel, toolboxFeedbackItemModel),
        RewardFeedbackType.CurrencyParticles when Array.TrueForAll(rewardItems, item => item.GameItemType.CanFly()) =>
            new CurrencyParticlesRewardFeedbackCommand(rewardItems[0], particlesEffectModel),
        _ => new DefaultRewardFeedbackCommand(rewardItems, defaultFeedbackItemModel),
    };
}
