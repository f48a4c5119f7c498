namespace Dazidiro.Inventory;

/// <summary>The one road by which the player gets rewards. They are his before they are shown.</summary>
public interface IGameItemProcessorFacade
{
    void Process(RewardDto rewardDto);

    /// <summary>Completes when the reward has been shown.</summary>
    Task ProcessAsync(RewardDto rewardDto);
}
