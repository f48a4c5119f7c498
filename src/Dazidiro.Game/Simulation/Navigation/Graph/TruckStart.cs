using Dazidiro.App;

namespace Dazidiro.Simulation;

public static class TruckStart
{
    /// <summary>Puts a truck on the road, as if it came out of its garage.</summary>
    public static void StartAt(this IEntity truck, in NavigationGraphVertex gate)
    {
        var intent = truck.Get<NavigationIntentComponent>();
        intent.Gate = gate;
        intent.Path = new() { To = gate, IsSetup = true };
        truck.Get<NavigationAgentComponent>().Position = gate.Position;
    }
}

/// <summary>A truck out of a savegame whose road is no longer there starts at its garage again.</summary>
public sealed class StoredPathCheck
{
    public StoredPathCheck(ITruckArchetypeRegistry trucks, INavigationModel navigation, ILogger logger, IDisposer disposer) =>
        trucks.Entities.ObserveAdd(true).Subscribe(added =>
        {
            var intent = added.Value.Get<NavigationIntentComponent>();
            if (navigation.IsOnMap(intent.Path)) return;
            logger.Error("Truck {0} was on a road that is no longer there. It starts at its garage again.", added.Value.Get<TruckTag>().TruckId);
            added.Value.StartAt(intent.Gate);
        }).AddTo(disposer);
}
