namespace Dazidiro.Common;

/// <summary>What the player has done in Ten Corners. Its corners have numbers of their own, from 0; they are no stages of the junkyard.</summary>
public interface ICityCleanupPersistence
{
    /// <summary>The corner that comes next.</summary>
    IReactiveProperty<int> CurrentStageId { get; }

    /// <summary>Towards the current treasure.</summary>
    IReactiveProperty<double> CleanupProgress { get; }

    /// <summary>The crew, in the order in which the player chose it.</summary>
    ReactiveCollection<int> AssignedTruckIds { get; }

    /// <summary>When the city's bolts were last fetched.</summary>
    IReactiveProperty<DateTime> LastIdleBoltCollectionTime { get; }
    IReactiveProperty<int> CurrentTreasureId { get; }

    /// <summary>The current treasure is paid, and the next one has not begun.</summary>
    IReactiveProperty<bool> HasReceivedTreasure { get; }

    /// <summary>The heap of this corner is gone, but the player has not taken its prize yet.</summary>
    IReactiveProperty<bool> HasWonBattle { get; }
    ICityCleanupPatrolFuelButtonPersistence FuelButton { get; }

    /// <summary>On to the next corner; progress and treasure stay as they are.</summary>
    void CompleteStage();
}

/// <summary>When the player last refilled his fuel.</summary>
public interface ICityCleanupPatrolFuelButtonPersistence
{
    IReadOnlyReactiveProperty<DateTime> FreeFuelCollectionTime { get; }
    IReadOnlyReactiveProperty<bool> AdFuelCollected { get; }
    void CollectFreeFuel();
    void CollectAdFuel();

    /// <summary>Fuel fetched while the computer's clock was ahead counts as fetched now.</summary>
    void BringBackToNow();

    /// <summary>The refill for a commercial can be had again.</summary>
    void ResetAvailableFuel();
}
