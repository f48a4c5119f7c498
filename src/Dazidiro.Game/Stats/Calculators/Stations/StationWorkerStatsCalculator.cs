using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;
using static Dazidiro.Stats.StatOwner;

namespace Dazidiro.Stats;

/// <summary>What the workers of a station do, one of them and all together. They share the id of their station.</summary>
public abstract class AbstractStationWorkerStatsCalculator(StatOwnerType worker, params StatName[] targetStats) : AbstractCalculator(
    [
        new(worker, AnyId, Level, Current),
        new(worker, AnyId, StatName.Any, Base),
        new(worker, AnyId, StatName.Any, IncreasePerLevel),
        new(worker, AnyId, StatName.Any, TotalIncrement),
        new(worker, AnyId, Count, Current),
        new(Manager, AnyId, Value, Current, worker.ToStationStatOwner(), AnyId),
        new(worker, AnyId, Speed, Current),
        new(worker, AnyId, CycleLength, Average),
    ],
    [.. targetStats.SelectMany(name => new StatId[] { new(worker, AnyId, name, Current), new(worker, AnyId, name, Next), new(worker, AnyId, name, Total) })])
{
    readonly HashSet<int> updatedStationIds = [];
    readonly StatRowsCache<StatRow> rowsCache = new(4, targetStats);

    /// <summary>The share of his time that a worker spends on his work proper.</summary>
    private protected virtual double GetEfficiency(in StatRow row) => 1;

    public override void ResetCache() => rowsCache.Clear();

    public override void OnDependencyUpdated(StatId updatedDependency) =>
        updatedStationIds.Add(updatedDependency.IsReference ? updatedDependency.TargetOwnerId : updatedDependency.OwnerId);

    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        rowsCache.With(valueProvider).JoinLevel(filteredStats[0])
            .Join(filteredStats[1]).Join(filteredStats[2]).Join(filteredStats[3])
            .JoinColumn(filteredStats[4], Count)
            .JoinReferenceColumn(filteredStats[5], Value)
            .JoinColumn(filteredStats[6], Speed)
            .JoinColumn(filteredStats[7], CycleLength);
        foreach (var (name, rows) in rowsCache.Rows)
            foreach (var row in rows)
            {
                if (row.Level <= 0 || !updatedStationIds.Contains(row.OwnerId)) continue;
                var current = row.Base * (row.TotalIncrement > 0 ? row.TotalIncrement : 1) * (row.Value > 0 ? row.Value : 1);
                var total = row.Count * current * GetEfficiency(row);
                Emit(new(worker, row.OwnerId, name, Current), current);
                Emit(new(worker, row.OwnerId, name, Total), total);
                Emit(new(worker, row.OwnerId, name, Next), total * (1 + row.IncreasePerLevel));
            }
        updatedStationIds.Clear();
    }

    internal struct StatRow : IStatRow
    {
        public int OwnerId { get; set; }
        public double Level, Base, IncreasePerLevel, TotalIncrement, Count, Value, Speed, CycleLength;
    }
}

/// <summary>Pick-up workers walk to the pile and back: only loading counts.</summary>
public sealed class PickUpStationWorkerStatsCalculator() : AbstractStationWorkerStatsCalculator(PickUpWorker, TransferRate)
{
    const double PickUpWorkerLoadingDuration = 4; // seconds

    private protected override double GetEfficiency(in StatRow row) =>
        row.Speed == 0 ? 1 : PickUpWorkerLoadingDuration / (row.CycleLength / row.Speed + PickUpWorkerLoadingDuration);
}

public sealed class DropOffStationWorkerStatsCalculator() : AbstractStationWorkerStatsCalculator(DropOffWorker, Capacity);
public sealed class MaintenanceStationWorkerStatsCalculator() : AbstractStationWorkerStatsCalculator(MaintenanceWorker, TransferRate);
public sealed class RecycleStationWorkerStatsCalculator() : AbstractStationWorkerStatsCalculator(RecycleWorker, Capacity, TransferRate, Burn);
