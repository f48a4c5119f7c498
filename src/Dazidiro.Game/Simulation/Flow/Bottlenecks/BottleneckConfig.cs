namespace Dazidiro.Simulation;

/// <summary>By how much one link of the chain may do better than the other before that one counts as too weak; 0.25 is a quarter.</summary>
public sealed record BottleneckConfig
{
    public double RecycleToTruckTransferRateTolerance { get; init; } = 0.25;
    public double PickupToTruckTransferRateTolerance { get; init; } = 0.25;
    public double RecycleToPickupTransferRateTolerance { get; init; } = 0.25;
    public double TruckToPickupTransferRateTolerance { get; init; } = 0.25;
    public double PickupToRecycleTransferRateTolerance { get; init; } = 0.25;
    public double TruckToRecycleTransferRateToleranceForPickup { get; init; } = 0.25;
    public double TruckToRecycleTransferRateToleranceForRecycle { get; init; } = 0.25;
    public double TruckToDropOffCapacityTolerance { get; init; } = 0.25;
}
