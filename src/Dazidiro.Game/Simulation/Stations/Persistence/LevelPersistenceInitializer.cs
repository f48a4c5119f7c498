namespace Dazidiro.Simulation;

/// <summary>A level's file may have changed since it was played last: before anything is made of the stored stations, they are those of today.</summary>
public sealed class LevelPersistenceInitializer
{
    public LevelPersistenceInitializer(ILevelStatePersistence levelState, IDazidiroStationData stationData) =>
        levelState.PreloadAllStationPersistence(stationData);
}
