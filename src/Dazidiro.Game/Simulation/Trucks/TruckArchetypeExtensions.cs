/*
 * Translates a truck's archetype into the stat it stands for, the stat type that goes with it, and
 * its name for the player. The three switches are independent and list the same archetypes by
 * hand, so a new one has to be added to all three; until then it compiles but throws when it is
 * asked for.
 */
using Dazidiro.Stats;

namespace Dazidiro.Simulation;

public static class TruckArchetypeExtensions
{
    /// <summary>The stat in which these trucks are strongest, and which a classic of this archetype lends to its garage.</summary>
    public static StatName ToStatName(this TruckArchetype truckArchetype) => truckArchetype switch
    {
        TruckArchetype.None => StatName.Any,
        TruckArchetype.Speedy => StatNames.Truck.Speed,
        TruckArchetype.Heavy => StatNames.Truck.Capacity,
        TruckArchetype.Endurance => StatNames.Truck.Durability,
        TruckArchetype.Efficient => StatNames.Truck.TransferRate,
        _ => throw new ArgumentOutOfRangeException(nameof(truckArchetype), truckArchetype, null),
    };

    /// <summary>
    /// Not to be derived from ToStatName by name: None gives Output here and Any there, and Heavy
    /// gives GarageCapacity.
    /// </summary>
    public static UpgradeableStatType ToUpgradeableStatType(this TruckArchetype truckArchetype) => truckArchetype switch
    {
        TruckArchetype.None => UpgradeableStatType.Output,
        TruckArchetype.Speedy => UpgradeableStatType.Speed,
        TruckArchetype.Heavy => UpgradeableStatType.GarageCapacity,
        TruckArchetype.Endurance => UpgradeableStatType.Durability,
        TruckArchetype.Efficient => UpgradeableStatType.TruckTransferRate,
        _ => throw new ArgumentOutOfRangeException(nameof(truckArchetype), truckArchetype, null),
    };

    /// <summary>
    /// None, which super trucks have, gives an empty text without a lookup.
    /// </summary>
    public static string Localize(this TruckArchetype truckArchetype) => truckArchetype switch
    {
        TruckArchetype.None => "",
        TruckArchetype.Speedy => LocalizationService.Localize("Truck.Archetype.Speedy"),
        TruckArchetype.Heavy => LocalizationService.Localize("Truck.Archetype.Heavy"),
        TruckArchetype.Endurance => LocalizationService.Localize("Truck.Archetype.Endurance"),
        TruckArchetype.Efficient => LocalizationService.Localize("Truck.Archetype.Efficient"),
        _ => throw new IncompleteEnumHandlerException<TruckArchetype>(truckArchetype),
    };
}
