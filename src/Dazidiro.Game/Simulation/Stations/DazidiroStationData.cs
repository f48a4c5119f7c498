/*
 * Counts the stations of a level by kind. Of goes through the plan once for each kind and stores
 * the results, and GetStationsCount then only picks the stored number.
 */
using Dazidiro.Levels;

namespace Dazidiro.Simulation;

public interface IDazidiroStationData
{
    int GetStationsCount(StationType stationType);
}

/// <summary>How many stations of each kind a level has; their ids count from 0.</summary>
public sealed record DazidiroStationData(
    int PickUpStationsCount, int DropOffStationsCount, int RecyclingStationsCount, int MaintenanceStationsCount, int GarageStationsCount) : IDazidiroStationData
{
    public static DazidiroStationData Of(LevelPlan plan)
    {
        // All arguments are ints matched by position, so the compiler accepts a swapped pair: keep
        // them in the order of the record's parameters.
        return new(Count(StationType.PickUp), Count(StationType.DropOff), Count(StationType.Recycle), Count(StationType.Maintenance),
            Count(StationType.Garage));

        int Count(StationType type) => plan.Stations.Count(station => station.Kind == type);
    }

    /// <summary>
    /// A kind without an arm throws, so a further one needs a parameter, a count in Of and an arm
    /// here.
    /// </summary>
    public int GetStationsCount(StationType stationType) => stationType switch
    {
        StationType.PickUp => PickUpStationsCount,
        StationType.DropOff => DropOffStationsCount,
        StationType.Maintenance => MaintenanceStationsCount,
        StationType.Recycle => RecyclingStationsCount,
        StationType.Garage => GarageStationsCount,
        _ => throw new ArgumentOutOfRangeException(nameof(stationType), stationType, null),
    };
}
