namespace Dazidiro.Simulation;

/// <summary>The place at a station where one truck at a time is served. The default is no place at all.</summary>
/// <param name="Id">The station's id within its kind.</param>
public readonly record struct InteractionPointId(InteractionPointType Type, int Id);

public enum InteractionState
{
    None = 0,
    Resolving = 1,
    Completed = 2,
}

/// <summary>One visit after another: a truck registers, the station resolves, the truck leaves and removes.</summary>
public interface IInteractionPointModel
{
    InteractionPointId InteractionPointId { get; }
    IReadOnlyReactiveProperty<bool> IsUnlocked { get; }
    InteractionState CurrentInteractionState { get; }

    /// <summary>Game time of the last registration, in seconds.</summary>
    float InteractionStartTime { get; }
    void RegisterInteraction();
    void ResolveInteraction();
    void RemoveInteraction();
}

/// <summary>Makes a point's model when it is first asked for.</summary>
public interface IInteractionPointCollectionModel
{
    IInteractionPointModel this[InteractionPointId id] { get; }
}

public interface IInteractionPointReservationModel
{
    /// <summary>Whether no truck holds the point. Asking takes nothing: a truck holds a point through its path.</summary>
    bool TryReservation(InteractionPointId id);
    void RemoveReservation(InteractionPointId id);
}
