namespace Dazidiro.Simulation;

/// <summary>The workers of one station. Its level opens places, its manager's level lets them be used.</summary>
public interface IStationWorkersModel
{
    IReadOnlyReactiveProperty<int> UnlockedWorkerSlots { get; }

    /// <summary>Those of them that its manager can look after.</summary>
    IReadOnlyReactiveProperty<int> AvailableWorkerSlots { get; }

    IReadOnlyReactiveProperty<int> AssignedWorkersCount { get; }
    IReadOnlyReactiveProperty<bool> CanAssign { get; }

    /// <summary>Places that it can ever have.</summary>
    int MaxWorkers { get; }

    /// <summary>Nothing happens while <see cref="CanAssign"/> is false.</summary>
    void AssignWorker();

    /// <summary>Nothing happens when there is none.</summary>
    void RemoveWorker();

    /// <summary>-1 for a place that it never has.</summary>
    int GetSlotRequiredManagerLevel(int slotId);

    /// <summary>For the player, while <see cref="CanAssign"/> is false.</summary>
    string GetCanNotAssignWorkerReasonText();

    /// <summary>The balance counts on how far they walk, one way, on average.</summary>
    void RegisterWorkerPathsLength(float averageLength);
    void RegisterWorkerSpeed(float speed);
}

/// <summary>All workers of the junkyard: each open station brings one, projects bring more.</summary>
public interface IDazidiroWorkersModel
{
    /// <summary>Those without a station.</summary>
    IReadOnlyReactiveProperty<int> AvailableWorkers { get; }
    IReadOnlyReactiveProperty<int> AssignedWorkers { get; }
    IReadOnlyReactiveProperty<int> MaxWorkers { get; }

    /// <summary>Those that did not come with a station.</summary>
    IReadOnlyReactiveProperty<int> AcquiredWorkers { get; }

    void ReceiveWorkers(int amount);
}
