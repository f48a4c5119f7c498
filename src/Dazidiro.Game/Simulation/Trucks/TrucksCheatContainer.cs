/*
 * Offers tools for testing trucks: choose one by number, read its name, break it down, or log the
 * traffic. The name comes from the models, while the breakdown and the log work on the entities,
 * so a truck whose entity is not made yet has a name but cannot be broken.
 */
using System.ComponentModel;

namespace Dazidiro.Simulation;

[Category("Trucks")]
public sealed class TrucksCheatContainer(
    ITruckCollectionModel trucks, ITruckArchetypeRegistry entities, INavigationModel navigation, ILogger logger) : ICheatContainer
{
    /// <summary>Its number in the junkyard, from 0.</summary>
    [Sort(0), DisplayName("Truck Id To Unlock")] public int TruckId { get; set; }

    [Sort(1), DisplayName("Truck Name")]
    public string TruckName => !trucks.All.TryGetValue(TruckId, out var truck) ? ""
        : truck.TruckModelId is { Type: TruckType.Super, SuperTruckId: var classic } ? LocalizationService.GetSuperTruckName(classic)
        : $"{LocalizationService.GetStationName(StationType.Garage, truck.TruckModelId.StationId)}, {truck.TruckModelId.WorkerArchetype.Localize()}";

    /// <summary>It breaks down at once.</summary>
    [Sort(2), DisplayName("Reduce Durability To Zero")]
    public void ReduceDurabilityToZero()
    {
        // The tag holds the same number as the key in the collection, so one TruckId serves for
        // both.
        if (entities.Entities.FirstOrDefault(truck => truck.Get<TruckTag>().TruckId == TruckId)?.Get<DurabilityComponent>() is not { } durability)
        {
            logger.Error("There is no truck {0} on the road", TruckId);
            return;
        }
        // Damage as large as the durability uses it up, and the flag makes the truck count as
        // broken without a further check.
        durability.AccumulatedDamage = durability.Durability;
        durability.IsBroken = true;
    }

    /// <summary>Where each truck is going, on what kind of way, how fast, and for whom it waits.</summary>
    [Sort(3)]
    public void LogTraffic() => logger.Log(LogLevel.Information, entities.Entities.ToMultiLineString(truck =>
    {
        var (intent, agent) = (truck.Get<NavigationIntentComponent>(), truck.Get<NavigationAgentComponent>());
        // Finds the owner of the detected agent. With none detected nothing matches, and the part
        // about waiting is left out below.
        var ahead = entities.Entities.FirstOrDefault(other => other.Get<NavigationAgentComponent>() == agent.DetectedTruck)?.Get<TruckTag>().TruckId;
        var (from, to) = (intent.Path.From.Id, intent.Path.To.Id);
        // The kind of way is looked up among the edges that leave the path's start; if that has
        // none, the text stays empty here.
        var way = navigation.OutgoingEdgesMap.GetValueOrDefault(from)?.FirstOrDefault(edge => edge.ToId == to).EdgeType;
        return $"{truck.Get<TruckTag>().TruckId}: {intent.Direction}, {way} {from} to {to}, {agent.ActualSpeed:0.0} a second"
            + (ahead is null ? "" : $", behind {ahead} for {agent.WaitingTime:0.0} s");
    }));
}
