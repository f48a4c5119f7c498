namespace Dazidiro.Shop;

/// <summary>Purchases of daily deals by the service's clock, as their days are: whoever sets that of his computer buys none twice.</summary>
public sealed class DailyDealsPurchaseHistoryProvider(IRemoteShopPurchaseHistoryModel history, IServerTimeService time) : ISinceResetPurchaseHistoryProvider
{
    public string ResetId => MaxAmountSinceResetConstraintResetId.DailyDeals;

    public IEnumerable<SinceResetTransactionDto> GetAllPurchasesById(string packageId)
    {
        foreach (var purchase in history.GetAllByPackageId(packageId))
        {
            if (purchase.PurchasedAtServerUtc > time.UtcNow) purchase.PurchasedAtServerUtc = time.UtcNow; // the service's date was wrong then
            yield return new(packageId, purchase.PurchasedAtServerUtc);
        }
    }

    public void TrackTransaction(RemoteShopPurchaseSuccessEvent purchase) =>
        history.GetAllByPackageId(purchase.PackageId).LastOrThrow(() => $"purchase of {purchase.PackageId}").PurchasedAtServerUtc = time.UtcNow;
}
