using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;
using static Dazidiro.Stats.StatOwner;

namespace Dazidiro.Stats;

/// <summary>
/// What the next level costs: base x growth of all levels x (1 + tier increase) ^ full tiers. For stations and, priced on
/// the level of the workers, for their training.
/// </summary>
public abstract class AbstractStationCostCalculator(StatOwnerType station) : AbstractCalculator(
    [
        new(station, AnyId, Level, Current),
        new(station, AnyId, UpgradeCost, Base),
        new(station, AnyId, UpgradeCost, TotalIncrement),
        new(StatOwner.Dazidiro, AnyId, StatNames.Dazidiro.LevelsPerTier, Current),
        new(StatOwner.Dazidiro, AnyId, StatNames.Dazidiro.CostIncreasePerTier, Current),
    ],
    [new(station, AnyId, UpgradeCost, Current)])
{
    readonly HashSet<int> updatedStationIds = [];
    readonly StatRowsCache<StatRow> rowsCache = new(4, UpgradeCost);

    public override void ResetCache() => rowsCache.Clear();
    public override void OnDependencyUpdated(StatId updatedDependency) => updatedStationIds.Add(updatedDependency.OwnerId);

    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        if (!filteredStats.AllFiltersAreSatisfied()) return;
        rowsCache.With(valueProvider).JoinLevel(filteredStats[0]).Join(filteredStats[1]).Join(filteredStats[2]);
        var levelsPerTier = filteredStats[3].FirstValue(valueProvider);
        var increasePerTier = filteredStats[4].FirstValue(valueProvider);
        foreach (var row in rowsCache.Rows[UpgradeCost])
            if (row.Level > 0 && updatedStationIds.Contains(row.OwnerId))
                Emit(
                    new(station, row.OwnerId, UpgradeCost, Current),
                    row.Base * row.TotalIncrement * Math.Pow(1 + increasePerTier, Math.Floor(row.Level / levelsPerTier)));
        updatedStationIds.Clear();
    }

    internal struct StatRow : IStatRow
    {
        public int OwnerId { get; set; }
        public double Base, TotalIncrement, Level;
    }
}

public sealed class PickUpStationCostCalculator() : AbstractStationCostCalculator(PickUpStation);
public sealed class DropOffStationCostCalculator() : AbstractStationCostCalculator(DropOffStation);
public sealed class RecycleStationCostCalculator() : AbstractStationCostCalculator(RecyclingStation);
public sealed class MaintenanceStationCostCalculator() : AbstractStationCostCalculator(MaintenanceStation);
public sealed class GarageStationCostCalculator() : AbstractStationCostCalculator(GarageStation);

public sealed class PickUpStationFrictionCostCalculator() : AbstractStationCostCalculator(PickUpWorker);
public sealed class DropOffStationFrictionCostCalculator() : AbstractStationCostCalculator(DropOffWorker);
public sealed class RecycleStationFrictionCostCalculator() : AbstractStationCostCalculator(RecycleWorker);
public sealed class MaintenanceStationFrictionCostCalculator() : AbstractStationCostCalculator(MaintenanceWorker);
