/*
 * Gives each of the five station kinds its own upgradeable type, which together with a station's
 * id makes the key for finding its upgrade model; other values throw.
 */
namespace Dazidiro.Simulation;

public static class UpgradeableTypeExtensions
{
    public static UpgradeableType ToUpgradeableType(this StationType component) => component switch
    {
        StationType.PickUp => UpgradeableType.PickUpStation,
        StationType.DropOff => UpgradeableType.DropOffStation,
        StationType.Maintenance => UpgradeableType.MaintenanceStation,
        StationType.Recycle => UpgradeableType.RecycleStation,
        StationType.Garage => UpgradeableType.GarageStation,
        _ => throw new ArgumentOutOfRangeException(nameof(component), component, null),
    };
}
