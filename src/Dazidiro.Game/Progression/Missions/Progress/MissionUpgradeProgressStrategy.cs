/*
 * Sums the levels of the upgradeables that match the component and takes off the sum that was
 * saved as the starting value. The rest is the progress, which completes at RequiredAmount or when
 * nothing can be upgraded further. GetTotalLevel decides which levels go into the sum.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Simulation;

namespace Dazidiro.Progression;

/// <summary>Gain so many levels on whatever is of one kind, counted from the moment at which the mission first came.</summary>
public sealed class MissionUpgradeProgressStrategy : MissionProgressStrategy
{
    const string AnyStation = "Any";

    public MissionUpgradeProgressStrategy(
        IMissionProgressPersistence progressPersistence, IUpgradeableCollectionModel upgradeableCollectionModel, IMissionDataProvider missionDataProvider,
        ILogger logger, IDisposer missionLifecycle) : base(progressPersistence, missionDataProvider, missionLifecycle)
    {
        var component = ParseComponent<MissionComponents>();
        // The array fixes the set when the strategy is built; models that join the collection
        // later are not counted.
        IUpgradeableModel[] upgradeables =
            [.. upgradeableCollectionModel.All.Where(upgradeable => component.MatchesUpgradeableType(upgradeable.UpgradeableType))];
        var total = GetTotalLevel(component, upgradeables, logger).ToReactiveProperty().AddTo(missionLifecycle);
        // The start must come from the same sum that is followed below, else the difference would
        // mean nothing: a start of 12 and a total of 15 make 3 gained levels.
        var start = progressPersistence.GetOrSetStartingValue(total.Value);

        var gained = total.Select(levels => levels - start);
        // With no upgradeables there is nothing at its highest level, so false is given by hand,
        // and the mission does not complete for want of models.
        var nothingIsLeft = upgradeables.Length == 0
            ? Observable.Return(false) : upgradeables.Select(upgradeable => upgradeable.HasReachedMaxLevel).CombineUsingAnd();
        Follow(gained, gained.Select(levels => levels >= Data.RequiredAmount).CombineUsingOr(nothingIsLeft));
        Describe(() => [Data.RequiredSubtype == AnyStation
            ? LocalizationService.Localize("Label.Stations") : LocalizationService.GetMissionTypeName(component), Data.RequiredAmount]);
    }

    static IObservable<int> GetTotalLevel(MissionComponents component, IUpgradeableModel[] upgradeables, ILogger logger)
    {
        switch (component)
        {
            case MissionComponents.Manager or MissionComponents.SuperTruck:
                return upgradeables.Select(upgradeable => upgradeable.Level).CombineToSum();
            case MissionComponents.LuckyWheel when upgradeables.Length > 0:
                return upgradeables[0].Level;
            case MissionComponents.LuckyWheel:
                logger.Error("Can not find RNG model, upgrade mission can not be completed!");
                // The total stays at 0, so the mission remains open but unfinished instead of
                // failing in the constructor.
                return Observable.Return(0);
            default: // stations: the levels of their workers count, too
                // A station with Level 4 and FrictionLevel 2 adds 6 to the sum.
                return upgradeables.OfType<IStationUpgradeModel>().SelectMany(station => new[] { station.Level, station.FrictionLevel }).CombineToSum();
        }
    }
}
