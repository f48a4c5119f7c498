/*
 * Supplies the classic-specific parts of the upgrade panel: its level stat, a preview of the
 * archetype's boost, and a power preview on the patrol level.
 */
using Dazidiro.Frame;
using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Stats;

namespace Dazidiro.Ui;

/// <summary>A classic makes all trucks of its garage better at what it is best at. On patrol its power counts.</summary>
public sealed class SuperTruckUpgradePanelController(
    IViewFactory<SuperTruckUpgradePanelView> views, IPanelControllerDependenciesProvider dependencies, ISuperTruckUpgradePanelModel model,
    ISuperTruckCollectionModel trucks, ILevelIdProvider levelIdProvider, CardUpgradeServices services)
    : CardUpgradePanelController<SuperTruckUpgradePanelView>(views, dependencies, model, trucks, services)
{
    protected override StatId LevelOf(IManagerModel manager) => new(StatOwner.SuperTruck, manager.Id, StatNames.Truck.Level, StatCategories.Truck.Current);

    protected override IEnumerable<UpgradePreview> PreviewsOf(IManagerModel manager)
    {
        // The base class hands over the general manager type, so anything but a classic throws
        // here. As this is an iterator, that happens on enumeration, not at the call.
        var archetype = ((ISuperTruckModel)manager).TruckArchetype;
        // The stat holds the bonus on top of one, so 0.5 is shown as a factor of 1.5.
        yield return new(TruckArchetypeIconConfig.GetIcon(archetype), LocalizationService.GetStatName(archetype.ToStatName()),
            new(StatOwner.SuperTruck, manager.Id, archetype.ToStatName(), StatCategories.Truck.Boost), bonus => bonus + 1, LocalizationService.AmountTimesX);
        // Power has its own stat owner and is rounded down, so 12.9 shows as 12.
        if (levelIdProvider.Id == LevelId.CityCleanupPatrol)
            yield return new(PictureKeys.Flame, LocalizationService.Localize("Stat.Power"),
                new(StatOwner.SuperTruckCityCleanup, manager.Id, StatNames.Truck.Power, StatCategories.Truck.Current), Math.Floor, number => number);
    }
}
