using System.Numerics;
using Dazidiro.Entities;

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

/// <summary>
/// Puts a truck onto its road as soon as it comes into the world, so that nobody sees it hurry there from its garage.
/// One out of a savegame whose road is no longer there starts at its garage again.
/// </summary>
public sealed class TruckArrival
{
    readonly INavigationModel navigation;
    readonly ILogger logger;

    public TruckArrival(ITruckArchetypeRegistry trucks, INavigationModel navigation, ILogger logger, IDisposer disposer)
    {
        this.navigation = navigation;
        this.logger = logger;
        trucks.Entities.ObserveAdd(true).Subscribe(added => PutOnRoad(added.Value)).AddTo(disposer);
    }

    void PutOnRoad(IEntity truck)
    {
        var intent = truck.Get<NavigationIntentComponent>();
        if (!navigation.IsOnMap(intent.Path))
        {
            logger.Error("Truck {0} was on a road that is no longer there. It starts at its garage again.", truck.Get<TruckTag>().TruckId);
            truck.StartAt(intent.Gate);
        }
        NavigationDrivingSystem.Place(truck, DirectionOf(intent.Path));
    }

    Vector3 DirectionOf(in NavigationPath path)
    {
        var (from, to) = (path.From.Position, path.To.Position);
        if (path.From == default && navigation.OutgoingEdgesMap.TryGetValue(path.To.Id, out var ways))
            (from, to) = (to, navigation.VertexMap[ways[0].ToId].Position);
        return from == to ? Vector3.UnitZ : Vector3.Normalize(to - from);
    }
}
