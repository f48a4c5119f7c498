/*
 * Pins down how station types map to the owners of stats and back, and at which levels a station
 * changes its looks. The conversions are checked as round trips, so a new station type needs its
 * way in both directions.
 */
using Dazidiro.Stats;

namespace Dazidiro.Simulation.Tests;

public sealed class StationTypeTests
{
    /// <summary>
    /// The numbers are the enum values themselves, so renumbering StatOwnerType fails here. Null
    /// stands for a station without workers, for which asking must throw.
    /// </summary>
    [Theory]
    [InlineData(StationType.PickUp, 4, 17)]
    [InlineData(StationType.DropOff, 5, 18)]
    [InlineData(StationType.Recycle, 6, 19)]
    [InlineData(StationType.Maintenance, 7, 20)]
    [InlineData(StationType.Garage, 12, null)]
    public void A_station_its_workers_and_their_thresholds_own_stats(StationType type, int station, int? workers)
    {
        var owner = type.ToStatOwnerType();
        Assert.Equal(station, (int)owner);
        Assert.Equal(type, owner.ToStationType());
        Assert.Equal(owner, owner.ToThreshold().IfThresholdToOwner());
        // A threshold has no threshold of its own, so converting twice must throw.
        Assert.Throws<ArgumentOutOfRangeException>(() => owner.ToThreshold().ToThreshold());
        if (workers is null)
        {
            Assert.Throws<ArgumentOutOfRangeException>(() => type.ToWorkerStatOwner());
            return;
        }
        Assert.Equal(workers, (int)type.ToWorkerStatOwner());
        Assert.Equal(owner, type.ToWorkerStatOwner().ToStationStatOwner());
    }

    /// <summary>
    /// The cases sit on both sides of each border: level 10 still gives step 0, and 11 gives 1.
    /// Level 70 lies beyond the maximum of 60 and keeps the last step.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(10, 0)]
    [InlineData(11, 1)]
    [InlineData(20, 1)]
    [InlineData(21, 2)]
    [InlineData(40, 2)]
    [InlineData(41, 3)]
    [InlineData(70, 3)]
    public void A_station_looks_grander_after_levels_10_20_and_40(int level, int step)
    {
        var config = ConfigFile.Read<StationVisualProgressionConfig>();
        Assert.All(Enum.GetValues<StationType>(), type => Assert.Equal(step, config.GetProgressionIndex(type, level, maxLevel: 60)));
    }
}
