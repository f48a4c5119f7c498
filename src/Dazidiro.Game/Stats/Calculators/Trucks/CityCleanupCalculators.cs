/*
 * Computes the patrol stats of super trucks in three steps linked through the stat registry. The
 * first calculator grows base values by level into Current stats, the second turns those into
 * Power for each truck, and the third sums Power into a Total. Each step writes stats that pass a
 * filter of the next, so a change at the start queues the rest in turn. Filters are read by
 * position, so their order must fit the joins and indexes.
 */
using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;
using static Dazidiro.Stats.StatOwner;

namespace Dazidiro.Stats;

/// <summary>What a super truck can do on patrol. Its load counts for how long it lasts and how fast it unloads.</summary>
public sealed class SuperTruckCityCleanupCurrentStatsCalculator() : AbstractCalculator(
    [
        new(SuperTruckCityCleanup, AnyId, StatName.Any, Base),
        new(SuperTruckCityCleanup, AnyId, StatName.Any, Multiplier),
        new(SuperTruck, AnyId, StatName.Any, IncreasePerLevel),
        new(SuperTruck, AnyId, Level, Current),
    ],
    [.. TargetStats.Select(name => new StatId(SuperTruckCityCleanup, AnyId, name, Current))])
{
    static readonly StatName[] TargetStats = [Capacity, Speed, TransferRate, Durability];

    readonly StatRowsCache<StatRow> truckRows = new(16, TargetStats);

    public override void ResetCache() => truckRows.Clear();

    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        truckRows.With(valueProvider).Join(filteredStats[0]).Join(filteredStats[1]).Join(filteredStats[2]).JoinLevel(filteredStats[3]);
        foreach (var (name, rows) in truckRows.Rows)
            for (var i = 0; i < rows.Length; i++)
            {
                ref var row = ref rows[i];
                if (row.Level <= 0) continue;
                // A multiplier of 0, as in a row that was never filled, counts as 1.
                var multiplier = row.Multiplier > 0 ? row.Multiplier : 1;
                // Index i must mean the same owner in the Capacity rows. With base 100, increase
                // 0.1, level 3 and multiplier 2, load is 242; a Grown of 4 then gives a
                // TransferRate of 60.5 or a Durability of 968.
                var load = multiplier * truckRows.Rows[Capacity][i].Grown;
                Emit(new(SuperTruckCityCleanup, row.OwnerId, name, Current), name switch
                {
                    Durability => load * row.Grown,
                    TransferRate => load / row.Grown,
                    _ => multiplier * row.Grown,
                });
            }
    }

    internal struct StatRow : IStatRow
    {
        public int OwnerId { get; set; }
        public double Base, IncreasePerLevel, Multiplier, Level;

        public readonly double Grown => Base * Math.Pow(1 + IncreasePerLevel, Level - 1);
    }
}

/// <summary>How strong a super truck is against a heap: ten times what it moves away before it is worn out.</summary>
public sealed class SuperTruckCityCleanupPowerStatCalculator() : AbstractCalculator(
    [
        new(SuperTruckCityCleanup, AnyId, Capacity, Current),
        new(SuperTruck, AnyId, Durability, Current),
        new(SuperTruckCityCleanup, AnyId, Speed, Current),
        new(SuperTruckCityCleanup, AnyId, TransferRate, Base),
        new(SuperTruckCityCleanup, AnyId, StatNames.CityCleanup.BossDistance, Base),
        new(SuperTruck, AnyId, Level, Current),
    ],
    [new(SuperTruckCityCleanup, AnyId, StatNames.Truck.Power, Current)])
{
    /// <summary>
    /// Only the first filter is looped over; the others make a change in their stats run this
    /// again.
    /// </summary>
    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        foreach (var truck in filteredStats[0].FilteredStatIds)
        {
            double Read(StatOwnerType owner, StatName name, StatCategory category) =>
                valueProvider.GetReferenceValue(new(owner, truck.OwnerId, name, category));

            if (Read(SuperTruck, Level, Current) <= 0) continue;
            var load = valueProvider.GetValue(truck);
            var way = Read(SuperTruckCityCleanup, StatNames.CityCleanup.BossDistance, Base) / Read(SuperTruckCityCleanup, Speed, Current);
            // TransferRate is read from Base because Current holds load divided by time. With 3
            // seconds and a way of 5, round is 16; load 200 and durability 4 then give 4 * 200 /
            // 16 * 10 = 500.
            var round = (Read(SuperTruckCityCleanup, TransferRate, Base) + way) * 2; // seconds
            Emit(truck.With(StatNames.Truck.Power), load <= 0 ? 0 : Read(SuperTruck, Durability, Current) * load / round * 10);
        }
    }
}

public sealed class SuperTruckCityCleanupTotalPowerStatCalculator()
    : SumCalculator(new(SuperTruckCityCleanup, AnyId, StatNames.Truck.Power, Current), Total);
