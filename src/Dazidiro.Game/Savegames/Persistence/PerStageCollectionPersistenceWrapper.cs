using Dazidiro.Engine.Composition;

namespace Dazidiro.Savegames;

/// <summary>The persistence of a record that belongs to one stage.</summary>
public interface IPerStagePersistence<out TSavegame>
{
    TSavegame Savegame { get; }
    StageId StageId { get; }
}

/// <summary>A list with one record for each stage, which is made when the stage is first asked for.</summary>
public abstract class PerStageCollectionPersistenceWrapper<TPers, TSave>(CollectionSavegame<TSave> collectionSavegame, IFactory<TSave, TPers> factory,
    IDisposer disposer)
    where TPers : IPerStagePersistence<TSave>
{
    readonly ICollectionPersistence<TPers, TSave> collectionPersistence = new CollectionPersistence<TPers, TSave>(collectionSavegame, factory, disposer);

    public TPers Add(TSave savegame) => AddRange([savegame])[0];

    public IReadOnlyList<TPers> AddRange(IEnumerable<TSave> savegames) => collectionPersistence.AddRange(savegames);

    /// <summary>Forgets records for good. The predicate must depend on the record alone, as it is asked twice.</summary>
    public virtual void RemoveAll(Predicate<TSave> predicate)
    {
        collectionPersistence.Persistences.RemoveAll(persistence => predicate(persistence.Savegame));
        collectionPersistence.Savegames.RemoveAll(predicate);
    }

    public virtual TPers GetOrAdd(StageId stageId)
    {
        foreach (var persistence in collectionPersistence.Persistences)
            if (persistence.StageId == stageId)
                return persistence;
        return Add(CreateSavegame(stageId));
    }

    protected abstract TSave CreateSavegame(StageId stageId);
}
