namespace Dazidiro.Simulation;

/// <summary>The links of the junkyard's chain that can hold it up.</summary>
[Flags]
public enum Bottleneck
{
    None = 0,
    PickUp = 1,
    DropOff = 2,
    Recycle = 4,
    TruckTransferRate = 8,
    TruckTotalCapacity = 16,
}
