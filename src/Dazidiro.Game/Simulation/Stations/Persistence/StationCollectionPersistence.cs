using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Simulation;

public sealed class StationCollectionPersistence<TSave, TPers>(
    CollectionSavegame<TSave> savegame, IFactory<TSave, TPers> factory, Func<int, TSave> create, ILogger logger)
    : KeyedCollectionPersistence<TSave, TPers>(savegame, factory, record => record.Id, create, logger), IStationCollectionPersistence
    where TSave : AbstractStationSavegame
    where TPers : class, IStationPersistence
{
    IStationPersistence IStationCollectionPersistence.this[int id] => this[id];
    IReadOnlyCollection<IStationPersistence> IStationCollectionPersistence.All => All;

    void IStationCollectionPersistence.DropUnknown(int stationsCount)
    {
        foreach (var station in All.Where(station => station.Id < 0 || station.Id >= stationsCount).ToArray())
        {
            TryRemove(station.Id);
            Logger.Error("{0} {1} is stored, but the level has no such station any more", station.StationType, station.Id);
        }
    }
}
