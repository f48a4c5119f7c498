/*
 * Works out the income per second of the current stage in two steps. The first calculator sums
 * junk and cash over the recycling stations; the second depends on these sums, compares them with
 * the junk that trucks bring and emits the efficiency and the total cash. Both emit under the id
 * of the current stage as the owner.
 */
using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;
using static Dazidiro.Stats.StatOwner;

namespace Dazidiro.Stats;

/// <summary>Junk and cash a second if the recycling stations always had enough to do.</summary>
public sealed class RecycleTotalCashCalculator(ICurrentStage currentStage) : AbstractCalculator(
    [
        new(RecyclingStation, AnyId, StatNames.Station.Recycle.JunkPerSecond, Average),
        new(RecyclingStation, AnyId, StatNames.Station.Recycle.CashPerSecond, Average),
    ],
    [
        new(IdleCash, AnyId, StatNames.IdleCash.JunkPerSecond, StatCategories.IdleCash.Recyclers),
        new(IdleCash, AnyId, StatNames.IdleCash.CashPerSecond, StatCategories.IdleCash.Recyclers),
    ])
{
    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        // Filter and output are paired by position, junk with junk and cash with cash, so both
        // lists must keep the same order.
        for (var i = 0; i < OutputStats.Length; i++)
            Emit(OutputStats[i].WithOwnerId((int)currentStage.CurrentId.Value), valueProvider.SumValues(filteredStats[i].FilteredStatIds));
    }
}

/// <summary>The income of the junkyard: of its recycling stations, or of what its trucks bring if that is less.</summary>
public sealed class TotalCashPerSecondCalculator(ICurrentStage currentStage) : AbstractCalculator(
    [
        new(IdleCash, AnyId, StatNames.IdleCash.JunkPerSecond, StatCategories.IdleCash.Recyclers),
        new(IdleCash, AnyId, StatNames.IdleCash.CashPerSecond, StatCategories.IdleCash.Recyclers),
        new(IdleCash, AnyId, StatNames.IdleCash.JunkPerSecond, StatCategories.IdleCash.Trucks),
        new(RecyclingStation, AnyId, Value, Average),
    ],
    [new(IdleCash, AnyId, StatNames.IdleCash.JunkPerSecond, StatCategories.IdleCash.Efficiency), new(IdleCash, AnyId, StatNames.IdleCash.CashPerSecond, Total)])
{
    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        // Nothing is emitted until every filter is satisfied, so First has a value to read for
        // each.
        if (!filteredStats.AllFiltersAreSatisfied()) return;
        double First(int filter) => filteredStats[filter].FirstValue(valueProvider);
        var (burnt, burntCash, brought, averageValue) = (First(0), First(1), First(2), First(3));
        // Zeroing all three makes both results 0: the efficiency by its check for burnt, the cash
        // because 0 is not more than 0 and 0 times the average value is left.
        if (!double.IsFinite(brought)) (brought, burntCash, burnt) = (0, 0, 0); // no truck has made a round yet

        var stage = (int)currentStage.CurrentId.Value;
        // The share of the stations' capacity that trucks can feed: 5 brought for 10 burnt is 0.5,
        // 20 brought is cut to 1. The check avoids a division by zero.
        Emit(OutputStats[0].WithOwnerId(stage), burnt <= 0 ? 0 : Math.Clamp(brought / burnt, 0, 1));
        // With 10 burnt, 20 brought means the stations are the limit and their cash counts; 5
        // brought means income is 5 times the average value.
        Emit(OutputStats[1].WithOwnerId(stage), brought > burnt ? burntCash : brought * averageValue);
    }
}
