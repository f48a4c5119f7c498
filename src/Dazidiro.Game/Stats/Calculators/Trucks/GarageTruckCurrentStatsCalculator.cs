using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;
using static Dazidiro.Stats.StatOwner;

namespace Dazidiro.Stats;

/// <summary>
/// What each truck can do. An ordinary one takes the stats of its garage, raised by the garage's boost; a super truck
/// multiplies the load of its garage and has its own speed.
/// </summary>
public sealed class GarageTruckCurrentStatsCalculator() : AbstractCalculator(
    [
        new(GarageStation, AnyId, StatName.Any, CurrentRaw, Truck, AnyId),
        new(SuperTruck, AnyId, StatName.Any, Current, Truck, AnyId),
        new(GarageStation, AnyId, StatName.Any, Boost, Truck, AnyId),
    ],
    [.. GarageStationCurrentStatsCalculator.TruckStats.Select(name => new StatId(Truck, AnyId, name, Current))])
{
    readonly StatRowsCache<StatRow> truckRows = new(32, GarageStationCurrentStatsCalculator.TruckStats);

    public override void ResetCache() => truckRows.Clear();

    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        if (filteredStats[0].FilteredStatIds.Count == 0) return;
        truckRows.Clear(); // trucks come and go
        truckRows.With(valueProvider)
            .JoinReference(filteredStats[0], Current).JoinReference(filteredStats[1], Multiplier).JoinReference(filteredStats[2], Boost);
        foreach (var (name, rows) in truckRows.Rows)
            for (var i = 0; i < rows.Length; i++)
            {
                ref var row = ref rows[i];
                if (row.Current <= 0) continue;
                var isSuperTruck = row.Multiplier != 0;
                var value = isSuperTruck ? ProcessSuperTruck(name, row.Multiplier, truckRows.Rows[Capacity][i]) : row.Current * (1 + row.Boost);
                Emit(new(Truck, row.OwnerId, name, Current), value);
            }
    }

    static double ProcessSuperTruck(StatName name, double own, in StatRow capacity)
    {
        var load = capacity.Current * capacity.Multiplier;
        return name switch
        {
            Capacity => load,
            TransferRate => load / own, // its stat is the seconds for a full load
            Durability => load * own, // its stat is the loads until it is worn out
            Speed => own,
            _ => 0,
        };
    }

    internal struct StatRow : IStatRow
    {
        public int OwnerId { get; set; }
        public double Current, Multiplier, Boost;
    }
}
