/*
 * Compares the links of the yard's chain with one another and returns the result as text, one line
 * for each comparison. Describe takes the current bottleneck values and pairs them with the
 * tolerances from the config; Line does the arithmetic and the colouring.
 */
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>Why the yard is held up where it is.</summary>
public sealed class ChainReport(IBottleneckModel bottleneck, BottleneckConfig config)
{
    /// <summary>For each link what it can do, by how much others outdo it, and in brackets how much of that is all right.</summary>
    public string Describe()
    {
        var links = ChainLinks.Of(bottleneck.BottleneckCurrentValues);
        var (trucks, cranes, workshops) = (links.Trucks, links.PickUp, links.Recycle);
        // Without truck output the comparisons would divide by zero, so they are left out.
        return trucks <= 0 ? "Nothing moves yet" : string.Join('\n',
            $"Held up by: {bottleneck.CurrentBottleneck.Value}",
            Line("Trucks", trucks,
                ("workshops", workshops, config.RecycleToTruckTransferRateTolerance), ("cranes", cranes, config.PickupToTruckTransferRateTolerance)),
            Line("Cranes", cranes,
                ("trucks", trucks, config.TruckToPickupTransferRateTolerance), ("workshops", workshops, config.RecycleToPickupTransferRateTolerance)),
            Line("Workshops", workshops,
                ("trucks", trucks, config.TruckToRecycleTransferRateToleranceForRecycle), ("cranes", cranes, config.PickupToRecycleTransferRateTolerance)),
            Line("Workshops behind better cranes", workshops, ("trucks", trucks, config.TruckToRecycleTransferRateToleranceForPickup)),
            Line("Sorters", links.Room, ("trucks", links.TruckCapacity, config.TruckToDropOffCapacityTolerance)));
    }

    /// <summary>
    /// An output of 10 against another's 12 gives +20%. With a tolerance of 10% the limit is 11, so
    /// it turns red: this link lags too far behind. With 25% the limit is 12.5 and it stays green.
    /// </summary>
    static string Line(string link, double output, params (string Name, double Output, double Tolerance)[] others) =>
        $"{link} {Numbers.MinifiedStat(output)}: " + others.Select(other => $"{other.Name} "
            + $"{other.Output / output - 1:+0%;-0%}".Colorize(other.Output > (1 + other.Tolerance) * output ? UIColors.RedHex : UIColors.GreenHex)
            + $" ({other.Tolerance:0%})").Join();
}
