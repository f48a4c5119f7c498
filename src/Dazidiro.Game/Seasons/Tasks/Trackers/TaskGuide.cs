using Dazidiro.Shop;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>The ways to where tasks are done. Nothing lies over the place when the player arrives.</summary>
public sealed class TaskGuide(IPanelManagementService panels, ICardCollectionPanelModel cards, ICityCleanupStageSwitchModel? city = null)
{
    public Action ToShop => Open<ShopPanelView>;
    public Action ToProjects => Open<InvestmentPanelView>;

    /// <summary>The yard itself.</summary>
    public Action ToJobs => panels.CloseAllPanels;

    /// <summary>Null while there is no way.</summary>
    public Action? ToCity => city is null ? null : () => city.SwitchToCityCleanup().Forget();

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
