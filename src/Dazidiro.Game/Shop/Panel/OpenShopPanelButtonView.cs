/*
 * Sets up the HUD button of the shop: locked until the feature is unlocked, shown while the shop
 * is enabled, with a badge for free offers. Clicks are reported to analytics.
 */
using Dazidiro.Analytics;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Leads to the stall, first of all to what is free, and says when something is.</summary>
public sealed class OpenShopPanelButtonView : OpenPanelButtonView<ShopPanelView>
{
    readonly IShopPanelModel shop;

    public OpenShopPanelButtonView(
        IOpenPanelService panels, IShopPanelModel shop, IFeatureUnlockCollectionModel features, IFeedbackBannerModel banner,
        INotificationBadgesHubModel badges, IUiInteractionPayloadFactory payloads, IGenericAnalyticsService analytics)
        : base(panels, HudSlot.Shop, "Stall.Stall", LocalizationService.Localize("Hud.Shop"), ButtonStyle.Yellow)
    {
        this.shop = shop;
        LockUntil(features[FeatureId.Shop].IsUnlocked, banner, "Feedback.Unlock.Shop");
        ShowWhile(shop.Enabled);
        // Has to be the type that FreeOfferAvailabilityBadgeModel publishes and consumes.
        ShowBadges(badges, NotificationBadgeType.FreeOfferInShop);
        OnClickAsObservable().Subscribe(() => analytics.InvokeGenericAnalyticProviders(
            payloads.CreatePayload(UiInteractionParentElementType.Shop, UiInteractionElementType.HudButton)!)).AddTo(Lifetime);
        this.KnownAs(ArrowLocation.ShopHudButton);
    }

    /// <summary>
    /// Goes through the shop model and not straight to the panel, so that the wish to scroll
    /// travels with the request.
    /// </summary>
    protected override void OpenPanel() => shop.OpenShop(scrollToFirstFreeOfferIfAvailable: true);
}
