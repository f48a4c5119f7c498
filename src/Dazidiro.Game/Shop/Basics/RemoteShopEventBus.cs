/*
 * Carries news of a purchase from the publisher to the subscribers through one Subject, taking
 * only the id and the purchase type from the package. Subscribers are called within the publishing
 * call, and one that comes later does not hear earlier purchases.
 */
using System.Reactive.Subjects;

namespace Dazidiro.Shop;

/// <summary>Something was bought: it is paid, noted and given.</summary>
public sealed record RemoteShopPurchaseSuccessEvent(string PackageId, ShopPurchaseType PurchaseType);

public interface IRemoteShopEventBus
{
    IObservable<RemoteShopPurchaseSuccessEvent> OnPurchaseSuccess { get; }
    void PublishPurchaseSuccess(IShopPackageModel package);
}

public sealed class RemoteShopEventBus : IRemoteShopEventBus
{
    readonly Subject<RemoteShopPurchaseSuccessEvent> onPurchaseSuccess = new();

    public IObservable<RemoteShopPurchaseSuccessEvent> OnPurchaseSuccess => onPurchaseSuccess;
    public void PublishPurchaseSuccess(IShopPackageModel package) => onPurchaseSuccess.OnNext(new(package.PackageId, package.Purchasing.PurchaseType));
}
