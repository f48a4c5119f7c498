namespace Dazidiro.Simulation;

/// <summary>
/// A truck holds a point as long as its path says so: nothing is kept here that could be forgotten. Towards the end of its
/// service the next truck may set out already, so that no station waits for trucks while they queue.
/// </summary>
public sealed class InteractionPointReservationModel(ITruckArchetypeRegistry trucks, IInteractionPointArchetypeRegistry points)
    : IInteractionPointReservationModel
{
    const double CallAhead = 4; // seconds that a truck takes from the queue to the station

    public bool TryReservation(InteractionPointId id)
    {
        var leaving = points.GetEntity(id)?.Get<InteractionPointComponent>() is { RemainingTime: < CallAhead,
            Model.CurrentInteractionState: not InteractionState.None } point ? point.CurrentTruck : null;
        for (var i = 0; i < trucks.Entities.Count; i++)
            if (trucks.Entities[i] != leaving && trucks.Entities[i].Get<NavigationIntentComponent>().Path.ReservedInteractionPointId == id)
                return false;
        return true;
    }

    public void RemoveReservation(InteractionPointId id) { }
}
