using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;
using static Dazidiro.Stats.StatOwner;
using RecycleNames = Dazidiro.Stats.StatNames.Station.Recycle;

namespace Dazidiro.Stats;

/// <summary>Cash for a piece of junk: the value of the station's item x the global profit bonus. Levels do not raise it.</summary>
public sealed class RecycleStationValueCalculator() : AbstractCalculator(
    [new(RecyclingStation, AnyId, Level, Current), new(RecyclingStation, AnyId, Value, Multiplier), new(GlobalProfitBonus, AnyId, Value, Current)],
    [new(RecyclingStation, AnyId, Value, Base), new(RecyclingStation, AnyId, Value, Current)])
{
    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        var bonus = filteredStats[2].FilteredStatIds is [var profit, ..] ? valueProvider.GetValue(profit) : 1;
        foreach (var level in filteredStats[0].FilteredStatIds)
        {
            if (valueProvider.GetValue(level) <= 0) continue;
            var item = filteredStats[1].FilteredStatIds.FindIndex(item => StatId.Matches(item.OwnerId, level.OwnerId));
            if (item < 0) continue; // it has not been told yet what it recycles
            Emit(new(RecyclingStation, level.OwnerId, Value, Base), 1);
            Emit(new(RecyclingStation, level.OwnerId, Value, Current), bonus * valueProvider.GetValue(filteredStats[1].FilteredStatIds[item]));
        }
    }
}

/// <summary>Cash for a full batch, of a station or of all its workers.</summary>
public abstract class AbstractRecycleOutputStatsCalculator(StatOwnerType owner, StatCategory present) : AbstractCalculator(
    [new(RecyclingStation, AnyId, Value, Current), new(owner, AnyId, Capacity, present), new(owner, AnyId, Capacity, Next)],
    [new(owner, AnyId, RecycleNames.Output, present), new(owner, AnyId, RecycleNames.Output, Next)])
{
    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        foreach (var station in filteredStats[0].FilteredStatIds)
        {
            var (value, batch) = (valueProvider.GetValue(station), new StatId(owner, station.OwnerId, Capacity, present));
            Emit(batch.With(RecycleNames.Output), value * valueProvider.GetReferenceValue(batch));
            Emit(batch.With(RecycleNames.Output).With(Next), value * valueProvider.GetReferenceValue(batch.With(Next)));
        }
    }
}

public sealed class RecycleStationOutputStatsCalculator() : AbstractRecycleOutputStatsCalculator(RecyclingStation, Current);
public sealed class RecycleStationWorkerOutputStatsCalculator() : AbstractRecycleOutputStatsCalculator(RecycleWorker, Total);

/// <summary>
/// Junk and cash a second of each station with its workers, when there is always enough to do: it fills a batch, burns
/// it, and fills the next one.
/// </summary>
public sealed class RecycleStationAverageStatCalculator() : AbstractCalculator(
    [
        new(RecyclingStation, AnyId, Capacity, Current),
        new(RecyclingStation, AnyId, TransferRate, Current),
        new(RecyclingStation, AnyId, Burn, Current),
        new(RecyclingStation, AnyId, Value, Current),
        new(RecycleWorker, AnyId, Capacity, Current),
        new(RecycleWorker, AnyId, TransferRate, Current),
        new(RecycleWorker, AnyId, Burn, Current),
        new(RecycleWorker, AnyId, Count, Current),
    ],
    [
        new(RecyclingStation, AnyId, RecycleNames.JunkPerSecond, Average),
        new(RecyclingStation, AnyId, RecycleNames.CashPerSecond, Average),
        new(RecyclingStation, AnyId, Value, Average),
    ])
{
    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        var stations = filteredStats[3].FilteredStatIds;
        foreach (var station in stations)
        {
            var workers = valueProvider.GetReferenceValue(new(RecycleWorker, station.OwnerId, Count, Current));
            double WithWorkers(StatName name) =>
                valueProvider.GetReferenceValue(new(RecyclingStation, station.OwnerId, name, Current))
                + valueProvider.GetReferenceValue(new(RecycleWorker, station.OwnerId, name, Current)) * workers;

            var junk = SteadyRate(WithWorkers(Capacity), WithWorkers(TransferRate), WithWorkers(Burn));
            Emit(new(RecyclingStation, station.OwnerId, RecycleNames.JunkPerSecond, Average), junk);
            Emit(new(RecyclingStation, station.OwnerId, RecycleNames.CashPerSecond, Average), junk * valueProvider.GetValue(station));
        }
        Emit(new(RecyclingStation, AnyId, Value, Average), stations.Count == 0 ? 0 : valueProvider.AverageValue(stations));
    }

    static double SteadyRate(double batch, double load, double burn) => load > 0 && burn > 0 ? batch / (batch / load + batch / burn) : 0;
}
