/*
 * Holds the stored stations of a level, one collection for each kind, keyed by station id. The
 * generic base connects a savegame list with the persistence class that wraps its records, and
 * offers the result through IStationCollectionPersistence, where the kind no longer matters. The
 * sealed classes only fix the two types and say how a new record is made. LevelStatePersistence
 * builds them and calls LeaveUnknownAlone before it asks for the stations by id.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Simulation;

public abstract class StationCollectionPersistence<TSave, TPers>(
    CollectionSavegame<TSave> savegame, CustomFactory factory, Func<int, TSave> create, ILogger logger)
    : KeyedCollectionPersistence<TSave, TPers>(savegame, new PersistenceFactory<TSave, TPers>(factory), record => record.Id, create, logger),
        IStationCollectionPersistence
    where TSave : AbstractStationSavegame
    where TPers : class, IStationPersistence
{
    /// <summary>
    /// Explicit, because the inherited indexer returns TPers; callers who know only the interface
    /// get the same object under its general type.
    /// </summary>
    IStationPersistence IStationCollectionPersistence.this[int id] => this[id];
    IReadOnlyCollection<IStationPersistence> IStationCollectionPersistence.All => All;

    void IStationCollectionPersistence.LeaveUnknownAlone(int stationsCount)
    {
        // Valid ids run from 0 to stationsCount - 1: with a count of 3, the ids -1 and 3 are left
        // alone and 2 is kept. ToArray finishes the search first, so that LeaveAlone may change
        // the collection during the loop.
        foreach (var station in All.Where(station => station.Id < 0 || station.Id >= stationsCount).ToArray()) LeaveAlone(station.Id);
    }
}

// Each kind by its own name, so that nobody hands one over for another.

public interface IPickUpStationCollectionPersistence : IStationCollectionPersistence;

/// <summary>
/// A new record knows only its id; everything else starts with the defaults of the savegame class.
/// </summary>
public sealed class PickUpStationCollectionPersistence(CollectionSavegame<PickUpStationSavegame> savegame, CustomFactory factory, ILogger logger)
    : StationCollectionPersistence<PickUpStationSavegame, PickUpStationPersistence>(savegame, factory, id => new(id), logger),
        IPickUpStationCollectionPersistence;

public interface IDropOffStationCollectionPersistence : IStationCollectionPersistence;

public sealed class DropOffStationCollectionPersistence(CollectionSavegame<DropOffStationSavegame> savegame, CustomFactory factory, ILogger logger)
    : StationCollectionPersistence<DropOffStationSavegame, DropOffStationPersistence>(savegame, factory, id => new(id), logger),
        IDropOffStationCollectionPersistence;

public interface IMaintenanceStationCollectionPersistence : IStationCollectionPersistence;

public sealed class MaintenanceStationCollectionPersistence(CollectionSavegame<MaintenanceStationSavegame> savegame, CustomFactory factory, ILogger logger)
    : StationCollectionPersistence<MaintenanceStationSavegame, MaintenanceStationPersistence>(savegame, factory, id => new(id), logger),
        IMaintenanceStationCollectionPersistence;

public interface IRecycleStationCollectionPersistence : IStationCollectionPersistence;

public sealed class RecycleStationCollectionPersistence(CollectionSavegame<RecycleStationSavegame> savegame, CustomFactory factory, ILogger logger)
    : StationCollectionPersistence<RecycleStationSavegame, RecycleStationPersistence>(savegame, factory, id => new(id), logger),
        IRecycleStationCollectionPersistence;

public interface IGarageStationCollectionPersistence : IStationCollectionPersistence;

/// <summary>
/// A further kind needs such a class and interface, and in LevelStatePersistence a property and a
/// branch in GetStations.
/// </summary>
public sealed class GarageStationCollectionPersistence(CollectionSavegame<GarageStationSavegame> savegame, CustomFactory factory, ILogger logger)
    : StationCollectionPersistence<GarageStationSavegame, GarageStationPersistence>(savegame, factory, id => new(id), logger),
        IGarageStationCollectionPersistence;
