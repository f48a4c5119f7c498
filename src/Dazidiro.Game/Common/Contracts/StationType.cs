/*
 * Numbers the station kinds; UpgradeableType repeats these values, 0 to 4.
 */
namespace Dazidiro.Common;

public enum StationType
{
    PickUp = 0,
    DropOff = 1,
    Maintenance = 2,
    Recycle = 3,
    Garage = 4,
}
