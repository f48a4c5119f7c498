namespace Dazidiro.Simulation;

/// <summary>What the links of the junkyard's chain can do: junk a second, or junk that they hold.</summary>
public readonly record struct ChainLinks(double Trucks, double Recycle, double PickUp, double TruckCapacity, double DropOffCapacity)
{
    /// <summary>What drop-off stations have room for while the recyclers empty them.</summary>
    public double Room => Recycle * DropOffCapacity / Trucks;

    public static ChainLinks Of(IReadOnlyDictionary<Bottleneck, IReadOnlyReactiveProperty<double>> values) =>
        new(values[Bottleneck.TruckTransferRate].Value, values[Bottleneck.Recycle].Value, values[Bottleneck.PickUp].Value,
            values[Bottleneck.TruckTotalCapacity].Value, values[Bottleneck.DropOff].Value);

    /// <summary>
    /// All links that are too weak, and those of them that hold the yard up: where three or more are weak, the one that is
    /// nearest to being good enough is left out.
    /// </summary>
    public (Bottleneck Weak, Bottleneck Holding) FindBottlenecks(BottleneckConfig config)
    {
        var (found, count) = (Bottleneck.None, 0);
        var (nearest, smallest) = (Bottleneck.None, double.MaxValue);

        if (GreaterThan(Recycle, Trucks, config.RecycleToTruckTransferRateTolerance) && GreaterThan(PickUp, Trucks, config.PickupToTruckTransferRateTolerance))
            Add(Bottleneck.TruckTransferRate, Math.Min(
                Excess(Recycle, Trucks, config.RecycleToTruckTransferRateTolerance), Excess(PickUp, Trucks, config.PickupToTruckTransferRateTolerance)));
        if (GreaterThan(Trucks, PickUp, config.TruckToPickupTransferRateTolerance))
            Add(Bottleneck.PickUp, Excess(Trucks, PickUp, config.TruckToPickupTransferRateTolerance));
        if (GreaterThan(Trucks, Recycle, config.TruckToRecycleTransferRateToleranceForRecycle))
            Add(Bottleneck.Recycle, Math.Min(
                Excess(Trucks, Recycle, config.TruckToRecycleTransferRateToleranceForRecycle),
                    Excess(PickUp, Recycle, config.PickupToRecycleTransferRateTolerance)));
        if (GreaterThan(TruckCapacity, Room, config.TruckToDropOffCapacityTolerance))
            Add(Bottleneck.DropOff, Excess(TruckCapacity, Room, config.TruckToDropOffCapacityTolerance));
        return (found, count >= 3 ? found & ~nearest : found);

        void Add(Bottleneck link, double excess)
        {
            found |= link;
            count++;
            if (excess < smallest) (nearest, smallest) = (link, excess);
        }
    }

    static bool GreaterThan(double a, double b, double tolerance) => a > (1 + tolerance) * b;
    static double Excess(double a, double b, double tolerance) => (a - b) / b - tolerance;
}
