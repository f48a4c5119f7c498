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
}
