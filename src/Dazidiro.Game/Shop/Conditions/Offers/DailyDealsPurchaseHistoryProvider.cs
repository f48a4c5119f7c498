using Dazidiro.Backend;

namespace Dazidiro.Shop;

/// <summary>Purchases of daily deals by the service's clock, as their days are: whoever sets that of his computer buys none twice.</summary>
public sealed class DailyDealsPurchaseHistoryProvider : ISinceResetPurchaseHistoryProvider
{
    readonly IRemoteShopPurchaseHistoryModel history;
    readonly IServerTimeService time;

    public DailyDealsPurchaseHistoryProvider(IRemoteShopPurchaseHistoryModel history, IServerTimeService time, CertainPast past)
    {
        (this.history, this.time) = (history, time);
        foreach (var purchase in history.All)
            if (past.Includes(purchase.PurchasedAtServerUtc) && purchase.PurchasedAtServerUtc.Date < time.LastServerTime.Date)
                purchase.PurchasedAtServerUtc = default; // another day has come, so it counts no more
    }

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
