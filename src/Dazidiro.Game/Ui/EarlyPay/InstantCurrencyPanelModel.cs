/*
 * Keeps the offer that the panel is to show and opens the panel, whose controller reads the offer
 * back through CurrentModel.
 */
using Dazidiro.Economy;

namespace Dazidiro.Ui;

public interface IInstantCurrencyPanelModel
{
    /// <summary>The offer on the panel; null before the first one.</summary>
    IInstantCurrencyAdModel? CurrentModel { get; }

    void ShowForCurrency(CurrencyType currencyType);
}

public sealed class InstantCurrencyPanelModel(IReadOnlyList<IInstantCurrencyAdModel> offers, IPanelManagementService panels, ILogger logger)
    : IInstantCurrencyPanelModel
{
    public IInstantCurrencyAdModel? CurrentModel { get; private set; }

    public void ShowForCurrency(CurrencyType currencyType)
    {
        // A currency without an offer is logged and opens nothing; CurrentModel keeps its former
        // value.
        if (!offers.TryFindByColumn(offer => offer.CurrencyType, currencyType, out var found))
        {
            logger.Error("Couldn't find IInstantCurrencyAdModel for type {0}", currencyType);
            return;
        }
        // Set before the panel opens, because OnOpen reads it at once.
        CurrentModel = found;
        panels.OpenPanel<InstantCurrencyPanelView>();
    }
}
