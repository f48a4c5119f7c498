using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Progression;

/// <summary>How far the missions of one stage are.</summary>
public interface IMissionProgressCollectionPersistence : IPerStagePersistence<MissionProgressCollectionSavegame>
{
    /// <summary>Looking a mission up begins its record.</summary>
    IMissionProgressPersistence this[int missionId] { get; }

    IReadOnlyCollection<IMissionProgressPersistence> All { get; }

    /// <summary>In the order in which they were completed. It only grows.</summary>
    ReactiveCollection<int> CompletedMissions { get; }

    void Remove(int missionId);
}

public sealed class MissionProgressCollectionPersistence(
    MissionProgressCollectionSavegame savegame, IFactory<MissionProgressSavegame, MissionProgressPersistence> factory, ILogger logger, IDisposer disposer)
    : KeyedCollectionPersistence<MissionProgressSavegame, IMissionProgressPersistence>(savegame, factory, record =>
        record.MissionId, id => new() { MissionId = id }, logger),
        IMissionProgressCollectionPersistence
{
    public MissionProgressCollectionSavegame Savegame => savegame;
    public StageId StageId => savegame.StageId;
    public ReactiveCollection<int> CompletedMissions { get; } = PersistenceUtils.CreateSyncedCollection(savegame.CompletedMissions, disposer);
    public void Remove(int missionId) => TryRemove(missionId);
}
