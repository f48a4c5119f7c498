/*
 * Decides who stands at the heap and how fast it is emptied. TruckIdlePointSystem clears bays
 * whose truck is gone, TurnSwitchSystem picks the next truck from the bays that are still
 * occupied, and PickUpTransferRateMatchSystem gives the heap the rate of the truck loading there.
 * They work on shared components and do not call each other: the state of a bay's visit is what
 * the turn is chosen by, and the resulting rate is what the heap's own systems react to.
 */
using Dazidiro.Entities;
using Dazidiro.Simulation;

namespace Dazidiro.City;

/// <summary>The rules of the fight. They run in the order in which the battle binds them.</summary>
static partial class CityCleanupSystems
{
    /// <summary>Frees the bays of trucks that have broken down.</summary>
    public sealed class TruckIdlePointSystem : PerEntitySystem
    {
        public override Type[] Filter { get; } = [typeof(InteractionPointComponent)];

        protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
        {
            var point = entity.Get<InteractionPointComponent>();
            if (point is not { InteractionPointId.Type: InteractionPointType.Maintenance,
                Model: { CurrentInteractionState: InteractionState.Resolving } visit })
                return;
            // Once the visit is removed, the turn switch no longer finds this bay Resolving and
            // cannot pick a truck that is not there.
            if (point.CurrentTruck.IsThere()) return;
            visit.RemoveInteraction();
            point.IsReserved = false;
        }
    }

    /// <summary>Sends one truck after the other to the heap: the next one starts as soon as the last one is full.</summary>
    public sealed class TurnSwitchSystem(IInteractionPointCollectionModel points, IInteractionPointArchetypeRegistry registry) : PerEntitySystem
    {
        public override Type[] Filter { get; } = [typeof(InteractionPointComponent), typeof(CityCleanupTurnComponent)];

        protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
        {
            var (heap, turn) = (entity.Get<InteractionPointComponent>(), entity.Get<CityCleanupTurnComponent>());
            if (heap.InteractionPointId.Type != InteractionPointType.PickUp) return;
            var visit = points[heap.InteractionPointId];
            // The turn ends here when loading is completed, and the code below looks for the next
            // truck in the same update.
            if (turn.PendingCompletion && visit.CurrentInteractionState == InteractionState.Completed)
                (turn.CurrentTruck, turn.PendingCompletion) = (null, false);
            // Raised one update after the choice. In that first update a Completed left over from
            // the truck before cannot end the new turn.
            if (turn.CurrentTruck is not null) turn.PendingCompletion = true;
            if (turn.CurrentTruck.IsThere()) return;

            if (visit.CurrentInteractionState == InteractionState.Resolving) visit.RemoveInteraction(); // whoever loaded has broken down
            (turn.CurrentTruck, turn.PendingCompletion) = (null, false);
            for (var i = 0; i < turn.TruckIdlePoints.Count; i++)
            {
                // The search begins at the bay picked last and goes round: with 4 bays and a last
                // pick of 2 it asks 2, 3, 0, 1. If none is ready, the turn stays empty and the
                // next update asks again.
                var index = (turn.LastPickedId + i) % turn.TruckIdlePoints.Count;
                var bay = points[turn.TruckIdlePoints[index]];
                if (bay.CurrentInteractionState != InteractionState.Resolving) continue;
                // The truck is read while its visit to the bay is still open; resolving that visit
                // comes after.
                turn.CurrentTruck = registry.GetEntity(bay.InteractionPointId)?.Get<InteractionPointComponent>().CurrentTruck;
                bay.ResolveInteraction();
                turn.LastPickedId = index;
                return;
            }
        }
    }

    /// <summary>The heap is loaded as fast as the truck that stands there can.</summary>
    public sealed class PickUpTransferRateMatchSystem : PerEntitySystem
    {
        public override Type[] Filter { get; } =
            [typeof(InteractionPointComponent), typeof(TransferRateComponent), typeof(CityCleanupTrashpileComponent),
                typeof(CityCleanupTrashpileViewComponent)];

        protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
        {
            var point = entity.Get<InteractionPointComponent>();
            // The truck must have come to a stop at a living heap. If any condition fails the rate
            // becomes 0, which also slows the danger bar. The later conditions are reached only
            // when the earlier ones hold, hence the "!" on the truck.
            var isLoaded = point is { InteractionPointId.Type: InteractionPointType.PickUp, Model.CurrentInteractionState: InteractionState.Resolving }
                && entity.Get<CityCleanupTrashpileComponent>().IsAlive && point.CurrentTruck.IsThere() && point.CurrentTruck!.HasStopped();
            entity.Get<TransferRateComponent>().TransferPerSecond = isLoaded ? point.CurrentTruck!.Get<TransferRateComponent>().TransferPerSecond : 0;
        }
    }
}
