namespace Dazidiro.Progression;

/// <summary>How a mission is counted and what it says.</summary>
public interface IMissionProgressStrategy
{
    IReadOnlyReactiveProperty<string> MissionDescription { get; }
    IReadOnlyReactiveProperty<bool> IsCompleted { get; }

    /// <summary>May pass what is required.</summary>
    IReadOnlyReactiveProperty<(double Current, double Required)> Progress { get; }
}

/// <summary>A mission that is shown. Disposing it ends the counting.</summary>
public interface IMissionModel : IMissionProgressStrategy, IDisposable
{
    int MissionId { get; }
    MissionType MissionType { get; }
    IMissionRewardModel RewardModel { get; }
}

public interface IMissionRewardModel
{
    IRewardItem RewardItem { get; }

    /// <summary>Pays and completes the mission. Nothing happens while it is not done, or not shown any more.</summary>
    void CollectReward();
}
