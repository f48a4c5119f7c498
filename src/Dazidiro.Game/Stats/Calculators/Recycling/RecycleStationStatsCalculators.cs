using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;
using static Dazidiro.Stats.StatOwner;

namespace Dazidiro.Stats;

/// <summary>Batch size, loading and burning of a recycling station before its item and its manager: base x growth.</summary>
public sealed class RecycleStationRawStatsCalculator() : AbstractCalculator(
    [new(RecyclingStation, AnyId, Level, Current), new(RecyclingStation, AnyId, StatName.Any, Base),
    new(RecyclingStation, AnyId, StatName.Any, TotalIncrement)],
    [.. RecycleStats.Select(name => new StatId(RecyclingStation, AnyId, name, CurrentRaw))])
{
    public static readonly StatName[] RecycleStats = [Capacity, TransferRate, Burn];

    readonly HashSet<int> updatedStationIds = [];
    readonly StatRowsCache<Row> rowsCache = new(8, RecycleStats);

    public override void ResetCache() => rowsCache.Clear();
    public override void OnDependencyUpdated(StatId updatedDependency) => updatedStationIds.Add(updatedDependency.OwnerId);

    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        rowsCache.With(valueProvider).Join(filteredStats[1]).Join(filteredStats[2]).JoinLevel(filteredStats[0]);
        foreach (var (name, rows) in rowsCache.Rows)
            foreach (var row in rows)
                if (row.Level > 0 && updatedStationIds.Contains(row.OwnerId))
                    Emit(new(RecyclingStation, row.OwnerId, name, CurrentRaw), row.Base * row.TotalIncrement);
        updatedStationIds.Clear();
    }

    internal struct Row : IStatRow
    {
        public int OwnerId { get; set; }
        public double Level, Base, TotalIncrement;
    }
}

/// <summary>The same three stats with the multipliers of the item that is recycled, and with the manager. A locked station has 0.</summary>
public sealed class RecycleStationCurrentStatsCalculator() : AbstractCalculator(
    [
        new(RecyclingStation, AnyId, Level, Current),
        new(RecyclingStation, AnyId, StatName.Any, Multiplier),
        new(RecyclingStation, AnyId, StatName.Any, CurrentRaw),
        new(RecyclingStation, AnyId, StatName.Any, IncreasePerLevel),
        new(Manager, AnyId, Value, Current, RecyclingStation, AnyId),
    ],
    [
        .. RecycleStationRawStatsCalculator.RecycleStats.Select(name => new StatId(RecyclingStation, AnyId, name, Current)),
        .. RecycleStationRawStatsCalculator.RecycleStats.Select(name => new StatId(RecyclingStation, AnyId, name, Next)),
    ])
{
    readonly HashSet<int> updatedStationIds = [];
    readonly StatRowsCache<Row> rowsCache = new(8, RecycleStationRawStatsCalculator.RecycleStats);

    public override void ResetCache() => rowsCache.Clear();

    public override void OnDependencyUpdated(StatId updatedDependency) =>
        updatedStationIds.Add(updatedDependency.IsReference ? updatedDependency.TargetOwnerId : updatedDependency.OwnerId);

    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        rowsCache.With(valueProvider).Join(filteredStats[2]).Join(filteredStats[1]).Join(filteredStats[3]).JoinLevel(filteredStats[0])
            .JoinReferenceColumn(filteredStats[4], Value);
        foreach (var (name, rows) in rowsCache.Rows)
            foreach (var row in rows)
            {
                if (!updatedStationIds.Contains(row.OwnerId)) continue;
                var current = row.Level <= 0 ? 0 : row.CurrentRaw * OneIfZero(row.Multiplier) * OneIfZero(row.Value);
                Emit(new(RecyclingStation, row.OwnerId, name, Current), current);
                Emit(new(RecyclingStation, row.OwnerId, name, Next), current * (1 + row.IncreasePerLevel));
            }
        updatedStationIds.Clear();
    }

    static double OneIfZero(double factor) => factor == 0 ? 1 : factor;

    internal struct Row : IStatRow
    {
        public int OwnerId { get; set; }
        public double Level, IncreasePerLevel, Multiplier, CurrentRaw, Value;
    }
}
