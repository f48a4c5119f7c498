namespace Dazidiro.Common;

/// <summary>The stats that an upgrade changes, as the player sees them.</summary>
public enum UpgradeableStatType
{
    AddedValue = 0,
    BaseValue = 1,
    DropOffCapacity = 2,
    Durability = 3,
    MultiplierValue = 4,
    Speed = 5,
    SpeedBoost = 6,
    PickUpTransferRate = 7,
    RecycleTransferRate = 8,
    RecycleBurnRate = 9,
    RecycleHunger = 10,
    DurabilityPerSecond = 11,
    TruckTransferRate = 12,
    Output = 13,
    GarageCapacity = 14,
    GarageValue = 15,
    AvailableWorkers = 16,
}
