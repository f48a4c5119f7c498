/*
 * Finds persistences by the id of their record, through a dictionary that the constructor fills
 * from the stored list. Asking the indexer for a missing id appends a new record to that list, so
 * a mere read can change the savegame.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Savegames;

/// <summary>A list of records with ids: one that is missing is made when somebody asks for it.</summary>
public abstract class KeyedCollectionPersistence<TSave, TPers> where TPers : class
{
    readonly CollectionSavegame<TSave> savegame;
    readonly IFactory<TSave, TPers> factory;
    readonly Func<TSave, int> idOf;
    readonly Func<int, TSave> create;
    readonly Dictionary<int, TPers> persistences = [];

    protected KeyedCollectionPersistence(
        CollectionSavegame<TSave> savegame, IFactory<TSave, TPers> factory, Func<TSave, int> idOf, Func<int, TSave> create, ILogger logger)
    {
        this.savegame = savegame;
        this.factory = factory;
        this.idOf = idOf;
        this.create = create;
        // One pass fills the dictionary and drops duplicates: of the ids 3, 5, 3 the second 3 is
        // logged and removed from the list.
        savegame.Savegames.RemoveAll(record =>
        {
            if (persistences.TryAdd(idOf(record), factory.Create(record))) return false;
            logger.Error("{0} {1} is stored twice; the first one counts", typeof(TSave).Name, idOf(record));
            return true;
        });
    }

    public IReadOnlyCollection<TPers> All => persistences.Values;

    public TPers this[int id] => persistences.TryGetValue(id, out var known) ? known : Add(id);

    public bool TryRemove(int id)
    {
        if (!savegame.Savegames.TryFindIndexOf(record => idOf(record) == id, out var index)) return false;
        savegame.Savegames.RemoveAt(index);
        // False also for an id that was left alone, although its record has just been removed.
        return persistences.Remove(id);
    }

    /// <summary>The record stays as it is.</summary>
    protected void LeaveAlone(int id) => persistences.Remove(id);

    TPers Add(int id)
    {
        // The new record must carry this id, as TryRemove later finds it through idOf.
        var record = create(id);
        savegame.Savegames.Add(record);
        return persistences[id] = factory.Create(record);
    }
}
