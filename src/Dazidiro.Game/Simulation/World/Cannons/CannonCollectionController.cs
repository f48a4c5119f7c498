/*
 * Ties registered horns and chimneys to the models of their stations by subscriptions. Each gets
 * its ProgressionIndex from its own station's level and highest level, by way of FollowSteps. A
 * chimney is handed to the horns only once its workshop is unlocked, so they do not aim at a
 * closed one. The subscriptions end with the disposer.
 */
using System.Reactive.Linq;

namespace Dazidiro.Simulation;

/// <summary>Keeps horns and chimneys in step with their stations, and tells every horn of each workshop that opens.</summary>
public sealed class CannonCollectionController
{
    readonly IAllStationsCollectionModel stations;
    readonly StationVisualProgressionConfig progression;
    readonly ICannonRegistry registry;
    /// <summary>
    /// Still needed after construction, since later arrivals bring new subscriptions.
    /// </summary>
    readonly IDisposer disposer;

    public CannonCollectionController(
        IAllStationsCollectionModel stations, StationVisualProgressionConfig progression, ICannonRegistry registry, IDisposer disposer)
    {
        this.stations = stations;
        this.progression = progression;
        this.registry = registry;
        this.disposer = disposer;
        // Stands after the fields are set: a subscription may call back at once, and the callbacks
        // read them.
        registry.Targets.ObserveAdd(true).Subscribe(added => OnTarget(added.Value)).AddTo(disposer);
        registry.Cannons.ObserveAdd(true)
            .Subscribe(added => FollowSteps(StationType.DropOff, added.Value.DropOffStationId, step => added.Value.ProgressionIndex = step)).AddTo(disposer);
    }

    void OnTarget(ICannonTargetView target)
    {
        FollowSteps(StationType.Recycle, target.RecycleStationId, step => target.ProgressionIndex = step);
        // Once only, for a second run would put the chimney into the horns' lists twice.
        stations[StationType.Recycle, target.RecycleStationId].UnlockModel.IsUnlocked.IfTrue().SubscribeBlindOnce(
            () => registry.Cannons.ObserveAdd(true).Subscribe(added => added.Value.AddTarget(target)).AddTo(disposer)).AddTo(disposer);
    }

    void FollowSteps(StationType type, int id, Action<int> show)
    {
        var station = stations[type, id];
        // Worked out again when either value changes, as the index rests on both.
        station.Level.CombineLatest(station.UpgradeModel.MaxLevel, (level, maxLevel) => progression.GetProgressionIndex(type, level, maxLevel))
            .Subscribe(show).AddTo(disposer);
    }
}
