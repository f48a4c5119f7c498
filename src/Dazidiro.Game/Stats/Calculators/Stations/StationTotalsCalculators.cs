using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;
using static Dazidiro.Stats.StatOwner;

namespace Dazidiro.Stats;

/// <summary>Each pick-up station with its workers, and all of them together.</summary>
public sealed class PickUpStationTotalStatsCalculator() : AbstractCalculator(
    [new(PickUpStation, AnyId, Value, Current), new(PickUpStation, AnyId, TransferRate, Current), new(PickUpWorker, AnyId, TransferRate, Total)],
    [new(PickUpStation, TotalId, Value, Total), new(PickUpStation, AnyId, TransferRate, Total)])
{
    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        foreach (var station in filteredStats[1].FilteredStatIds)
            Emit(station.With(Total), valueProvider.GetValue(station)
                + valueProvider.GetReferenceValue(new(PickUpWorker, station.OwnerId, TransferRate, Total)));
        Emit(new(PickUpStation, TotalId, Value, Total), valueProvider.SumValues(filteredStats[0].FilteredStatIds));
        Emit(new(PickUpStation, TotalId, TransferRate, Total),
            valueProvider.SumValues(filteredStats[1].FilteredStatIds) + valueProvider.SumValues(filteredStats[2].FilteredStatIds));
    }
}

/// <summary>Each drop-off station with its workers, all of them together, and the average room.</summary>
public sealed class DropOffTotalStatsCalculator() : AbstractCalculator(
    [new(DropOffStation, AnyId, Capacity, Current), new(DropOffStation, AnyId, Value, Current), new(DropOffWorker, AnyId, Capacity, Total)],
    [new(DropOffStation, AnyId, Capacity, Total), new(DropOffStation, AnyId, Value, Total), new(DropOffStation, AnyId, Capacity, Average)])
{
    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        var stations = filteredStats[0].FilteredStatIds;
        foreach (var station in stations)
            Emit(station.With(Total), valueProvider.GetValue(station) + valueProvider.GetReferenceValue(new(DropOffWorker, station.OwnerId, Capacity, Total)));
        var room = valueProvider.SumValues(stations) + valueProvider.SumValues(filteredStats[2].FilteredStatIds);
        Emit(new(DropOffStation, TotalId, Capacity, Total), room);
        Emit(new(DropOffStation, TotalId, Value, Total), valueProvider.SumValues(filteredStats[1].FilteredStatIds));
        Emit(new(DropOffStation, TotalId, Capacity, Average), stations.Count == 0 ? 0 : room / stations.Count);
    }
}

/// <summary>How fast the recycling stations take junk away from a drop-off station.</summary>
public sealed class DropOffAverageStatsCalculator() : AbstractCalculator(
    [new(RecyclingStation, AnyId, TransferRate, Current), new(DropOffStation, AnyId, Level, Current)],
    [new(DropOffStation, TotalId, TransferRate, Average)])
{
    protected override void CalculateStats(StatFilterResult[] filteredStats, IStatValueProvider valueProvider)
    {
        var unlocked = 0;
        foreach (var level in filteredStats[1].FilteredStatIds)
            if (valueProvider.GetValue(level) > 0) unlocked++;
        Emit(new(DropOffStation, TotalId, TransferRate, Average), unlocked == 0 ? 0 : valueProvider.SumValues(filteredStats[0].FilteredStatIds) / unlocked);
    }
}
