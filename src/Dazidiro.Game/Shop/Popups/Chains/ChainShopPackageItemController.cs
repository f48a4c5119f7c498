using System.Reactive.Linq;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>One tier of a chain: tells what one gets and what it costs, and sells it when its turn has come.</summary>
public sealed class ChainShopPackageItemController
{
    readonly IShopPackageModel package;
    readonly IDisposer disposer;
    readonly OfferPopupServices services;

    public ChainShopPackageItemController(
        IShopPackageModel package, int tier, IDisposer disposer, OfferPopupServices services, IShopPackagePriceProvider prices, IFeedbackBannerModel banner)
    {
        (this.package, this.disposer, this.services) = (package, disposer, services);
        var button = new ShopPurchaseButtonView { CanTriggerPurchaseConfirmation = false };
        button.Locked(prices.GetPicture(package.Purchasing), prices.GetPurchasePrice(package.Purchasing));
        View = new(tier, null, services.Texts.NameOf(package), button, isUnlocked: false) { Name = package.PackageId };
        button.Refusal.OnClickAsObservable().Where(_ => !View.IsUnlocked)
            .Subscribe(_ => banner.ShowBannerForLocaKey("Panel.Shop.Popup.Chain.Error")).AddTo(disposer);
        if (package.IsOneThing())
            services.OfferData.GetDto(package.PackageId).Then(appearance => package.Show(appearance.OfferImage, key => View.Key = key, disposer));
        else services.Tiles.Create(package.ToRewards(), View.GameItemsContainer, disposer);
    }

    public ChainShopPackageItemView View { get; }

    /// <summary>Takes the lock off: from now on it can be bought.</summary>
    public void PlayUnlockAnimation()
    {
        View.IsUnlocked = true;
        services.Buttons.Create(View.PurchaseButtonView, package, disposer);
    }
}
