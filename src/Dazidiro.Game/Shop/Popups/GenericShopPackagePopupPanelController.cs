/*
 * Runs the popups that sell a single package, and the panel that confirms a purchase of days or a
 * lifetime without commercials. The generic base binds the purchase button and fills the tiles in
 * Show, which OfferPopupPanelController calls whenever it fills the popup. The variant without
 * commercials also waits for its own package to be bought and then opens the confirmation, whose
 * controller looks into the inventory to choose between two texts.
 */
using System.Reactive.Linq;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

public class GenericShopPackagePopupPanelController<TView>(
    IViewFactory<TView> views, IPanelControllerDependenciesProvider dependencies, OfferPopupServices services, ShopPackageCustomPopupType popupType)
    : OfferPopupPanelController<TView>(views, dependencies, services, popupType) where TView : GenericShopPackagePopupPanelView
{
    protected override void Show(IShopPackageModel package, ParsedShopAppearanceDto appearance, IDisposer lifecycle)
    {
        Services.Buttons.Create(View.PurchaseButtonView, package, lifecycle);
        // A package that is one thing is told by its picture alone, so the container is hidden,
        // though its tiles are made all the same.
        View.GameItemContainerView.Active = !package.IsOneThing();
        Services.Tiles.Create(package.ToRewards(), View.GameItemContainerView, lifecycle);
    }
}

/// <summary>
/// The popup type given to the base decides which signals of the popup model open this panel.
/// </summary>
public sealed class GenericShopPackagePopupPanelController(
    IViewFactory<GenericShopPackagePopupPanelView> views, IPanelControllerDependenciesProvider dependencies, OfferPopupServices services)
    : GenericShopPackagePopupPanelController<GenericShopPackagePopupPanelView>(views, dependencies, services, ShopPackageCustomPopupType.Generic);

/// <summary>Thanks whoever has bought himself free of commercials.</summary>
public sealed class NoAdsShopPackagePopupPanelController(
    IViewFactory<NoAdsShopPackagePopupPanelView> views, IPanelControllerDependenciesProvider dependencies, OfferPopupServices services,
    IRemoteShopEventBus eventBus, IOpenPanelService panels)
    : GenericShopPackagePopupPanelController<NoAdsShopPackagePopupPanelView>(views, dependencies, services, ShopPackageCustomPopupType.NoAds)
{
    protected override void Show(IShopPackageModel package, ParsedShopAppearanceDto appearance, IDisposer lifecycle)
    {
        // Other purchases come over the same bus, so only the id of this package counts. The
        // subscription ends when the popup closes or is filled anew.
        eventBus.OnPurchaseSuccess.Where(purchase => purchase.PackageId == package.PackageId)
            .SubscribeBlind(panels.OpenPanel<NoAdsPurchaseConfirmationPanelView>).AddTo(lifecycle);
        base.Show(package, appearance, lifecycle);
    }
}

public sealed class NoAdsPurchaseConfirmationPanelController(
    IViewFactory<NoAdsPurchaseConfirmationPanelView> views, IPanelControllerDependenciesProvider dependencies, IGameItemCollectionModel gameItems)
    : PanelController<NoAdsPurchaseConfirmationPanelView>(views, dependencies, OpenPanelType.CloseTop, isViewFullScreen: false)
{
    protected override void InitializeView() { }
    /// <summary>
    /// Asks the inventory once per opening: whoever holds the permanent item reads that it is for
    /// good, others read of days. A later change does not reach a panel that is already open.
    /// </summary>
    protected override void OnOpen() => View.IsForGood = gameItems[GameItemType.NoAdsPermanent, 0].HasAny.Value;
}
