/*
 * Translates what a mission names into station types and upgradeable types. ToStationType throws
 * for whatever is no station, so a caller who is not sure asks IsStation first.
 * MatchesUpgradeableType reaches further and also takes managers, super trucks, the lucky wheel
 * and Any.
 */
namespace Dazidiro.Progression;

/// <summary>What a mission is about, in the words of the stations and of whatever has levels.</summary>
public static class MissionStationComponentsExtensions
{
    /// <summary>
    /// Names the same five values as ToStationType. A new station belongs in both, or it would pass
    /// here and throw there.
    /// </summary>
    public static bool IsStation(this MissionComponents component) =>
        component is MissionComponents.PickUpStation
            or MissionComponents.DropOffStation or MissionComponents.RecycleStation or MissionComponents.MaintenanceStation
            or MissionComponents.GarageStation;

    public static StationType ToStationType(this MissionComponents component) => component switch
    {
        MissionComponents.PickUpStation => StationType.PickUp,
        MissionComponents.DropOffStation => StationType.DropOff,
        MissionComponents.RecycleStation => StationType.Recycle,
        MissionComponents.MaintenanceStation => StationType.Maintenance,
        MissionComponents.GarageStation => StationType.Garage,
        _ => throw new ArgumentOutOfRangeException(nameof(component), component, null),
    };

    /// <summary>
    /// Any matches whatever it is compared with; the other components match one type each, so
    /// PickUpStation is true for the pick-up station and false for a manager. LuckyWheel is paired
    /// with Rng, though the names differ. A component without an arm throws instead of giving
    /// false.
    /// </summary>
    public static bool MatchesUpgradeableType(this MissionComponents component, UpgradeableType upgradeableType) => component switch
    {
        MissionComponents.Any => true,
        MissionComponents.PickUpStation => upgradeableType == UpgradeableType.PickUpStation,
        MissionComponents.DropOffStation => upgradeableType == UpgradeableType.DropOffStation,
        MissionComponents.RecycleStation => upgradeableType == UpgradeableType.RecycleStation,
        MissionComponents.MaintenanceStation => upgradeableType == UpgradeableType.MaintenanceStation,
        MissionComponents.GarageStation => upgradeableType == UpgradeableType.GarageStation,
        MissionComponents.Manager => upgradeableType == UpgradeableType.Manager,
        MissionComponents.SuperTruck => upgradeableType == UpgradeableType.SuperTruck,
        MissionComponents.LuckyWheel => upgradeableType == UpgradeableType.Rng,
        _ => throw new ArgumentOutOfRangeException(nameof(component), component, null),
    };
}
