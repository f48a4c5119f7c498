/*
 * Turns purchase events into economy reports until the disposer ends the subscription. The event
 * only names the package, so it is looked up again by its id to build the payload, as one unit
 * with a multiplier of 1.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Shop;

/// <summary>Reports purchases that cost no currency; the others are reported with the price.</summary>
public sealed class ShopPurchaseTrackingModel(
    IRemoteShopEventBus eventBus, IRemoteShopPackageCollectionModel packages, IShopEconomyTransactionPayloadFactory payloadFactory,
    IEconomyTransactionEventBus economyEventBus, ILogger logger, IDisposer disposer) : IInitializable
{
    public void Initialize() => eventBus.OnPurchaseSuccess.Subscribe(purchase =>
    {
        // A package that has left the collection by now is not reported.
        if (!packages.TryGet(purchase.PackageId, out var package)) return;
        switch (purchase.PurchaseType)
        {
            case ShopPurchaseType.Free or ShopPurchaseType.AdWatch:
                economyEventBus.Publish(payloadFactory.CreateShopPurchasePayload(package, 1, 1));
                break;
            // Invalid and currency purchases pass without a word; only a type that neither case
            // names is logged.
            case not (ShopPurchaseType.Invalid or ShopPurchaseType.InGameCurrency):
                logger.Error("Cannot handle Data Tracking for PurchaseType: {0}", purchase.PurchaseType);
                break;
        }
    }).AddTo(disposer);
}
