using System.ComponentModel;

namespace Dazidiro.Simulation;

[Category("Trucks")]
public sealed class TrucksCheatContainer(ITruckCollectionModel trucks, ITruckArchetypeRegistry entities, ILogger logger) : ICheatContainer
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
        if (entities.Entities.FirstOrDefault(truck => truck.Get<TruckTag>().TruckId == TruckId)?.Get<DurabilityComponent>() is not { } durability)
        {
            logger.Error("There is no truck {0} on the road", TruckId);
            return;
        }
        durability.AccumulatedDamage = durability.Durability;
        durability.IsBroken = true;
    }
}
