using Dazidiro.Ui;

namespace Dazidiro.Inventory;

/// <summary>One way to show a reward.</summary>
public interface IRewardFeedbackCommand
{
    /// <summary>Completes when the player has seen it.</summary>
    Task Execute();
}

public sealed class DefaultRewardFeedbackCommand(IRewardItem[] rewardItems, IDefaultFeedbackItemModel defaultFeedbackItemModel) : IRewardFeedbackCommand
{
    public Task Execute() => defaultFeedbackItemModel.RewardAll(rewardItems);
}

/// <summary>Holds nothing up: the particles fly while the game goes on.</summary>
public sealed class CurrencyParticlesRewardFeedbackCommand(IRewardItem rewardItem, IParticlesEffectModel particlesEffectModel) : IRewardFeedbackCommand
{
    public Task Execute()
    {
        particlesEffectModel.PlayParticles(rewardItem.GameItemType.ToParticleType(), rewardItem.SubType, rewardItem.Amount);
        return Task.CompletedTask;
    }
}

/// <summary>First the toolbox itself, then what is inside.</summary>
public sealed class ToolboxRewardFeedbackCommand(
    int id, IRewardItem[] rewardItems, IDefaultFeedbackItemModel defaultFeedbackItemModel, IToolboxFeedbackItemModel toolboxFeedbackItemModel)
    : IRewardFeedbackCommand
{
    public async Task Execute()
    {
        await defaultFeedbackItemModel.RewardAll([new RewardItem(GameItemType.Gacha, id, 1)]);
        await toolboxFeedbackItemModel.RewardAll(id, rewardItems);
    }
}
