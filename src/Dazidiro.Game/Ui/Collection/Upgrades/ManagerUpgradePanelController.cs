/*
 * Supplies the manager-specific parts of the upgrade panel: which stat holds the level, and which
 * two stats are previewed. The base class receives the view, model, collection and services
 * through the constructor.
 */
using Dazidiro.Frame;
using Dazidiro.Progression;
using Dazidiro.Stats;

namespace Dazidiro.Ui;

/// <summary>Managers help their station, and a little the pay of the whole yard.</summary>
public sealed class ManagerUpgradePanelController(
    IViewFactory<ManagerUpgradePanelView> views, IPanelControllerDependenciesProvider dependencies, IManagerUpgradePanelModel model,
    IManagerCollectionModel managers, CardUpgradeServices services)
    : CardUpgradePanelController<ManagerUpgradePanelView>(views, dependencies, model, managers, services)
{
    protected override StatId LevelOf(IManagerModel manager) => StatOf(manager, StatNames.Shared.Level);

    /// <summary>
    /// The first preview passes the station value through unchanged and words it as a multiplier.
    /// The second turns the profit boost into a percentage and puts a plus before it.
    /// </summary>
    protected override IEnumerable<UpgradePreview> PreviewsOf(IManagerModel manager) =>
    [
        new(UpgradeableStatSpritesConfig.GetIcon(manager.StationType, isFriction: false),
            LocalizationService.StationUpgradeTitle(manager.StationType, isFriction: false), StatOf(manager, StatNames.Manager.Value),
            Return.ItSelf, LocalizationService.AmountTimesX),
        new(PictureKeys.Coins, LocalizationService.Localize("Panel.Income.Title"), StatOf(manager, StatNames.Manager.ProfitBoost),
            value => value.AsPercentage(), number => $"+{number}%"),
    ];

    /// <summary>
    /// The manager's id is part of the key, so two managers' stats stay apart.
    /// </summary>
    static StatId StatOf(IManagerModel manager, StatName name) => new(StatOwner.Manager, manager.Id, name, StatCategories.Manager.Current);
}
