using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Analytics;

namespace Dazidiro.Shop;

/// <summary>What all screens for one offer have in common: they close when it is sold or gone, and are reported.</summary>
public sealed class ShopPackagePopupController
{
    public ShopPackagePopupController(
        IShopPackageModel package, IDisposer lifecycle, IRemoteShopEventBus eventBus, IUiInteractionPayloadFactory payloads,
        IGenericAnalyticsService analytics)
    {
        OnClose = package.OnGone().MergeAsUnit(eventBus.OnPurchaseSuccess.Where(purchase => purchase.PackageId == package.PackageId));
        Report(UiInteractionParentElementType.Hud, UiInteractionElementType.OfferOpen);
        lifecycle.OnDisposal(() => Report(UiInteractionParentElementType.PopUp, UiInteractionElementType.OfferClose));

        void Report(UiInteractionParentElementType parent, UiInteractionElementType element)
        {
            if (payloads.CreateOfferInteractionPayload(package.PackageId, package.PackageName, parent, element) is { } payload)
                analytics.InvokeGenericAnalyticProviders(payload);
        }
    }

    /// <summary>Says it also if it is so already.</summary>
    public IObservable<Unit> OnClose { get; }
}
