/*
 * Follows the level of a single upgradeable, found by component and id. The level itself is the
 * progress, so levels from before the mission count: at level 7 with 10 required it begins with 7
 * of 10.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Simulation;

namespace Dazidiro.Progression;

/// <summary>Bring one station, manager or classic to a level.</summary>
public sealed class MissionUpgradeToProgressStrategy : MissionProgressStrategy
{
    public MissionUpgradeToProgressStrategy(
        IMissionProgressPersistence progressPersistence, IUpgradeableCollectionModel upgradeableCollectionModel, IMissionDataProvider missionDataProvider,
        IDisposer missionLifecycle) : base(progressPersistence, missionDataProvider, missionLifecycle)
    {
        var component = ParseComponent<MissionComponents>();
        var id = component == MissionComponents.LuckyWheel ? (int?)null : ParseSubtype(); // there is only one wheel
        // First throws when nothing matches, so the mission fails in the constructor instead of
        // waiting for a target that is not there. A null id skips the comparison.
        var target = upgradeableCollectionModel.All.First(upgradeable =>
            component.MatchesUpgradeableType(upgradeable.UpgradeableType) && (id is null || upgradeable.Id == id));
        Follow(target.Level.Select(level => (double)level));
        Describe(() => [GetName(target)]);
    }

    /// <summary>
    /// The last arm casts by number, so each station type must have the same value in
    /// UpgradeableType and StationType.
    /// </summary>
    static string GetName(IUpgradeableModel target) => target.UpgradeableType switch
    {
        UpgradeableType.Manager => LocalizationService.GetManagerName(target.Id),
        UpgradeableType.SuperTruck => LocalizationService.GetSuperTruckName(target.Id),
        UpgradeableType.Rng => LocalizationService.GetMissionTypeName(MissionComponents.LuckyWheel),
        var station => LocalizationService.GetStationName((StationType)station, target.Id),
    };
}
