/*
 * Puts the entity of one truck on the road and offers its components to the model as plain
 * properties. The constructor finds the garage's starting point, has the resolver make the entity,
 * names, places and paints it in the callback, and then keeps the components it will need. The
 * properties pass values straight through, so a getter shows what the simulation last left in the
 * component. When the disposer ends, the entity is told to complete.
 */
using Dazidiro.Engine.Objects;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Puts a truck into the world, in front of its garage.</summary>
public sealed class TruckProxyModel : ITruckProxyModel
{
    readonly CapacitanceComponent load;
    readonly TransferRateComponent rate;
    readonly DurabilityComponent wear;
    readonly MaintenanceSpeedBoostComponent boost;
    readonly NavigationAgentComponent agent;
    readonly NavigationIntentComponent intent;

    /// <param name="entityId">Its number in the level.</param>
    /// <param name="truckModelId">What it is.</param>
    /// <param name="name">Under which its load, wear and place are stored.</param>
    /// <param name="disposer">The truck leaves when this ends.</param>
    public TruckProxyModel(
        int entityId, TruckModelId truckModelId, string name, IDisposer disposer, INavigationModel navigation, IDynamicEntityResolver entities)
    {
        // The vertex type picks the places where trucks start, the id picks the garage; neither is
        // enough alone.
        var gate = navigation.VertexMap.Values.FirstOrDefault(
            vertex => vertex.VertexType == NavigationVertexType.StartingPoint && vertex.InteractionPointId.Id == truckModelId.StationId);
        // Filled by the callback, which must have run before Resolve returns, because the lines
        // after it use the truck.
        MonoEntity truck = null!;
        entities.Resolve(TruckTemplate.Name, gate.Position, entity =>
        {
            // The template leaves all this unset, so it has to happen here, before the truck
            // enters the world.
            truck = entity;
            entity.Get<IdentifierComponent>().Id = name;
            entity.Get<TruckTag>().TruckId = entityId;
            entity.Get<ActiveComponent>().IsActive = true;
            entity.StartAt(gate);
            Paint(entity.Get<TruckLookComponent>(), truckModelId);
        });
        Entity = truck;
        load = truck.Get<CapacitanceComponent>();
        rate = truck.Get<TransferRateComponent>();
        wear = truck.Get<DurabilityComponent>();
        boost = truck.Get<MaintenanceSpeedBoostComponent>();
        agent = truck.Get<NavigationAgentComponent>();
        intent = truck.Get<NavigationIntentComponent>();
        // Help ends only the slow-down; the truck's damage and its broken state stay as they are.
        truck.Get<DurabilityUIComponent>().Helped.Subscribe(() => wear.IsSlowed = false).AddTo(disposer);
        // Only a request: the lifecycle component carries it out, with the settings that the
        // template gave it.
        disposer.OnDisposal(() => truck.Get<LifecycleComponent>().ShouldComplete = true);
    }

    public MonoEntity Entity { get; }
    public SceneNode TruckTransform => Entity.Node;
    /// <summary>
    /// Both get the value, so that the desired speed does not stay at the old one until something
    /// else sets it.
    /// </summary>
    public double Speed { set => agent.BaseSpeed = agent.DesiredSpeed = (float)value; }
    public double Capacity { get => load.Capacity; set => load.Capacity = value; }
    public double TransferPerSecond { set => rate.TransferPerSecond = value; }
    public double Durability { set => wear.Durability = value; }
    public double SpeedBoostBase { set => boost.Factor = (float)value; }
    public double SpeedBoostTime { set => boost.Duration = (float)value; }
    public double AccumulatedDamage { set => wear.AccumulatedDamage = value; }
    public double RemainingDurability => wear.Remaining;
    public bool IsBroken { set => wear.IsBroken = value; }
    public bool IsActive { set => Entity.Get<ActiveComponent>().IsActive = value; }
    public bool IsStopped => agent.IsStopped;
    public NavigationDirection IntentDirection => intent.Direction;
    /// <summary>
    /// Follows the current path, so it changes as the truck goes from one stretch to the next.
    /// </summary>
    public NavigationVertexType DestinationVertexType => intent.Path.To.VertexType;
    public InteractionPointType DestinationInteractionPointType => intent.Path.To.InteractionPointId.Type;
    public double LoadedAmount { get => load.Amount; set => load.Amount = value; }

    static void Paint(TruckLookComponent look, TruckModelId truck)
    {
        // The type decides, because each kind leaves the other's field at a filler: a super truck
        // has archetype None, a worker truck has SuperTruckId 0.
        if (truck.Type == TruckType.Super) look.ShowClassic(truck.SuperTruckId);
        else look.ShowWorker(truck.WorkerArchetype, truck.StationId);
    }
}
