/*
 * Works out the current value, upgrade cost and profit boost of managers whose inputs have
 * changed. OnDependencyUpdated collects their ids; CalculateStats joins level, base and increase
 * into rows, emits the grown value for the collected managers and then empties the set.
 */
using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;
using static Dazidiro.Stats.StatOwner;

namespace Dazidiro.Stats;

/// <summary>What a manager brings and costs: base x (1 + increase) ^ (level - 1).</summary>
public sealed class ManagerCurrentStatsCalculator() : AbstractCalculator(
    [new(Manager, AnyId, Level, Current), new(Manager, AnyId, StatName.Any, Base), new(Manager, AnyId, StatName.Any, IncreasePerLevel)],
    [.. TargetStats.Select(name => new StatId(Manager, AnyId, name, Current))])
{
    /// <summary>
    /// Sets both the stats that are emitted and the tables of the cache, so a new name here is
    /// enough to have it calculated.
    /// </summary>
    public static readonly StatName[] TargetStats = [Value, UpgradeCost, StatNames.Manager.ProfitBoost];

    readonly HashSet<int> invalidatedManagers = [];
    readonly StatRowsCache<StatRow> statRowsCache = new(16, TargetStats);

    public override void ResetCache() => statRowsCache.Clear();
    public override void OnDependencyUpdated(StatId updatedDependency) => invalidatedManagers.Add(updatedDependency.OwnerId);

    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        statRowsCache.With(valueProvider).Join(filteredStats[1]).Join(filteredStats[2]).JoinLevel(filteredStats[0]);
        // There is a table of rows for each stat name. A manager without a row in it is passed
        // over, yet is still forgotten at the end.
        foreach (var (name, rows) in statRowsCache.Rows)
            foreach (var manager in invalidatedManagers)
                if (statRowsCache.FindOwnerIndex(manager) is >= 0 and var index) Emit(new(Manager, manager, name, Current), rows[index].Grown);
        invalidatedManagers.Clear();
    }

    internal struct StatRow : IStatRow
    {
        public int OwnerId { get; set; }
        public double IncreasePerLevel, Level, Base;

        /// <summary>
        /// Level 1 gives the base itself. A base of 100 with an increase of 0.1 gives 100 x 1.1 x
        /// 1.1 = 121 at level 3.
        /// </summary>
        public readonly double Grown => Base * Math.Pow(1 + IncreasePerLevel, Level - 1);
    }
}
