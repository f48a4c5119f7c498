using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Puts trucks into the world, in front of their garage.</summary>
public sealed class TruckSpawner(INavigationModel navigation, IDynamicEntityResolver entities)
{
    /// <param name="truck">Whom the entity belongs to.</param>
    /// <param name="name">Under which its load, wear and place are stored.</param>
    /// <param name="disposer">The entity leaves when this ends.</param>
    public MonoEntity Spawn(ITruckModel truck, string name, IDisposer disposer)
    {
        MonoEntity spawned = null!;
        var gate = navigation.VertexMap.Values.FirstOrDefault(
            vertex => vertex.VertexType == NavigationVertexType.StartingPoint && vertex.InteractionPointId.Id == truck.TruckModelId.StationId);
        entities.Resolve(TruckTemplate.Name, gate.Position, entity =>
        {
            spawned = entity;
            entity.Get<IdentifierComponent>().Id = name;
            entity.Get<TruckTag>().TruckId = truck.EntityId;
            entity.Get<ActiveComponent>().IsActive = true;
            entity.StartAt(gate);
            Paint(entity.Get<TruckLookComponent>(), truck.TruckModelId);

            var durability = entity.Get<DurabilityComponent>();
            entity.Get<DurabilityUIComponent>().Helped.Subscribe(() => durability.IsSlowed = false).AddTo(disposer);
            disposer.OnDisposal(() => entity.Get<LifecycleComponent>().ShouldComplete = true);
        });
        return spawned;
    }

    static void Paint(TruckLookComponent look, TruckModelId truck)
    {
        if (truck.Type == TruckType.Super) look.ShowClassic(truck.SuperTruckId);
        else look.ShowWorker(truck.WorkerArchetype, truck.StationId);
    }
}
