using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>What a press on a purchase button does, whoever presses.</summary>
public interface IShopPurchasePress
{
    /// <param name="package">What is sold.</param>
    /// <param name="canConfirm">A screen may show first what is in it.</param>
    /// <param name="staysWhenTooDear">Whoever has too little is told so, and stays where he is.</param>
    /// <param name="isLastChance">It is sold also if it could not be bought any more.</param>
    void Press(IShopPackageModel package, bool canConfirm, bool staysWhenTooDear, bool isLastChance);
}

/// <summary>Confirms, refuses, sends the player to where he gets what he lacks, or buys. The first that applies wins.</summary>
public sealed class ShopPurchasePress(
    IPurchaseConfirmationModel confirmation, IShopPurchaseModel purchases, IShopPanelModel shop, IPanelManagementService panels,
    IFeedbackBannerModel banner, IShopSectionCurrencyConfig currencies, IPurchaseTypeConfig purchaseTypes, ILogger logger) : IShopPurchasePress
{
    static readonly TimeSpan Rest = TimeSpan.FromSeconds(0.5);

    readonly HashSet<string> resting = []; // a double click buys once

    public void Press(IShopPackageModel package, bool canConfirm, bool staysWhenTooDear, bool isLastChance)
    {
        if (resting.Contains(package.PackageId)) return;
        var canBeBought = package.Availability.IsPurchasable.Value || isLastChance;
        var canAfford = package.Purchasing.CanAfford.Value;
        if (canConfirm && purchaseTypes.ShouldShowConfirmationPanel(package.Purchasing.PurchaseType) && confirmation.TryConfirmPurchase(package)) return;
        if (!canBeBought || !canAfford && staysWhenTooDear) Refuse(package.Purchasing);
        else if (!canAfford) LeadToCurrency(package.Purchasing.CurrencyType.ToCurrencyType());
        else
        {
            resting.Add(package.PackageId);
            Observable.Timer(Rest, MainThread.UnscaledScheduler).Subscribe(_ => resting.Remove(package.PackageId));
            purchases.Purchase(package, 1, 1, isLastChance);
        }
    }

    void Refuse(IPackagePurchaseModel price)
    {
        switch (price.PurchaseType)
        {
            case ShopPurchaseType.AdWatch: banner.ShowBannerForLocaKey("Labels.NoInternetConnection"); break;
            case ShopPurchaseType.InGameCurrency: banner.ShowBannerForCurrencyType(price.CurrencyType.ToCurrencyType()); break;
            case ShopPurchaseType.Free: logger.Error("Free offers should always be purchasable."); break;
            default: logger.Error("Shop purchase type {0} is not handled!", price.PurchaseType); break;
        }
    }

    void LeadToCurrency(CurrencyType currency)
    {
        if (!currencies.HasCurrencySection(currency)) return;
        banner.ShowBannerForCurrencyType(currency);
        UncoverShop();
        shop.OpenFor(currency);
    }

    /// <summary>What lies over the open shop goes, such as the screen of a box; where there is none, everything does.</summary>
    void UncoverShop()
    {
        if (!panels.IsPanelOpen(typeof(ShopPanelView))) panels.CloseAllPanels();
        else while (panels.OpenPanels[^1].ViewType != typeof(ShopPanelView) && panels.TryCloseTopMostPanel(skipTransition: true)) { }
    }
}
