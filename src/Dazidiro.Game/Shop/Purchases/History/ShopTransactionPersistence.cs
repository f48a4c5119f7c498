/*
 * Gives access to one stored transaction by passing reads and writes on to its savegame record, so
 * a set value is in the record at once. Callers can set the server time, the time of completion
 * and the payout flag; the rest describes the purchase as it was made.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Shop;

public interface IShopTransactionPersistence
{
    string PurchaseId { get; }
    string PackageId { get; }
    DateTime PurchasedAtUtc { get; }

    /// <summary>No purchase is from a day that has not come.</summary>
    void BringBackTo(DateTime now);

    DateTime PurchasedAtServerUtc { get; set; }
    DateTime ConsumedAtUtc { get; set; }
    bool IsPayoutPending { get; set; }
    IReadOnlyList<IShopTransactionItemPersistence> Items { get; }
    ShopPurchaseType PurchaseType { get; }
    int CurrencyType { get; }
    double CurrencyCost { get; }
}

public sealed class ShopTransactionPersistence(ShopTransactionSavegame record) : IShopTransactionPersistence
{
    public string PurchaseId => record.PurchaseId;
    public string PackageId => record.PackageId;
    /// <summary>
    /// Does not call BringBackTo by itself; ShopTransactionModel does so before each read.
    /// </summary>
    public DateTime PurchasedAtUtc => record.PurchasedAtUtc;
    public void BringBackTo(DateTime now) => record.PurchasedAtUtc.BringBackTo(now);
    public DateTime PurchasedAtServerUtc { get => record.PurchasedAtServerUtc; set => record.PurchasedAtServerUtc = value; }
    public DateTime ConsumedAtUtc { get => record.ConsumedAtUtc; set => record.ConsumedAtUtc = value; }
    public bool IsPayoutPending { get => record.IsPayoutPending; set => record.IsPayoutPending = value; }
    public ShopPurchaseType PurchaseType => record.PurchaseType;
    public int CurrencyType => record.CurrencyType;
    public double CurrencyCost => record.CurrencyCost;
    /// <summary>
    /// Unlike the members above, the list is built once, so items added to the record afterwards
    /// would not appear in it.
    /// </summary>
    public IReadOnlyList<IShopTransactionItemPersistence> Items { get; } = [.. record.Items.Select(item => new ShopTransactionItemPersistence(item))];
}
