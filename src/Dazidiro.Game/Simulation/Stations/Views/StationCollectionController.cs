/*
 * Ties the look of each station to its model through subscriptions that are handed to the
 * disposer. The constructor starts it all: it walks the collections, lets Show make and wire a
 * view for each station, and creates the controllers for workers and managers where the station
 * has such models. After that the models drive the views, and no further call is needed.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Levels;

namespace Dazidiro.Simulation;

/// <summary>Keeps every station of the level looking like its model, and lets its people be seen.</summary>
public sealed class StationCollectionController
{
    readonly LevelWorld level;
    readonly IStationEntities entities;
    readonly StationVisualProgressionConfig progression;
    readonly IDisposer disposer;

    public StationCollectionController(
        LevelWorld level, IStationEntities entities, IReadOnlyList<IStationCollectionModel> collections, StationVisualProgressionConfig progression,
        IFeatureUnlockCollectionModel features, CustomFactory factory, IDisposer disposer)
    {
        this.level = level;
        this.entities = entities;
        this.progression = progression;
        this.disposer = disposer;
        foreach (var collection in collections)
        {
            // Maintenance stations wait for their feature; for the other kinds this half of the
            // condition is constantly true.
            var isThere = collection.StationType == StationType.Maintenance ? features[FeatureId.Maintenance].IsUnlocked : Observable.Return(true);
            foreach (var station in collection.Models)
            {
                // Both conditions must hold. Station 0 needs only the first, while station 2 also
                // needs one of the stations 1, 2, 3 and so on to be open.
                Show(station, isThere.CombineUsingAnd(IsNextOrOpen(collection, station.Id)));
                if (station.WorkersModel is not null) factory.Create<StationWorkers>(station);
                if (station.ManagerModel is not null) factory.Create<StationInSceneManagerComponentController>(station);
            }
        }
    }

    void Show(IStationModel station, IObservable<bool> isVisible)
    {
        // The entity lookup is skipped for a garage, and the view accepts null in its place.
        var view = new StationView(level.Station(station.StationType, station.Id),
            station.StationType == StationType.Garage ? null : entities[station.StationType, station.Id]);
        station.UnlockModel.IsUnlocked.Subscribe(isUnlocked => view.IsUnlocked = isUnlocked).AddTo(disposer);
        isVisible.Subscribe(value => view.IsVisible = value).AddTo(disposer);
        // Runs again when the level or its maximum changes, but passes on only a new step. With
        // fractions 0.5 and 1 and a maximum of 10, level 5 gives step 0 and level 6 gives step 1.
        station.Level.CombineLatest(station.UpgradeModel.MaxLevel, (now, max) => progression.GetProgressionIndex(station.StationType, now, max))
            .DistinctUntilChanged().Subscribe(step => view.ProgressionIndex = step).AddTo(disposer);
        if (station is IRecycleStationModel workshop) workshop.ItemName.Subscribe(item => view.Product = item!).AddTo(disposer);
        // Neither opening it nor loading a savegame is an upgrade.
        foreach (var level in (ReadOnlySpan<IObservable<int>>)[station.Level, station.UpgradeModel.FrictionLevel])
            level.Where(value => value > 0).RegisterIncrease().SubscribeBlind(view.PlayUpgradeAnimation).AddTo(disposer);
    }

    /// <summary>A station shows itself as soon as the one before it, or a later one, is open.</summary>
    static IObservable<bool> IsNextOrOpen(IStationCollectionModel collection, int id) =>
        id == 0 ? Observable.Return(true) : collection.Models.Skip(id - 1).Select(station => station.UnlockModel.IsUnlocked).CombineUsingOr();
}
