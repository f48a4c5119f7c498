/*
 * Grows each target stat by level and emits it for the super truck. Base and increase come from
 * the owner type that the subclass passes, but the level is always that of SuperTruck. The boost
 * subclass thus reads SuperTruckBoost and still writes under SuperTruck, where the Boost category
 * keeps its results apart from the Current ones.
 */
using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;
using static Dazidiro.Stats.StatOwner;

namespace Dazidiro.Stats;

/// <summary>Stats of super trucks that grow with their level: base x (1 + increase) ^ (level - 1).</summary>
public abstract class AbstractSuperTruckStatsCalculator(StatOwnerType owner, StatCategory output, params StatName[] targetStats) : AbstractCalculator(
    [new(owner, AnyId, StatName.Any, Base), new(owner, AnyId, StatName.Any, IncreasePerLevel), new(SuperTruck, AnyId, Level, Current)],
    [.. targetStats.Select(name => new StatId(SuperTruck, AnyId, name, output))])
{
    readonly StatRowsCache<StatRow> truckRows = new(16, targetStats);

    public override void ResetCache() => truckRows.Clear();

    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        truckRows.With(valueProvider).Join(filteredStats[0]).Join(filteredStats[1]).JoinLevel(filteredStats[2]);
        // Level 1 gives the base itself; base 100 with increase 0.1 gives 121 at level 3. At level
        // 0 nothing is emitted, and an earlier value stays registered.
        foreach (var (name, rows) in truckRows.Rows)
            foreach (var row in rows)
                if (row.Level > 0) Emit(new(SuperTruck, row.OwnerId, name, output), row.Base * Math.Pow(1 + row.IncreasePerLevel, row.Level - 1));
    }

    internal struct StatRow : IStatRow
    {
        public int OwnerId { get; set; }
        public double Base, IncreasePerLevel, Level;
    }
}

public sealed class SuperTruckCurrentStatsCalculator()
    : AbstractSuperTruckStatsCalculator(SuperTruck, Current, [.. GarageStationCurrentStatsCalculator.TruckStats, UpgradeCost]);

public sealed class SuperTruckBoostCurrentStatsCalculator()
    : AbstractSuperTruckStatsCalculator(SuperTruckBoost, Boost, GarageStationCurrentStatsCalculator.TruckStats);
