using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Puts trucks into the world, in front of their garage.</summary>
public sealed class TruckSpawner(INavigationModel navigation, IDynamicEntityResolver entities)
{
    /// <param name="entityId">Its number in the level.</param>
    /// <param name="truck">What it is.</param>
    /// <param name="name">Under which its load, wear and place are stored.</param>
    /// <param name="disposer">The entity leaves when this ends.</param>
    public MonoEntity Spawn(int entityId, TruckModelId truck, string name, IDisposer disposer)
    {
        MonoEntity spawned = null!;
        var gate = navigation.VertexMap.Values.FirstOrDefault(
            vertex => vertex.VertexType == NavigationVertexType.StartingPoint && vertex.InteractionPointId.Id == truck.StationId);
        entities.Resolve(TruckTemplate.Name, gate.Position, entity =>
        {
            spawned = entity;
            entity.Get<IdentifierComponent>().Id = name;
            entity.Get<TruckTag>().TruckId = entityId;
            entity.Get<ActiveComponent>().IsActive = true;
            entity.StartAt(gate);
            Paint(entity.Get<TruckLookComponent>(), truck);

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
