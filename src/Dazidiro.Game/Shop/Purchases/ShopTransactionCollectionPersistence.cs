/*
 * Keeps the noted purchases in two lists that run side by side: the records in the savegame, and
 * the wrappers through which other code reads and changes them. Each stored record gets its
 * wrapper on construction, and Add appends a new pair. Wrappers write straight into their records,
 * so a change is in the savegame object at once, but nothing here writes it to disk.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Shop;

/// <summary>A purchase that is to be noted.</summary>
public interface IShopTransactionCreationRequest
{
    string PurchaseId { get; }
    DateTime PurchasedAtUtc { get; }

    /// <summary>The smallest time while it is not complete.</summary>
    DateTime ConsumedAtUtc { get; }
    IShopPackageModel PackageModel { get; }
}

public sealed record ShopTransactionCreationRequest(string PurchaseId, DateTime PurchasedAtUtc, DateTime ConsumedAtUtc, IShopPackageModel PackageModel)
    : IShopTransactionCreationRequest
{
    public static ShopTransactionCreationRequest Create(string purchaseId, DateTime purchasedAtUtc, DateTime consumedAtUtc, IShopPackageModel packageModel) =>
        new(purchaseId, purchasedAtUtc, consumedAtUtc, packageModel);
}

/// <summary>
/// The consumed time and the payout flag have setters because they change after the purchase is
/// noted. Package, price and items stay as they were when it was bought.
/// </summary>
public interface IShopTransactionPersistence
{
    string PurchaseId { get; }
    string PackageId { get; }
    DateTime PurchasedAtUtc { get; }

    /// <summary>No purchase is from a day that has not come.</summary>
    void BringBackTo(DateTime now);

    DateTime ConsumedAtUtc { get; set; }
    bool IsPayoutPending { get; set; }
    IReadOnlyList<IShopPackageItem> Items { get; }
    ShopPurchaseType PurchaseType { get; }
    int CurrencyType { get; }
    double CurrencyCost { get; }
}

public sealed class ShopTransactionPersistence(ShopTransactionSavegame record) : IShopTransactionPersistence
{
    public string PurchaseId => record.PurchaseId;
    public string PackageId => record.PackageId;
    public DateTime PurchasedAtUtc => record.PurchasedAtUtc;
    public void BringBackTo(DateTime now) => record.PurchasedAtUtc.BringBackTo(now);
    public DateTime ConsumedAtUtc { get => record.ConsumedAtUtc; set => record.ConsumedAtUtc = value; }
    public bool IsPayoutPending { get => record.IsPayoutPending; set => record.IsPayoutPending = value; }
    public ShopPurchaseType PurchaseType => record.PurchaseType;
    public int CurrencyType => record.CurrencyType;
    public double CurrencyCost => record.CurrencyCost;
    /// <summary>
    /// Converted once on construction, not at each read, so items put into the record later would
    /// not show here. The type was stored as a number and is turned back into a GameItemType.
    /// </summary>
    public IReadOnlyList<IShopPackageItem> Items { get; } =
        [.. record.Items.Select(item => new ShopPackageItemDto(item.Id, item.Amount, item.GameItemType.ToGameItemType(), item.Subtype))];
}

public interface IShopTransactionCollectionPersistence
{
    IReadOnlyList<IShopTransactionPersistence> All { get; }
    IShopTransactionPersistence Add(IShopTransactionCreationRequest request);
}

public sealed class ShopTransactionCollectionPersistence(ShopTransactionCollectionSavegame savegame, IRemoteShopSavegameFactory savegameFactory)
    : IShopTransactionCollectionPersistence
{
    /// <summary>
    /// Keeps the order of the savegame, so the oldest entry in its list also comes first here.
    /// </summary>
    readonly List<IShopTransactionPersistence> all = [.. savegame.Savegames.Select(record => new ShopTransactionPersistence(record))];

    public IReadOnlyList<IShopTransactionPersistence> All => all;

    /// <summary>
    /// Does not look whether the purchase id is already there, so the caller has to bring a new
    /// one.
    /// </summary>
    public IShopTransactionPersistence Add(IShopTransactionCreationRequest request)
    {
        var record = savegameFactory.CreateShopTransactionSavegame(request);
        savegame.Savegames.Add(record);
        // The wrapper must hold the very record that was added to the savegame. With a copy, the
        // consumed time and the payout flag would be set on an object that is never saved.
        all.Add(new ShopTransactionPersistence(record));
        // The caller gets the same wrapper that All holds, so both see each other's changes.
        return all[^1];
    }
}

public interface IRemoteShopSavegameFactory
{
    /// <summary>A copy of what the package is now.</summary>
    ShopTransactionSavegame CreateShopTransactionSavegame(IShopTransactionCreationRequest request);
}

public sealed class RemoteShopSavegameFactory : IRemoteShopSavegameFactory
{
    /// <summary>
    /// Values are copied one by one, so a package that changes or disappears later does not alter
    /// what the player is owed. IsPayoutPending starts as true: if the game ends before the payout,
    /// the next run still finds it open.
    /// </summary>
    public ShopTransactionSavegame CreateShopTransactionSavegame(IShopTransactionCreationRequest request) => new()
    {
        PurchaseId = request.PurchaseId,
        PackageId = request.PackageModel.PackageId,
        PurchasedAtUtc = request.PurchasedAtUtc,
        ConsumedAtUtc = request.ConsumedAtUtc,
        Items = [.. request.PackageModel.Content.PackageItems.Select(item => new ShopTransactionItemSavegame
        {
            Id = item.Id, Amount = item.Amount, GameItemType = (int)item.GameItemType, Subtype = item.Subtype,
        })],
        PurchaseType = request.PackageModel.Purchasing.PurchaseType,
        CurrencyType = request.PackageModel.Purchasing.CurrencyType,
        CurrencyCost = request.PackageModel.Purchasing.CurrencyCost,
        IsPayoutPending = true,
    };
}
