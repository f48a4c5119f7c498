using Dazidiro.Simulation;

namespace Dazidiro.City;

/// <summary>A place where a truck stops. In the city all are open.</summary>
sealed class CityCleanupInteractionPointModel(InteractionPointId id, IVirtualGameTimeProvider time) : InteractionPointModel(id, Always, time)
{
    static readonly IReadOnlyReactiveProperty<bool> Always = new ReactiveProperty<bool>(true);
}

/// <summary>Makes the places of the level as trucks ask for them, and hands each to its entity.</summary>
sealed class CityCleanupInteractionPointCollectionModel(IInteractionPointArchetypeRegistry registry, IVirtualGameTimeProvider time, IDisposer disposer)
    : IInteractionPointCollectionModel
{
    readonly Dictionary<InteractionPointId, IInteractionPointModel> models = [];

    public IInteractionPointModel this[InteractionPointId id]
    {
        get
        {
            if (models.TryGetValue(id, out var known)) return known;
            var model = models[id] = new CityCleanupInteractionPointModel(id, time);
            _ = new InteractionPointProxyModel(model, registry, disposer);
            return model;
        }
    }
}

/// <summary>Only one truck at a time drives to a drop-off point. Its path says so: a truck that breaks down on the way holds up nobody.</summary>
sealed class CityCleanupInteractionPointReservationModel(ITruckArchetypeRegistry trucks) : IInteractionPointReservationModel
{
    public bool TryReservation(InteractionPointId id) =>
        id.Type != InteractionPointType.DropOff || trucks.Entities.All(truck => truck.Get<NavigationIntentComponent>().Path.ReservedInteractionPointId != id);

    public void RemoveReservation(InteractionPointId id) { }
}

/// <summary>Lets trucks go to a drop-off point one by one, and to all other places in turn.</summary>
sealed class CityCleanupSectionQueueSeparatorModel(IInteractionPointReservationModel reservations) : ISectionQueueSeparatorModel
{
    IReadOnlyList<NavigationGraphEdge> edges = [];
    int exitIndex;

    public void Initialize(IReadOnlyList<NavigationGraphEdge> edges) => this.edges = edges;

    public NavigationGraphEdge? GetNextEdge()
    {
        if (edges[0].Direction == NavigationDirection.DropOff)
            return reservations.TryReservation(edges[0].TargetInteractionPointId) ? edges[0] : null;
        exitIndex = (exitIndex + 1) % edges.Count;
        return edges[exitIndex];
    }
}

sealed class CityCleanupSectionQueueSeparatorCollectionModel(IInteractionPointReservationModel reservations) : ISectionQueueSeparatorCollectionModel
{
    readonly Dictionary<int, ISectionQueueSeparatorModel> models = [];

    public ISectionQueueSeparatorModel this[int vertexId] =>
        models.TryGetValue(vertexId, out var known) ? known : models[vertexId] = new CityCleanupSectionQueueSeparatorModel(reservations);
}
