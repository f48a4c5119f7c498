/*
 * Maps the key of a help topic to an action that opens the matching panel, shop section or
 * station. FindWay only returns the action; the caller decides whether to run it or just to test
 * it for null. The guards read the current unlocks and settings on each call, so the same topic
 * can give null now and a way later. Keys without an arm, such as "Hold" or "Cheese", fall through
 * to null, and so does a misspelt one, without any error.
 */
using Dazidiro.Economy;
using Dazidiro.Shop;
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.Help;

/// <summary>Knows where an answer can be seen.</summary>
public sealed class HelpGuide(
    IFeatureUnlockCollectionModel features, IAllStationsCollectionModel stations, IOpenPanelService panels, IStationUpgradePanelModel stationPanel,
    ICardCollectionPanelModel cards, IShopPanelModel shop, IInvestmentCollectionModel investments, IDataPrivacySettingsModel privacy)
{
    /// <returns>Null where there is nothing to see, or not yet.</returns>
    public Action? FindWay(HelpTopic topic) => topic.Key switch
    {
        "Upgrade" => panels.OpenPanel<StatisticsPanelView>,
        "Ideas" when Has(FeatureId.Investment) && investments.Enabled.Value => panels.OpenPanel<InvestmentPanelView>,
        "WornTruck" when Has(FeatureId.Maintenance) && stations[StationType.Maintenance].Any() => () => stationPanel.OpenAt(StationType.Maintenance, 0),
        "Managers" or "Copies" when Has(FeatureId.Managers) => () => cards.OpenFor(CardCollectionPanelModel.Tab.Managers),
        "Workers" when Has(FeatureId.Workers) => panels.OpenPanel<WorkerManagementPanel>,
        "Classics" or "Heap" when Has(FeatureId.TruckCollection) => () => cards.OpenFor(CardCollectionPanelModel.Tab.SuperTrucks),
        "NextYard" => panels.OpenPanel<StagesMapPanelView>,
        "Marbles" when Has(FeatureId.Shop) => () => shop.OpenFor(CurrencyType.Premium),
        "Commercials" when Has(FeatureId.Shop) => () => shop.OpenForSectionId(ShopSectionId.SpecialOffers),
        "Fuel" when Has(FeatureId.Shop) && Has(FeatureId.CityCleanup) => () => shop.OpenFor(CurrencyType.CityCleanupCurrency),
        "Notes" when privacy.CanOpen.Value && privacy.CanModify.Value => privacy.Open,
        _ => null,
    };

    /// <summary>
    /// Read afresh each time and not cached, because features unlock while the game runs.
    /// </summary>
    bool Has(FeatureId feature) => features[feature].IsUnlocked.Value;
}
