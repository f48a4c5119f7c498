using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Tells how much of one thing there is; minutes of income follow the income.</summary>
public sealed class ShopItemController
{
    /// <param name="view">The card.</param>
    /// <param name="item">What it shows.</param>
    /// <param name="name">Its name there, which is all that is said of what has no amount.</param>
    public ShopItemController(
        SingleItemShopOfferView view, IShopPackageItem item, string name, IDisposer disposer, IInstantCurrencyEstimationProviderCollection instantCash,
        IInstantBoltModel instantBolts, ILogger logger)
    {
        var duration = item.GameItemType.IsInstantCurrency() ? LocalizationService.DurationAdaptiveShort(TimeSpan.FromMinutes(item.Amount), 2).Trim() : "";
        Description().Select(amount => amount.Trim()).Subscribe(amount =>
        {
            (view.Text, view.Title) = amount.Length > 0 ? (amount, name) : (name, "");
            view.Duration.Show(amount == duration ? "" : duration, UiStyle.Blue); // without income the label says it
        }).AddTo(disposer);

        IObservable<string> Description()
        {
            switch (item.GameItemType)
            {
                case GameItemType.Gacha or GameItemType.ManagerCard:
                    return Observable.Return("");
                case GameItemType.InstantCash:
                    return instantCash[item.Subtype].GetFormatedInstantCashEstimationObservable(item.Amount);
                case GameItemType.InstantSuperTruckCurrency:
                    return instantBolts.GetAmountObservable(item.Amount).Select(LocalizationService.CurrencyAmount);
                case GameItemType.NoAds:
                    return Observable.Return(LocalizationService.XValueMinified(item.Amount));
                case var type when type.IsCurrency():
                    return Observable.Return(LocalizationService.CurrencyAmount(item.Amount));
                default:
                    logger.Error("Item description is not handled for type {0}", item.GameItemType);
                    return Observable.Return("");
            }
        }
    }
}
