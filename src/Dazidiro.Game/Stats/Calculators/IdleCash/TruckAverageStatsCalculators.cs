using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;
using static Dazidiro.Stats.StatOwner;

namespace Dazidiro.Stats;

/// <summary>How fast an average truck is loaded and unloads; it unloads at its own rate.</summary>
public sealed class StationAverageStatCalculator(ICurrentStage currentStage) : AbstractCalculator(
    [new(PickUpStation, AnyId, TransferRate, Current), new(Truck, AnyId, TransferRate, Current)],
    [new(IdleCash, AnyId, TransferRate, StatCategories.IdleCash.PickUp), new(IdleCash, AnyId, TransferRate, StatCategories.IdleCash.DropOff)])
{
    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        for (var i = 0; i < OutputStats.Length; i++)
            Emit(OutputStats[i].WithOwnerId((int)currentStage.CurrentId.Value), valueProvider.AverageValue(filteredStats[i].FilteredStatIds));
    }
}

/// <summary>The average truck, and the slowest one, which holds up all others.</summary>
public sealed class TruckAverageStatsCalculator() : AbstractCalculator(
    [new(Truck, AnyId, Capacity, Current), new(Truck, AnyId, Speed, Current), new(Truck, AnyId, TransferRate, Current)],
    [new(Truck, AnyId, Capacity, Average), new(Truck, AnyId, TransferRate, Average), new(Truck, AnyId, Speed, Min)])
{
    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        Emit(OutputStats[0], valueProvider.AverageValue(filteredStats[0].FilteredStatIds));
        Emit(OutputStats[1], valueProvider.AverageValue(filteredStats[2].FilteredStatIds));
        var working = filteredStats[1].FilteredStatIds.FindAll(speed => valueProvider.GetReferenceValue(speed.With(Capacity)) > 0);
        Emit(OutputStats[2], valueProvider.MinValue(working));
    }
}
