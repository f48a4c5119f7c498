/*
 * Counts level-ups towards upgrade tasks, with one tracker that listens to the upgradeables of the
 * stage and one that listens to the stored super truck and manager cards. Both pass levels through
 * Upgrades, which drops the step to level 1, and hand the rest to Count in the base class. Both
 * factories answer to TaskType.Upgrade, so they must not be in the same factory list: the tracking
 * factory would throw on the duplicate type.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>Upgrade so many times. Opening a station or getting a card is no upgrade.</summary>
public sealed class UpgradeTaskRequirementModel(
    TaskRequirementDto task, ITaskRequirementPersistence persistence, IUpgradeableCollectionModel upgradeables, IAllStationsCollectionModel stations,
    IStationUpgradePanelModel stationPanel, TaskGuide guide, ITutorialResolver tutorials, ILogger logger)
    : GuidingTaskRequirementTrackingModel(task, persistence, tutorials, logger)
{
    public sealed class Factory(CustomFactory factory) : TrackerFactory<UpgradeTaskRequirementModel>(TaskType.Upgrade, factory);

    public override void StartTrackingProgress(IDisposer progressDisposer)
    {
        // Checked before the loop because Counts has no arm for unknown components; it would just
        // say no to each upgradeable, and the task would stand still without a word in the log.
        if (Component is not (TaskComponent.Stations or TaskComponent.Managers or TaskComponent.SuperTrucks or TaskComponent.Any))
        {
            LogUnknownComponent();
            return;
        }
        foreach (var upgradeable in upgradeables.All.Where(Counts))
        {
            Count(Upgrades(upgradeable.Level), progressDisposer);
            // A station has a second level, for friction, whose increases count as upgrades too.
            // This holds for station tasks only; a task for Any counts the main level alone.
            if (Component == TaskComponent.Stations && upgradeable is IStationUpgradeModel station) Count(Upgrades(station.FrictionLevel), progressDisposer);
        }
    }

    /// <summary>
    /// The first level means opened or received, not upgraded: going from 0 to 1 is dropped, going
    /// from 1 to 2 counts. The city's tracker uses the same rule.
    /// </summary>
    internal static IObservable<int> Upgrades(IObservable<int> level) => level.RegisterIncrease().Where(reached => reached > 1);

    protected override string DescriptionKey => Component == TaskComponent.Any ? "Missions.Description.UpgradeAny" : base.DescriptionKey;
    /// <summary>
    /// Whether a station can be upgraded changes during play, so a station task without a way is
    /// normal and is not logged.
    /// </summary>
    protected override bool MayLead => Component == TaskComponent.Stations;

    /// <summary>
    /// For stations the way leads to the cheapest one that can be upgraded now. If there is none,
    /// the when clause fails and the case falls through to null, as Any does.
    /// </summary>
    protected override Action? FindWay() => Component switch
    {
        TaskComponent.Managers => guide.ToCards(CardCollectionPanelModel.Tab.Managers),
        TaskComponent.SuperTrucks => guide.ToCards(CardCollectionPanelModel.Tab.SuperTrucks),
        TaskComponent.Stations when stations.All.Where(station => station.UpgradeModel.CanUpgrade.Value)
            .MinBy(station => station.UpgradeModel.UpgradeCost.Value) is { } cheapest => () => stationPanel.OpenAt(cheapest.StationType, cheapest.Id),
        _ => null,
    };

    /// <summary>
    /// The order of the arms matters. Rng comes first so that even Any leaves it out; after that
    /// Any takes everything. The last arm treats every remaining type as a station: for a Managers
    /// task a manager gives true, a super truck false, and a station reaches the last arm and gives
    /// false.
    /// </summary>
    bool Counts(IUpgradeableModel upgradeable) => (Component, upgradeable.UpgradeableType) switch
    {
        (_, UpgradeableType.Rng) => false,
        (TaskComponent.Any, _) => true,
        (var component, UpgradeableType.Manager) => component == TaskComponent.Managers,
        (var component, UpgradeableType.SuperTruck) => component == TaskComponent.SuperTrucks,
        var (component, _) => component == TaskComponent.Stations,
    };
}

/// <summary>The same in the city, where there are only cards.</summary>
public sealed class CityCleanupUpgradeTaskRequirementModel(
    TaskRequirementDto task, ITaskRequirementPersistence persistence, ISuperTruckCollectionPersistence superTrucks, IManagerCollectionPersistence managers,
    ICardCollectionPanelModel cards, ITutorialResolver tutorials, ILogger logger)
    : GuidingTaskRequirementTrackingModel(task, persistence, tutorials, logger)
{
    public sealed class Factory(CustomFactory factory) : TrackerFactory<CityCleanupUpgradeTaskRequirementModel>(TaskType.Upgrade, factory);

    /// <summary>
    /// Manager tasks are still counted here, though their progress is not to be shown.
    /// </summary>
    public override bool ShouldShowProgress => Component == TaskComponent.SuperTrucks;

    public override void StartTrackingProgress(IDisposer progressDisposer)
    {
        // Both collections are read as IManagerPersistence, since only the level is needed. Other
        // components get an empty list, so nothing is counted and nothing is logged.
        IEnumerable<IManagerPersistence> counted = Component switch
        {
            TaskComponent.SuperTrucks => superTrucks.All,
            TaskComponent.Managers => managers.All,
            _ => [],
        };
        foreach (var card in counted) Count(UpgradeTaskRequirementModel.Upgrades(card.Level), progressDisposer);
    }

    /// <summary>
    /// Only super truck tasks have a way here. This keeps Focus from logging an error for the
    /// others.
    /// </summary>
    protected override bool MayLead => true;

    protected override Action? FindWay() =>
        Component == TaskComponent.SuperTrucks ? () => cards.OpenFor(CardCollectionPanelModel.Tab.SuperTrucks) : null;
}
