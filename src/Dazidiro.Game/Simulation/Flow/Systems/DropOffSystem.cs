/*
 * Moves junk from a truck into the station's CapacitanceComponent, one frame's worth at a time,
 * while the visit is in the Resolving state. The early returns come first, so progress and
 * animation are shown just for an active truck that has stopped at a station with room. A visit
 * ends through RemoveInteraction when the truck is gone, and through ResolveInteraction in the
 * frame that finds the load empty.
 */
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Unloads the truck that stands at a drop-off station, at the truck's rate, while there is room.</summary>
public sealed class DropOffSystem(ILogger logger) : PerEntitySystem
{
    public override Type[] Filter { get; } =
        [typeof(InteractionPointComponent), typeof(CapacitanceComponent), typeof(CapacitanceVisualComponent), typeof(TransformComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var point = entity.Get<InteractionPointComponent>();
        if (point is not { InteractionPointId.Type: InteractionPointType.DropOff, Model: { CurrentInteractionState: InteractionState.Resolving } visit })
            return;
        var stock = entity.Get<CapacitanceComponent>();
        if (stock.Amount >= stock.Capacity) return;
        var visual = entity.Get<CapacitanceVisualComponent>();
        if (!point.CurrentTruck.IsThere())
        {
            if (point.CurrentTruck is null) logger.Warning(Served.NobodyThere); // else it was called off, as a classic may be at any time
            visit.RemoveInteraction();
            visual.ShowMinimum = false;
            return;
        }
        var truck = point.CurrentTruck!;
        if (!truck.IsActive() || !truck.HasStopped()) return;

        var load = truck.Get<CapacitanceComponent>();
        var hasLoad = load.Amount > 0;
        visual.ShowMinimum = hasLoad;
        truck.Get<TruckProgressUIComponent>().Show(UpgradeableStatType.TruckTransferRate, 1 - load.Amount / load.Capacity, hasLoad);
        var animator = truck.Get<TruckAnimatorComponent>();
        animator.IsUnloading = hasLoad;
        animator.UnloadsTo = entity.Get<TransformComponent>().Position;
        if (!hasLoad)
        {
            load.Amount = 0;
            visit.ResolveInteraction();
            return;
        }

        var rate = truck.Get<TransferRateComponent>().TransferPerSecond;
        // A load of 30 at rate 10 takes 3 seconds if the space is 50. With a space of 20 the end
        // depends on when the station is emptied, hence infinity.
        point.RemainingTime = load.Amount <= stock.Space ? load.Amount / rate : double.PositiveInfinity;
        // The smallest limit wins, so the stock stays within capacity and the load does not fall
        // below zero.
        var unloaded = Math.Min(stock.Space, Math.Min(load.Amount, rate * elapsedSeconds));
        load.Amount -= unloaded;
        stock.Amount += unloaded;
        stock.Demand = unloaded;
    }
}
