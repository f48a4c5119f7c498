/*
 * Keeps the savegame's list of stage records and a dictionary of live persistences side by side.
 * The constructor wraps each stored record, the indexer adds a record for an unknown stage, and
 * RemoveAll takes matches out of both.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Economy;

public interface IStageStateCollectionPersistence
{
    /// <summary>Where the game starts the next time: the junkyard that the main progression has reached.</summary>
    IReactiveProperty<StageId> LastStageId { get; }

    /// <summary>Looking a stage up makes it part of the savegame.</summary>
    IStageStatePersistence this[StageId stageId] { get; }

    IEnumerable<IStageStatePersistence> All { get; }
    void RemoveAll(Predicate<StageStateSavegame> predicate);
}

public sealed class StageStateCollectionPersistence : AbstractPersistence, IStageStateCollectionPersistence
{
    readonly StageStateCollectionSavegame savegame;
    readonly IFactory<StageStateSavegame, StageStatePersistence> factory;
    readonly Dictionary<StageId, IStageStatePersistence> persistences = [];

    public StageStateCollectionPersistence(
        StageStateCollectionSavegame savegame, IFactory<StageStateSavegame, StageStatePersistence> factory, ILogger logger, IDisposer disposer) : base(disposer)
    {
        this.savegame = savegame;
        this.factory = factory;
        LastStageId = CreateSyncedProperty(savegame.LastStageId, value => savegame.LastStageId = value);
        foreach (var record in savegame.Savegames)
            if (!persistences.TryAdd(record.StageId, factory.Create(record)))
                logger.Error("{0} stands twice in the savegame, the first record counts", record.StageId);
    }

    public IReactiveProperty<StageId> LastStageId { get; }
    public IEnumerable<IStageStatePersistence> All => persistences.Values;
    /// <summary>
    /// A stage without a record gets one whose first visit is still ahead, which makes
    /// StageCollectionModel initialise it once it is played.
    /// </summary>
    public IStageStatePersistence this[StageId stageId] =>
        persistences.TryGetValue(stageId, out var found) ? found : Add(new() { StageId = stageId, IsFirstVisit = true });

    public void RemoveAll(Predicate<StageStateSavegame> predicate)
    {
        // Both removals are needed: a record left in the list would return at the next start, and
        // a persistence left in the dictionary would go on changing a record that is no longer
        // saved.
        persistences.RemoveMatchingValue(persistence => predicate(persistence.Savegame));
        savegame.Savegames.RemoveAll(predicate);
    }

    IStageStatePersistence Add(StageStateSavegame record)
    {
        // List and persistence share this one object, so later changes land in what is saved.
        savegame.Savegames.Add(record);
        return persistences[record.StageId] = factory.Create(record);
    }
}
