/*
 * Decides at each update which trucks may leave their pick-up or drop-off points, and writes the
 * numbers still waiting into the shared PatrolStationStateModel. The pick-up system frees a truck
 * once its direction is no longer PickUp. The drop-off system holds the trucks until their count
 * reaches TotalTruckCount, which it only reads, and then drains their loads together.
 */
using Dazidiro.Entities;
using Dazidiro.Simulation;

namespace Dazidiro.City;

/// <summary>Keeps the crew on patrol until it is sent somewhere else.</summary>
sealed class PatrolPickUpSystem(PatrolStationStateModel state) : EntitySystem
{
    public override Type[] Filter { get; } = [typeof(InteractionPointComponent)];

    public override void Update(float elapsedSeconds, HashSet<IEntity> entities)
    {
        var waiting = 0;
        foreach (var entity in entities)
        {
            var point = entity.Get<InteractionPointComponent>();
            if (point is not { InteractionPointId.Type: InteractionPointType.PickUp, Model: { CurrentInteractionState: InteractionState.Resolving } visit })
                continue;
            // This check must come first, since the next one reads a component of the truck. A
            // visit without its truck is removed, not resolved.
            if (!point.CurrentTruck.IsThere()) visit.RemoveInteraction();
            else if (point.CurrentTruck!.Get<NavigationIntentComponent>().Direction != NavigationDirection.PickUp) visit.ResolveInteraction();
            else waiting++;
        }
        state.ResolvingPickupStationCount = waiting;
    }
}

/// <summary>The crew unloads together, as soon as the last truck stands there.</summary>
sealed class PatrolDropOffSystem(PatrolStationStateModel state) : EntitySystem
{
    /// <summary>
    /// Outlives the single update: once unloading has begun it goes on, although the count falls
    /// below the total as trucks finish.
    /// </summary>
    bool canStartDropOff;

    public override Type[] Filter { get; } = [typeof(InteractionPointComponent)];

    public override void Update(float elapsedSeconds, HashSet<IEntity> entities)
    {
        var waiting = 0;
        foreach (var entity in entities)
        {
            var point = entity.Get<InteractionPointComponent>();
            if (point is not { InteractionPointId.Type: InteractionPointType.DropOff, Model: { CurrentInteractionState: InteractionState.Resolving } visit })
                continue;
            if (!point.CurrentTruck.IsThere())
            {
                visit.RemoveInteraction();
                continue;
            }
            var load = point.CurrentTruck!.Get<CapacitanceComponent>();
            // A full load takes one second whatever its size: with a capacity of 50, an update of
            // 0.02 seconds takes 1.
            if (canStartDropOff) load.Amount -= load.Capacity * elapsedSeconds;
            if (load.Amount > 0)
            {
                waiting++;
                continue;
            }
            // The last step may overshoot below zero.
            load.Amount = 0;
            visit.ResolveInteraction();
        }
        // Decided after the loop, so unloading begins with the next update. With 3 trucks, 2
        // waiting leave the flag as it is, 3 set it and 0 clear it.
        if (waiting > 0 && waiting >= state.TotalTruckCount) canStartDropOff = true;
        else if (waiting <= 0) canStartDropOff = false;
        state.ResolvingDropOffStationCount = waiting;
    }
}
