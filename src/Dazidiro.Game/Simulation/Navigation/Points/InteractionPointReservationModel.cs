namespace Dazidiro.Simulation;

/// <summary>A truck holds a point as long as its path says so: nothing is kept here that could be forgotten.</summary>
public sealed class InteractionPointReservationModel(ITruckArchetypeRegistry trucks) : IInteractionPointReservationModel
{
    public bool TryReservation(InteractionPointId id)
    {
        for (var i = 0; i < trucks.Entities.Count; i++)
            if (trucks.Entities[i].Get<NavigationIntentComponent>().Path.ReservedInteractionPointId == id)
                return false;
        return true;
    }

    public void RemoveReservation(InteractionPointId id) { }
}
