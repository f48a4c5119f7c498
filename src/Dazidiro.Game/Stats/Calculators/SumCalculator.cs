/*
 * Adds up one stat over its owners in CalculateStats. Subclasses only choose the stat and the
 * category of the result. That category must differ from the summed one, or the result would pass
 * the calculator's own filter and be counted in the next sum.
 */
using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;
using static Dazidiro.Stats.StatOwner;

namespace Dazidiro.Stats;

/// <summary>One stat of all owners together, under owner id "any".</summary>
public abstract class SumCalculator(StatId summed, StatCategory output) : AbstractCalculator([new(summed)], [summed.With(output)])
{
    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider) =>
        Emit(summed.With(output), valueProvider.SumValues(filteredStats[0].FilteredStatIds));
}

public sealed class TruckTotalCapacityStatCalculator() : SumCalculator(new(Truck, AnyId, Capacity, Current), Total);
public sealed class GarageStationTotalFrictionValueCalculator() : SumCalculator(new(GarageStation, AnyId, Value, Current), Total);
public sealed class ManagerTotalProfitBoostCalculator() : SumCalculator(new(Manager, AnyId, StatNames.Manager.ProfitBoost, Current), Total);
