namespace Dazidiro.Common;

/// <summary>The rows of the statistics panel.</summary>
public enum StatisticType
{
    TrashPrice = 1,
    TruckTotalTransferRate = 2,
    PickUpTransferRate = 3,
    DropOffCapacity = 4,
    RecycleBurnRate = 5,
    IdleCashPerSecond = 6,
}
