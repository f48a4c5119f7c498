namespace Dazidiro.Simulation;

/// <summary>The levels of a station and of its workers. A garage has no workers: theirs stay at 0 and false.</summary>
public interface IStationUpgradeModel : IUpgradeableModel
{
    IReadOnlyReactiveProperty<int> MaxLevel { get; }

    /// <summary>0 to 1: how far it is to the next ten levels, or to a garage's next truck.</summary>
    IReadOnlyReactiveProperty<float> MilestoneProgress { get; }

    IReadOnlyReactiveProperty<double> UpgradeCost { get; }

    /// <summary>False while the station is locked or its price is not known.</summary>
    IReadOnlyReactiveProperty<bool> CanUpgrade { get; }
    IReadOnlyReactiveProperty<bool> CanUpgrade10Times { get; }

    /// <summary>Nothing happens while it cannot be done.</summary>
    void TryUpgrade();

    IReadOnlyReactiveProperty<int> FrictionLevel { get; }
    IReadOnlyReactiveProperty<int> FrictionMaxLevel { get; }
    IReadOnlyReactiveProperty<double> FrictionUpgradeCost { get; }
    IReadOnlyReactiveProperty<bool> CanUpgradeFriction { get; }

    /// <summary>0 to 1: how far it is to the next place for a worker.</summary>
    IReadOnlyReactiveProperty<float> FrictionMilestoneProgress { get; }

    /// <summary>How many places that brings; 0 when there is no next one.</summary>
    IReadOnlyReactiveProperty<int> FrictionMilestoneReward { get; }

    IReadOnlyReactiveProperty<bool> HasReachedMaxFrictionLevel { get; }

    /// <inheritdoc cref="TryUpgrade"/>
    void TryUpgradeFriction();
}
