using Dazidiro.Progression;

namespace Dazidiro.Simulation;

/// <summary>A classic: collected like a manager, it drives for the garage to which it is assigned and lends all its trucks a strength.</summary>
public interface ISuperTruckModel : IManagerModel
{
    TruckArchetype TruckArchetype { get; }
    IReadOnlyReactiveProperty<bool> IsAssigned { get; }

    /// <summary>The truck that it drives as; 0 before the first one.</summary>
    int EntityId { get; }

    /// <summary>That truck gets the classic's own strengths.</summary>
    void BindToTruck(int entityId);

    void TryUnassign();
}

public interface ISuperTruckCollectionModel : IManagerCollectionModel
{
    /// <inheritdoc cref="IManagerCollectionModel.this"/>
    new ISuperTruckModel? this[int id] { get; }

    IReadOnlyReactiveProperty<IReadOnlyList<ISuperTruckModel>> Trucks { get; }
    IReadOnlyReactiveProperty<int> UnlockedSuperTruckAmount { get; }

    /// <summary>Whether the balance knows it.</summary>
    bool HasTruck(int id) => this[id] is not null;
}
