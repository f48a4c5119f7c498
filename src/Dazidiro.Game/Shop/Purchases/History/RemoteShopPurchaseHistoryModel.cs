using System.Diagnostics.CodeAnalysis;

namespace Dazidiro.Shop;

/// <summary>One purchase, with the content that the package had then.</summary>
public interface IShopTransactionModel
{
    string PurchaseId { get; }
    string PackageId { get; }
    DateTime PurchasedAtUtc { get; }

    /// <summary>By the service's clock, for what is limited by its days; the smallest time for all else.</summary>
    DateTime PurchasedAtServerUtc { get; set; }

    /// <summary>The smallest time while it is not complete.</summary>
    DateTime ConsumedAtUtc { get; }
    IReadOnlyList<IShopPackageItem> Items { get; }
    ShopPurchaseType PurchaseType { get; }
    int CurrencyType { get; }
    double CurrencyCost { get; }

    /// <summary>The purchase is complete from now on.</summary>
    void Consume();

    /// <summary>The player has not got it yet.</summary>
    bool IsPayoutPending { get; }

    /// <summary>To be noted as soon as he has it.</summary>
    void PaidOut();
}

public sealed class ShopTransactionModel(IShopTransactionPersistence persistence, IShopTimeService time) : IShopTransactionModel
{
    public string PurchaseId => persistence.PurchaseId;
    public string PackageId => persistence.PackageId;
    public DateTime PurchasedAtUtc
    {
        get
        {
            persistence.BringBackTo(time.UtcNow); // the computer's clock may be set at any moment
            return persistence.PurchasedAtUtc;
        }
    }

    public DateTime PurchasedAtServerUtc { get => persistence.PurchasedAtServerUtc; set => persistence.PurchasedAtServerUtc = value; }
    public DateTime ConsumedAtUtc => persistence.ConsumedAtUtc;
    public IReadOnlyList<IShopPackageItem> Items { get; } = [.. persistence.Items.Select(item => new TransactionItemAdapter(item))];
    public ShopPurchaseType PurchaseType => persistence.PurchaseType;
    public int CurrencyType => persistence.CurrencyType;
    public double CurrencyCost => persistence.CurrencyCost;
    public bool IsPayoutPending => persistence.IsPayoutPending;

    public void Consume() => persistence.ConsumedAtUtc = time.UtcNow;
    public void PaidOut() => persistence.IsPayoutPending = false;
}

/// <summary>Everything that the player has ever bought, the oldest first.</summary>
public interface IRemoteShopPurchaseHistoryModel
{
    IReadOnlyList<IShopTransactionModel> All { get; }
    bool TryGet(string purchaseId, [NotNullWhen(true)] out IShopTransactionModel? transaction);

    /// <returns>As it is now.</returns>
    IReadOnlyList<IShopTransactionModel> GetAllByPackageId(string packageId);

    /// <returns>False if there is a purchase with this id.</returns>
    bool TryAdd(IShopTransactionCreationRequest request, [NotNullWhen(true)] out IShopTransactionModel? transaction);
}

public sealed class RemoteShopPurchaseHistoryModel(
    IShopTransactionCollectionPersistence persistence, IShopTimeService time, IRemoteShopLogger logger) : IRemoteShopPurchaseHistoryModel
{
    readonly List<IShopTransactionModel> all = [.. persistence.All.Select(transaction => new ShopTransactionModel(transaction, time))];

    public IReadOnlyList<IShopTransactionModel> All => all;

    public bool TryGet(string purchaseId, [NotNullWhen(true)] out IShopTransactionModel? transaction) =>
        (transaction = all.Find(known => known.PurchaseId == purchaseId)) is not null;

    public IReadOnlyList<IShopTransactionModel> GetAllByPackageId(string packageId) => all.FindAll(transaction => transaction.PackageId == packageId);

    public bool TryAdd(IShopTransactionCreationRequest request, [NotNullWhen(true)] out IShopTransactionModel? transaction)
    {
        if (TryGet(request.PurchaseId, out var known))
        {
            logger.Error($"Ignoring attempt to add duplicate transaction.\nNEW: {request.IdsToString()}\nExisting: {known.IdsToString()}");
            transaction = null;
            return false;
        }
        all.Add(transaction = new ShopTransactionModel(persistence.Add(request), time));
        return true;
    }
}
