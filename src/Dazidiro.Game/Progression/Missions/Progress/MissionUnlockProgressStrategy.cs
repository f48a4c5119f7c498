/*
 * Completes when one station, found by component and number, is unlocked; progress goes from 0 to
 * 1 of 1. The state of the station decides, so nothing is added up in the persistence.
 */
using Dazidiro.Balance;
using Dazidiro.Simulation;

namespace Dazidiro.Progression;

public sealed class MissionUnlockProgressStrategy : MissionProgressStrategy
{
    public MissionUnlockProgressStrategy(
        IMissionProgressPersistence progressPersistence, IMissionDataProvider missionDataProvider, IAllStationsCollectionModel stationCollectionModel,
        IDisposer missionLifecycle)
        : base(progressPersistence, missionDataProvider, missionLifecycle)
    {
        var station = stationCollectionModel[ParseComponent<MissionComponents>().ToStationType(), ParseSubtype()];
        Follow(station.UnlockModel.IsUnlocked);
        Describe(() => [station.Name]);
    }
}
