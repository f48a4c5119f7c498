/*
 * Extends a list of records and the list of their persistences in step, so that the same index
 * means the same record in both. Add goes through AddRange, so an override of AddRange handles
 * single records too.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Savegames;

/// <summary>A list of records that grows: adding a record makes its persistence.</summary>
public class CollectionPersistence<TPers, TSave>(CollectionSavegame<TSave> savegame, IFactory<TSave, TPers> factory, IDisposer disposer)
    : ReadOnlyCollectionPersistence<TPers, TSave>(savegame, factory, disposer), ICollectionPersistence<TPers, TSave>
{
    List<TPers> ICollectionPersistence<TPers, TSave>.Persistences => Persistences;
    List<TSave> ICollectionPersistence<TPers, TSave>.Savegames => Savegame.Savegames;

    public virtual TPers Add(TSave savegame) => AddRange([savegame])[0];

    public virtual IReadOnlyList<TPers> AddRange(IEnumerable<TSave> savegames)
    {
        // Enumerated just once: a lazy sequence that ran twice could give the savegame other
        // objects than the factory.
        TSave[] records = [.. savegames];
        Savegame.Savegames.AddRange(records);
        var added = Array.ConvertAll(records, PersistenceFactory.Create);
        Persistences.AddRange(added);
        return added;
    }
}
