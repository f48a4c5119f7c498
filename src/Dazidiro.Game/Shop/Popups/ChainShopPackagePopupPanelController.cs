using System.Reactive.Linq;
using Dazidiro.Engine.Tweens;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Sells a chain of offers, tier by tier.</summary>
public sealed class ChainShopPackagePopupPanelController(
    IViewFactory<ChainShopPackagePopupPanelView> views, IPanelControllerDependenciesProvider dependencies, OfferPopupServices services,
    IRemoteShopEventBus eventBus, IRewardFeedbackModel rewards, IUserInputModel input, IFeedbackBannerModel banner, INoAdsModel noAds)
    : OfferPopupPanelController<ChainShopPackagePopupPanelView>(views, dependencies, services, ShopPackageCustomPopupType.Chain)
{
    readonly ICustomLifecycle itemLifecycle = CustomLifecycle.Create(dependencies.Disposer);

    /// <summary>After the last tier it says that all is done.</summary>
    protected override bool ClosesWithOffer => false;

    protected override void Show(IShopPackageModel package, ParsedShopAppearanceDto appearance, IDisposer lifecycle)
    {
        if (package.Availability.Components.OfType<IChainShopPackageConstraintComponent>().FirstOrDefault() is not { } chain) return;
        ShowTiers(chain);
        eventBus.OnPurchaseSuccess.Where(purchase => chain.PackageIds.Contains(purchase.PackageId))
            .Subscribe(_ => Advance(chain, lifecycle.CreateCancellationTokenSource().Token).Forget()).AddTo(lifecycle);
        lifecycle.OnDisposal(() =>
        {
            itemLifecycle.Reset();
            View.Clear();
        });
    }

    /// <summary>From the one that is next on, as many as there is room for.</summary>
    void ShowTiers(IChainShopPackageConstraintComponent chain)
    {
        itemLifecycle.Reset();
        View.Clear();
        View.IsChainCompleted = chain.Tier.Value >= chain.PackageIds.Count;
        var packages = chain.PackageIds.Select((id, tier) => (Tier: tier, Package: Services.Packages.TryGet(id, out var package) ? package : null));
        View.Show([.. packages.Skip(chain.Tier.Value).Take(ChainShopPackagePopupPanelView.MostTiers).Where(tier => tier.Package is not null)
            .Select(tier => Item(tier.Tier, tier.Package!, tier.Tier == chain.Tier.Value))]);
    }

    ChainShopPackageItemView Item(int tier, IShopPackageModel package, bool isUnlocked)
    {
        var button = new ShopPurchaseButtonView { CanTriggerPurchaseConfirmation = false };
        if (isUnlocked) Services.Buttons.Create(button, package, itemLifecycle);
        else
        {
            var price = package.Purchasing;
            if (price.PurchaseType == ShopPurchaseType.InGameCurrency)
                button.Locked(PictureKeys.Currency((CurrencyType)price.CurrencyType), LocalizationService.CurrencyAmount(price.CurrencyCost));
            else if (price.PurchaseType == ShopPurchaseType.AdWatch)
                button.Locked(noAds.IsActive.Value ? null : PictureKeys.Play, LocalizationService.Localize("Label.Claim"));
            else button.Locked(null, LocalizationService.Localize("Label.Free"));
            button.Refusal.OnClickAsObservable().Subscribe(() => banner.ShowBannerForLocaKey("Panel.Shop.Popup.Chain.Error")).AddTo(itemLifecycle);
        }
        var view = new ChainShopPackageItemView(tier, null, Services.Texts.NameOf(package), button, isUnlocked) { Name = package.PackageId };
        if (package.IsOneThing())
        {
            Services.OfferData.TryGetDto(package.PackageId, out var appearance);
            package.Show(appearance.OfferImage, key => view.Key = key, itemLifecycle);
        }
        else Services.Tiles.Create(package.ToRewards(), view.Items, itemLifecycle);
        return view;
    }

    /// <summary>When the player has seen what he got, the next tier moves up. He gets the input back also if he closes all before.</summary>
    async Task Advance(IChainShopPackageConstraintComponent chain, CancellationToken closed)
    {
        await Wait.Frames(1);
        await rewards.WhenAllShown; // a box opens in a panel of its own
        if (closed.IsCancellationRequested) return;
        input.Disable();
        try
        {
            await View.PlayPurchased();
            if (closed.IsCancellationRequested) return;
            ShowTiers(chain);
            if (chain.Tier.Value < chain.PackageIds.Count) await View.PlayMoveUp();
        }
        finally
        {
            input.Enable();
        }
    }
}
