/*
 * Fills the popups in which several linked packages are sold side by side. The shared base makes
 * one card for each linked package, with tiles and a purchase button of its own, and ties them to
 * the lifecycle that OfferPopupPanelController hands to Show. One subclass also binds the button
 * that sells the package standing for the group. The other hides that button and opens a
 * confirmation panel when something of the group is bought.
 */
using System.Reactive.Linq;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Sells the offers for which one stands, each by itself.</summary>
public abstract class ComboShopPackagePopupPanelController<TView>(
    IViewFactory<TView> views, IPanelControllerDependenciesProvider dependencies, OfferPopupServices services, ShopPackageCustomPopupType popupType)
    : OfferPopupPanelController<TView>(views, dependencies, services, popupType) where TView : ComboShopPackagePopupPanelView
{
    protected override void Show(IShopPackageModel package, ParsedShopAppearanceDto appearance, IDisposer lifecycle)
    {
        foreach (var linked in Services.Packages.LinkedTo(appearance))
        {
            var contents = View.Packages.Add(new ComboShopPackageContentsView(Services.Texts.NameOf(linked)) { Name = linked.PackageId }).AddTo(lifecycle);
            Services.Tiles.Create(linked.ToRewards(), contents.ItemsContainer, lifecycle);
            Services.Buttons.Create(contents.PurchaseButton, linked, lifecycle);
            // Each update of the collection looks the package up again, and the first time it is
            // missing its card is destroyed. The other cards stay: of three offers, losing the
            // second leaves the first and the third.
            Services.Packages.OnUpdated.Where(_ => !Services.Packages.TryGet(linked.PackageId, out var _)).SubscribeBlindOnce(contents.Destroy)
                .AddTo(lifecycle);
        }
    }
}

/// <summary>Also sells all of them together.</summary>
public sealed class ComboShopPackagePopupPanelController(
    IViewFactory<ComboShopPackagePopupPanelView> views, IPanelControllerDependenciesProvider dependencies, OfferPopupServices services)
    : ComboShopPackagePopupPanelController<ComboShopPackagePopupPanelView>(views, dependencies, services, ShopPackageCustomPopupType.Combo)
{
    protected override void Show(IShopPackageModel package, ParsedShopAppearanceDto appearance, IDisposer lifecycle)
    {
        base.Show(package, appearance, lifecycle);
        // Sells the standing package itself, in one purchase, and not the linked ones in turn.
        Services.Buttons.Create(View.PurchaseAllButton, package, lifecycle);
    }
}

/// <summary>Days without commercials: one buys one of the offers, never the one that stands for them.</summary>
public sealed class NoAdsSubscriptionShopPackagePopupPanelController(
    IViewFactory<NoAdsSubscriptionShopPackagePopupPanelView> views, IPanelControllerDependenciesProvider dependencies, OfferPopupServices services,
    IRemoteShopEventBus eventBus, IOpenPanelService panels)
    : ComboShopPackagePopupPanelController<NoAdsSubscriptionShopPackagePopupPanelView>(
        views, dependencies, services, ShopPackageCustomPopupType.NoAdsSubscription)
{
    /// <summary>
    /// Hides the title and the button for the whole group, for which no button controller is made
    /// here.
    /// </summary>
    protected override void InitializeView() => View.CanPurchaseAll = false;

    protected override void Show(IShopPackageModel package, ParsedShopAppearanceDto appearance, IDisposer lifecycle)
    {
        // The ids are gathered when the popup is filled. A new version of the package runs OnOpen
        // and so this method again, which renews the list.
        string[] sold = [package.PackageId, .. Services.Packages.LinkedTo(appearance).Select(linked => linked.PackageId)];
        eventBus.OnPurchaseSuccess.Where(purchase => sold.Contains(purchase.PackageId))
            .SubscribeBlind(panels.OpenPanel<NoAdsPurchaseConfirmationPanelView>).AddTo(lifecycle); // takes the place of this one
        // The cards and their buttons are made only after the purchase subscription stands.
        base.Show(package, appearance, lifecycle);
    }
}
