/*
 * Registers the models, services, panels and HUD button of the shop for one level. The config of
 * the sections is chosen by the current stage. The package collection that the sections read is
 * not bound here, so it has to be resolvable from elsewhere in the composition.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>The stall itself, which is put up anew in each level.</summary>
public sealed class ShopDisplayInstaller(ICurrentStage currentStage) : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // The stage is read once, at installation, so this config stays the same until the
        // bindings are installed again.
        binder.Instance(ConfigFile.Read<ShopSectionConfig>().For(currentStage.CurrentId.Value));
        binder.Bind<ShopPackageVisibilityProvider>();
        // The section collection needs this factory as soon as it is constructed, since it creates
        // its sections right then.
        binder.Bind<RemoteShopSectionModel.Factory>();
        binder.Bind<RemoteShopSectionCollectionModel>();
        binder.Bind<ShopSectionScrollModel>();
        binder.Bind<ShopPanelModel>();
        // Its Initialize drives the badge that the HUD button bound below shows.
        binder.Bind<FreeOfferAvailabilityBadgeModel>();
        binder.Bind<ShopPackagePriceProvider>();
        binder.Bind<ShopOfferTexts>();
        binder.Bind<ShopOfferConfig>();
        binder.Bind<BoxPurchaseConfirmation>();
        binder.Bind<PurchaseConfirmationModel>();
        binder.Bind<ShopPurchasePress>();
        binder.Bind<ShopPurchaseButtonController.Factory>();
        binder.Bind<ShopOfferCreationService>();
        binder.BindPanel<ShopPanelController, ShopPanelView>();
        binder.BindHudButton<OpenShopPanelButtonView>();

        binder.Bind<ShopPackagePopupService>();
        binder.Bind<OfferPopupServices>();
        binder.BindPanel<GenericShopPackagePopupPanelController, GenericShopPackagePopupPanelView>();
        binder.BindPanel<NoAdsShopPackagePopupPanelController, NoAdsShopPackagePopupPanelView>();
        binder.BindPanel<ComboShopPackagePopupPanelController, ComboShopPackagePopupPanelView>();
        binder.BindPanel<NoAdsSubscriptionShopPackagePopupPanelController, NoAdsSubscriptionShopPackagePopupPanelView>();
        binder.BindPanel<NoAdsPurchaseConfirmationPanelController, NoAdsPurchaseConfirmationPanelView>();
        binder.BindPanel<ChainShopPackagePopupPanelController, ChainShopPackagePopupPanelView>();
        binder.Bind<ShopPackageBubbleDisplayController>();

        binder.Bind<IncomeOffers>();
        // Decided once as well: in other stages this installer does not register the panel.
        if (currentStage.CurrentId.Value.IsEventDazidiro()) binder.BindPanel<EventDazidiroBoostOfferPanelController, EventDazidiroBoostOfferPanelView>();
    }
}
