using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;
using static Dazidiro.Stats.StatOwner;

namespace Dazidiro.Stats;

/// <summary>What a station does: base x growth of its levels x its manager, then raised by its boost.</summary>
public abstract class AbstractStationStatCalculator(StatOwnerType station, params StatName[] targetStats) : AbstractCalculator(
    [
        new(station, AnyId, Level, Current),
        new(station, AnyId, StatName.Any, Base),
        new(station, AnyId, StatName.Any, IncreasePerLevel),
        new(station, AnyId, StatName.Any, TotalIncrement),
        new(station, AnyId, StatName.Any, Boost),
        new(Manager, AnyId, Value, Current, station, AnyId),
    ],
    [.. targetStats.SelectMany(name =>
    new StatId[] { new(station, AnyId, name, CurrentRaw), new(station, AnyId, name, Current), new(station, AnyId, name, Next) })])
{
    readonly HashSet<int> updatedStationIds = [];
    readonly StatRowsCache<StatRow> rowsCache = new(4, targetStats);

    public override void ResetCache() => rowsCache.Clear();

    public override void OnDependencyUpdated(StatId updatedDependency) =>
        updatedStationIds.Add(updatedDependency.IsReference ? updatedDependency.TargetOwnerId : updatedDependency.OwnerId);

    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        rowsCache.With(valueProvider).JoinLevel(filteredStats[0])
            .Join(filteredStats[1]).Join(filteredStats[2]).Join(filteredStats[3]).Join(filteredStats[4])
            .JoinReferenceColumn(filteredStats[5], Value);
        foreach (var (name, rows) in rowsCache.Rows)
            foreach (var row in rows)
            {
                if (row.Level <= 0 || !updatedStationIds.Contains(row.OwnerId)) continue;
                var raw = row.Base * OneIfMissing(row.TotalIncrement) * OneIfMissing(row.Value);
                var current = raw * (1 + row.Boost);
                Emit(new(station, row.OwnerId, name, CurrentRaw), raw);
                Emit(new(station, row.OwnerId, name, Current), current);
                Emit(new(station, row.OwnerId, name, Next), current * (1 + row.IncreasePerLevel));
            }
        updatedStationIds.Clear();
    }

    static double OneIfMissing(double factor) => factor > 0 ? factor : 1;

    internal struct StatRow : IStatRow
    {
        public int OwnerId { get; set; }
        public double Level, Base, IncreasePerLevel, TotalIncrement, Boost, Value;
    }
}

public sealed class PickUpStationCurrentStatsCalculator() : AbstractStationStatCalculator(PickUpStation, TransferRate);
public sealed class DropOffStationCurrentStatsCalculator() : AbstractStationStatCalculator(DropOffStation, Capacity);
public sealed class MaintenanceStationCurrentStatsCalculator() : AbstractStationStatCalculator(MaintenanceStation, Durability);

public sealed class GarageStationCurrentStatsCalculator() : AbstractStationStatCalculator(GarageStation, TruckStats)
{
    public static readonly StatName[] TruckStats = [Capacity, TransferRate, Speed, Durability];
}
