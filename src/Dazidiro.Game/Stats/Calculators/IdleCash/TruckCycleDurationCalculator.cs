using Dazidiro.Economy;
using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;
using static Dazidiro.Stats.StatOwner;

namespace Dazidiro.Stats;

/// <summary>How long an average truck needs for a round, and so how much junk all trucks bring in a second.</summary>
public sealed class TruckCycleDurationCalculator(ICurrentStage currentStage, IIdleCashBalancingConfig limits) : AbstractCalculator(
    [
        new(Truck, AnyId, Speed, Min),
        new(IdleCash, AnyId, TransferRate, StatCategories.IdleCash.PickUp),
        new(IdleCash, AnyId, TransferRate, StatCategories.IdleCash.DropOff),
        new(Truck, AnyId, Capacity, Average),
        new(IdleCash, AnyId, CycleLength, Average),
        new(Truck, AnyId, Capacity, Total),
        new(DropOffStation, TotalId, Capacity, Average),
        new(DropOffStation, TotalId, TransferRate, Average),
    ],
    [
        new(IdleCash, AnyId, Duration, StatCategories.IdleCash.Navigation),
        new(IdleCash, AnyId, Duration, StatCategories.IdleCash.PickUp),
        new(IdleCash, AnyId, Duration, StatCategories.IdleCash.DropOff),
        new(IdleCash, AnyId, Duration, Total),
        new(IdleCash, AnyId, StatNames.IdleCash.JunkPerSecond, StatCategories.IdleCash.Trucks),
    ])
{
    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        if (!filteredStats.AllFiltersAreSatisfied()) return;
        double First(int filter) => filteredStats[filter].FirstValue(valueProvider);
        var (slowestSpeed, loadRate, unloadRate, load, route, allLoads, room, emptyingRate) =
            (First(0), First(1), First(2), First(3), First(4), First(5), First(6), First(7));

        var driving = route / slowestSpeed;
        var loading = Math.Min(limits.AverageTruckLoadDurationMaxValue, load / loadRate);

        // What fits into the drop-off station is unloaded at once; the rest waits until there is room again.
        var unloadSeconds = load / Math.Min(unloadRate, room);
        var waitSeconds = Math.Max(unloadSeconds, load / Math.Min(emptyingRate, room));
        var fitting = Math.Clamp(room / load, 0, 1);
        var unloading = Math.Min(limits.AverageTruckUnloadDurationMaxValue, unloadSeconds * fitting + waitSeconds * (1 - fitting));

        var round = driving + loading + unloading;
        double[] results = [driving, loading, unloading, round, allLoads / round];
        for (var i = 0; i < results.Length; i++) Emit(OutputStats[i].WithOwnerId((int)currentStage.CurrentId.Value), results[i]);
    }
}
