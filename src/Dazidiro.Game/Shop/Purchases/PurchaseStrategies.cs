/*
 * Takes the price of a package in one of several ways and turns it into a noted purchase.
 * ShopPurchaseMediator picks the strategy by its PurchaseType. The currency and ad strategies ask
 * their store first; the free one has nothing to ask. All three then hand over to the shared
 * PaidPurchase, which notes, pays out and announces the purchase.
 */
namespace Dazidiro.Shop;

public interface IShopPurchaseIdGenerator
{
    string CreateId();
}

public sealed class ShopPurchaseIdGenerator : IShopPurchaseIdGenerator
{
    public string CreateId() => Guid.NewGuid().ToString();
}

/// <summary>For prices that mean nothing.</summary>
public sealed class FallbackPurchaseStrategy : IShopPurchaseStrategy
{
    /// <summary>
    /// ShopPurchaseMediator reads the strategy for Invalid on each purchase, as the default of its
    /// lookup, so without one registered even a free purchase would throw.
    /// </summary>
    public ShopPurchaseType PurchaseType => ShopPurchaseType.Invalid;

    public IPromise Process(IShopPackageModel package) =>
        Promise.Reject(new InvalidOperationException("Purchase handled by FallbackPurchaseStrategy!"));
}

/// <summary>
/// What follows once the price is paid. It happens within one call, so no savegame ever holds the price without the
/// purchase; and the purchase remembers whether it still has to be paid out.
/// </summary>
public sealed class PaidPurchase(
    IRemoteShopPurchaseHistoryModel history, IShopPurchasePayoutProcessor payout, IShopPurchaseIdGenerator ids, IShopTimeService time,
    IRemoteShopEventBus eventBus)
{
    public IPromise Complete(IShopPackageModel package)
    {
        // The consumed time starts as default, the smallest time, until Consume is called.
        if (!history.TryAdd(ShopTransactionCreationRequest.Create(ids.CreateId(), time.UtcNow, default, package), out var transaction))
            return Promise.Reject(new InvalidOperationException("Purchase History creation failed!"));
        transaction.Consume();
        // If payouts are switched off, or giving the items fails, the transaction stays pending
        // and the call returns normally, so the purchase still counts as a success.
        payout.Process(transaction);
        eventBus.PublishPurchaseSuccess(package);
        return Promise.Resolve();
    }
}

public sealed class FreePurchaseStrategy(PaidPurchase purchase) : IShopPurchaseStrategy
{
    public ShopPurchaseType PurchaseType => ShopPurchaseType.Free;
    public IPromise Process(IShopPackageModel package) => purchase.Complete(package);
}

public sealed class InGameCurrencyPurchaseStrategy(IInGameCurrencyStore store, PaidPurchase purchase) : IShopPurchaseStrategy
{
    public ShopPurchaseType PurchaseType => ShopPurchaseType.InGameCurrency;

    public IPromise Process(IShopPackageModel package) =>
        store.TryPurchase(package) ? purchase.Complete(package) : Promise.Reject(new InvalidOperationException("Purchase Failed!"));
}

public sealed class AdWatchPurchaseStrategy(IAdWatchStore store, PaidPurchase purchase) : IShopPurchaseStrategy
{
    public ShopPurchaseType PurchaseType => ShopPurchaseType.AdWatch;
    public IPromise Process(IShopPackageModel package) => store.TryPurchase(package).ThenContinueWith(() => purchase.Complete(package));
}
