/*
 * Narrows the yard's bottleneck down to single stations. For each recycling, pick-up and drop-off
 * station the constructor joins four values: whether its kind holds the yard up, its own output,
 * the target it is measured against, and whether it is unlocked. A change of one of them judges
 * the station again, and List puts it into the collection or takes it out.
 */
using System.Reactive.Linq;
using Dazidiro.Stats;
using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;

namespace Dazidiro.Simulation;

/// <summary>The very stations that hold the junkyard up.</summary>
public interface IStationsBottleneckModel
{
    IReadOnlyReactiveCollection<BottleneckStation> BottleneckStations { get; }
}

public readonly record struct BottleneckStation(StationType StationType, int Id);

public sealed class StationsBottleneckModel : IStationsBottleneckModel
{
    readonly ReactiveCollection<BottleneckStation> bottleneckStations;

    public StationsBottleneckModel(IBottleneckModel bottleneckModel, IAllStationsCollectionModel stations, IStatListenerRegistry statListenerRegistry,
        IDisposer disposer)
    {
        bottleneckStations = new ReactiveCollection<BottleneckStation>().AddTo(disposer);
        foreach (var type in (ReadOnlySpan<StationType>)[StationType.Recycle, StationType.PickUp, StationType.DropOff])
        {
            var models = stations[type];
            if (models.Count == 0) continue;
            var flag = type.ToBottleneck();
            // Several kinds can hold the yard up at once, so the flag is tested rather than
            // compared.
            var isHolding = bottleneckModel.CurrentBottleneck.Select(bottleneck => bottleneck.HasFlag(flag));
            // The more stations are open, the less each has to do: a target of 12 shared by 3 is 4
            // each. While none is open, the division of doubles does not throw, and the check for
            // an unlocked station below decides.
            var open = models.Select(model => model.UnlockModel.IsUnlocked.Select(isUnlocked => isUnlocked ? 1 : 0)).CombineToSum();
            // Trucks take whichever crane is free, so each is measured against all; the others share the work.
            var target = type == StationType.PickUp
                ? bottleneckModel.GetTargetValue(type)
                : bottleneckModel.GetTargetValue(type).CombineLatest(open, (whole, count) => whole / count);
            foreach (var model in models)
            {
                var station = new BottleneckStation(type, model.Id);
                // A station without a value counts as 0, and so falls short of any target above 0.
                var output = statListenerRegistry.RegisterListener(OutputOf(station)).Value.Select(value => value ?? 0);
                // Output equal to the target is enough; only less than that gets a station listed.
                isHolding.CombineLatest(output, target, model.UnlockModel.IsUnlocked, (holding, own, needed, isUnlocked) =>
                    holding && isUnlocked && own < needed)
                    .DistinctUntilChanged().Subscribe(fallsShort => List(station, fallsShort)).AddTo(disposer);
            }
        }
    }

    public IReadOnlyReactiveCollection<BottleneckStation> BottleneckStations => bottleneckStations;

    /// <summary>
    /// The first answer may be no for a station that was never listed. Stations are found by type
    /// and id, as records compare by value.
    /// </summary>
    void List(BottleneckStation station, bool fallsShort)
    {
        if (!fallsShort) bottleneckStations.Remove(station);
        else if (!bottleneckStations.Contains(station)) bottleneckStations.Add(station);
    }

    static StatId OutputOf(BottleneckStation station) => station.StationType switch
    {
        StationType.Recycle => new(StatOwner.RecyclingStation, station.Id, StatNames.Station.Recycle.JunkPerSecond, Average),
        StationType.DropOff => new(StatOwner.DropOffStation, station.Id, Capacity, Total),
        StationType.PickUp => new(StatOwner.PickUpStation, station.Id, TransferRate, Total),
        _ => throw new ArgumentOutOfRangeException(nameof(station), station, "It is no link of the chain"),
    };
}
