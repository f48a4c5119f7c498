using Dazidiro.Economy;
using Dazidiro.Shop;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>The ways to where tasks are done. Nothing lies over the place when the player arrives.</summary>
public sealed class TaskGuide(
    IPanelManagementService panels, ICardCollectionPanelModel cards, IFeatureUnlockCollectionModel features, ICityCleanupStageSwitchModel city,
    ICurrentStage currentStage, IInvestmentCollectionModel? investments = null)
{
    public Action ToShop => Open<ShopPanelView>;

    /// <summary>Null where there are none.</summary>
    public Action? ToProjects => investments is { Enabled.Value: true } ? Open<InvestmentPanelView> : null;

    /// <summary>The yard itself.</summary>
    public Action ToJobs => panels.CloseAllPanels;

    /// <summary>Null until the player has been asked for help there, and at an event, from where no way leads to it.</summary>
    public Action? ToCity => features[FeatureId.CityCleanup].IsUnlocked.Value && !currentStage.CurrentId.Value.IsEventDazidiro()
        ? () => city.SwitchToCityCleanup().Forget() : null;

    public Action ToCards(CardCollectionPanelModel.Tab tab) => () =>
    {
        panels.CloseAllPanels();
        cards.OpenFor(tab);
    };

    void Open<TPanel>()
    {
        panels.CloseAllPanels();
        panels.OpenPanel<TPanel>();
    }
}
