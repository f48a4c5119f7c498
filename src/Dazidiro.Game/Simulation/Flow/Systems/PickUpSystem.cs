using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Loads the truck that stands at a pick-up station, at the station's rate. Loading wears it.</summary>
public sealed class PickUpSystem(IVirtualGameTimeProvider time, ILogger logger) : PerEntitySystem
{
    public override Type[] Filter { get; } = [typeof(InteractionPointComponent), typeof(TransferRateComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var point = entity.Get<InteractionPointComponent>();
        if (point is not { InteractionPointId.Type: InteractionPointType.PickUp, Model: { CurrentInteractionState: InteractionState.Resolving } visit }) return;
        entity.TryGet<PickUpStationAnimatorComponent>(out var animator);
        if (!point.CurrentTruck.IsThere())
        {
            if (point.CurrentTruck is null) logger.Warning(Served.NobodyThere); // else it was called off, as a classic may be at any time
            animator?.IsWorking = false;
            visit.RemoveInteraction();
            point.IsReserved = false;
            return;
        }
        var truck = point.CurrentTruck!;
        if (!truck.IsActive() || !truck.HasStopped()) return;

        var load = truck.Get<CapacitanceComponent>();
        if (visit.TakesTooLong(time.Time))
        {
            truck.Get<DurabilityComponent>().Wear(load.Space); // else trucks at slow cranes would never need the mending that jobs ask for
            load.Amount = load.Capacity;
        }
        var isFull = load.Amount >= load.Capacity;
        truck.Get<TruckProgressUIComponent>().Show(UpgradeableStatType.PickUpTransferRate, load.Amount / load.Capacity, !isFull);
        animator?.IsWorking = !isFull;
        if (isFull)
        {
            visit.ResolveInteraction();
            return;
        }

        var rate = entity.Get<TransferRateComponent>().TransferPerSecond;
        point.RemainingTime = load.Space / rate;
        var loaded = Math.Min(load.Space, rate * elapsedSeconds);
        if (entity.TryGet<CapacitanceComponent>(out var stock)) // without one the heap never ends
        {
            loaded = Math.Min(loaded, stock.Amount);
            stock.Amount -= loaded;
        }
        load.Amount += loaded;
        load.Demand = loaded;
        truck.Get<DurabilityComponent>().Wear(loaded);
    }
}
