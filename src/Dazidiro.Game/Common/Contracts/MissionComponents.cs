/*
 * Numbers what a mission can concern; Any is 0, so an unset field of this type reads as Any.
 */
namespace Dazidiro.Common;

/// <summary>What a mission is about.</summary>
public enum MissionComponents
{
    Any = 0,
    PickUpStation = 1,
    DropOffStation = 2,
    RecycleStation = 3,
    MaintenanceStation = 4,
    Truck = 5,
    Cash = 6,
    GarageStation = 7,
    InvestmentCurrency = 8,
    CityCleanup = 9,
    Manager = 10,
    SuperTruck = 11,
    LuckyWheel = 12,
}
