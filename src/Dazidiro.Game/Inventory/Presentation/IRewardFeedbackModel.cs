namespace Dazidiro.Inventory;

/// <summary>Shows rewards one after the other. It grants nothing.</summary>
public interface IRewardFeedbackModel
{
    void Reward(RewardDto rewardDto);

    /// <summary>Completes when nothing waits to be shown any more.</summary>
    Task RewardAsync(RewardDto rewardDto);

    /// <summary>What comes after this waits for the moment: the player has it, but shall not see it yet. Completes as above.</summary>
    Task HoldUntil(Task moment);

    /// <summary>Completed while nothing is shown.</summary>
    Task WhenAllShown { get; }

    /// <summary>Besides the one that is being shown.</summary>
    bool HasRewardFeedbackInQueue();

    bool IsProcessing { get; }
}
