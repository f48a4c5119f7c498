namespace Dazidiro.Common;

/// <summary>Whatever has levels. The stations have the values of their own types.</summary>
public enum UpgradeableType
{
    PickUpStation = 0,
    DropOffStation = 1,
    MaintenanceStation = 2,
    RecycleStation = 3,
    GarageStation = 4,
    Manager = 5,
    SuperTruck = 6,
    Rng = 7,
}
