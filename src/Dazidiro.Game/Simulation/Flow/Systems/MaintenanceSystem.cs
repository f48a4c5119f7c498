using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Repairs the truck that stands at a maintenance station and sends it off with a boost.</summary>
public sealed class MaintenanceSystem(ICoreLoopEventsBuffer coreLoopEvents, IVirtualGameTimeProvider time, ILogger logger) : PerEntitySystem
{
    public override Type[] Filter { get; } =
        [typeof(InteractionPointComponent), typeof(TransferRateComponent), typeof(MaintenanceComponent), typeof(TimerComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var point = entity.Get<InteractionPointComponent>();
        if (point is not { InteractionPointId.Type: InteractionPointType.Maintenance, Model: { CurrentInteractionState: InteractionState.Resolving } visit })
            return;
        if (!point.CurrentTruck.IsThere())
        {
            if (point.CurrentTruck is null) logger.Error(Served.NobodyThere); // else it was called off, as a classic may be at any time
            visit.RemoveInteraction();
            return;
        }
        var truck = point.CurrentTruck!;
        if (!truck.HasStopped()) return;

        var wear = truck.Get<DurabilityComponent>();
        var isStuck = visit.TakesTooLong(time.Time);
        if (isStuck) wear.AccumulatedDamage = 0;
        var isDone = wear.AccumulatedDamage <= 0;
        truck.Get<TruckProgressUIComponent>().Show(UpgradeableStatType.Durability, 1 - wear.AccumulatedDamage / wear.Durability, !isDone);
        if (isDone)
        {
            visit.ResolveInteraction();
            if (wear.IsBroken) SendOff(truck, isStuck);
            wear.IsBroken = false;
            return;
        }

        var rate = entity.Get<TransferRateComponent>().TransferPerSecond;
        point.RemainingTime = wear.AccumulatedDamage / rate;
        wear.AccumulatedDamage -= Math.Min(wear.AccumulatedDamage, rate * elapsedSeconds);
    }

    /// <summary>
    /// Whether the station has done the last bit or one of its workers. When it took too long there is no boost, but the truck is
    /// mended all the same: else the jobs of a slow pit stop would never be done.
    /// </summary>
    void SendOff(IEntity truck, bool tookTooLong)
    {
        var boost = truck.Get<MaintenanceSpeedBoostComponent>();
        if (!tookTooLong) truck.Get<TruckSpeedBoostEffectComponent>().ApplyBoostNow(boost.Factor, boost.Duration);
        coreLoopEvents.PublishMaintenanceCompleted();
    }
}
