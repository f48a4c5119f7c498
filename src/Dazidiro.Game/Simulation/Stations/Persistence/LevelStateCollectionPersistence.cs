/*
 * Keeps one record per level, keyed by the number of its LevelId. A new record is made from that
 * id alone, and a reset removes the record instead of clearing its fields one by one.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Simulation;

public sealed class LevelStateCollectionPersistence(LevelStateCollectionSavegame savegame, IFactory<LevelStateSavegame, LevelStatePersistence> factory,
    ILogger logger)
    : KeyedCollectionPersistence<LevelStateSavegame, LevelStatePersistence>(savegame, factory, record =>
        (int)record.LevelId, id => new() { LevelId = (LevelId)id }, logger),
      ILevelStateCollectionPersistence
{
    public ILevelStatePersistence this[LevelId levelId] => this[(int)levelId];
    IReadOnlyCollection<ILevelStatePersistence> ILevelStateCollectionPersistence.All => All;
    public void ResetLevelProgress(LevelId levelId) => TryRemove((int)levelId);
}
