/*
 * Builds one model for each station of a kind that the station data counts, and gives each the
 * stored state with the same id. The base constructor does all the work. The sealed classes only
 * choose which kind, model class and part of the level's persistence go together, and these three
 * must match.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Simulation;

/// <summary>Makes the models of all stations of one kind, open or not.</summary>
public abstract class StationCollectionModel<TModel> : IStationCollectionModel where TModel : class, IStationModel
{
    protected StationCollectionModel(StationType stationType, CustomFactory factory, IStationCollectionPersistence stored, IDazidiroStationData stationData)
    {
        StationType = stationType;
        // Ids run from 0 to the count less one, so a model's place in the list is also its id: a
        // count of 3 gives ids 0, 1 and 2. The list is filled at once, so all models exist when
        // the constructor returns.
        Models = [.. Enumerable.Range(0, stationData.GetStationsCount(stationType)).Select(id => factory.Create<TModel>(stored[id]))];
    }

    public StationType StationType { get; }
    public IReadOnlyList<TModel> Models { get; }

    IReadOnlyList<IStationModel> IStationCollectionModel.Models => Models;
    /// <summary>
    /// This relies on place and id being the same; an id outside the list throws.
    /// </summary>
    IStationModel IStationCollectionModel.this[int id] => Models[id];
}

public sealed class RecycleStationCollectionModel(CustomFactory factory, ILevelStatePersistence levelState, IDazidiroStationData stationData)
    : StationCollectionModel<RecycleStationModel>(StationType.Recycle, factory, levelState.RecycleCollectionPersistence, stationData);

public sealed class PickUpStationCollectionModel(CustomFactory factory, ILevelStatePersistence levelState, IDazidiroStationData stationData)
    : StationCollectionModel<PickUpStationModel>(StationType.PickUp, factory, levelState.PickUpCollectionPersistence, stationData);

public sealed class DropOffStationCollectionModel(CustomFactory factory, ILevelStatePersistence levelState, IDazidiroStationData stationData)
    : StationCollectionModel<DropOffStationModel>(StationType.DropOff, factory, levelState.DropOffCollectionPersistence, stationData);

public sealed class MaintenanceStationCollectionModel(CustomFactory factory, ILevelStatePersistence levelState, IDazidiroStationData stationData)
    : StationCollectionModel<MaintenanceStationModel>(StationType.Maintenance, factory, levelState.MaintenanceCollectionPersistence, stationData);

public sealed class GarageStationCollectionModel(CustomFactory factory, ILevelStatePersistence levelState, IDazidiroStationData stationData)
    : StationCollectionModel<GarageStationModel>(StationType.Garage, factory, levelState.GarageCollectionPersistence, stationData);
