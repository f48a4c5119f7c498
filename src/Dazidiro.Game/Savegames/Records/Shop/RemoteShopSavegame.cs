namespace Dazidiro.Savegames;

public sealed class RemoteShopSavegame
{
    public ShopTransactionCollectionSavegame ShopTransactionCollectionSavegame = new();
}

/// <summary>Every purchase, the oldest first.</summary>
public sealed class ShopTransactionCollectionSavegame : CollectionSavegame<ShopTransactionSavegame>;

public sealed class ShopTransactionSavegame
{
    public string PurchaseId = "";
    public string PackageId = "";
    public DateTime PurchasedAtUtc;

    /// <summary>The smallest time until the purchase was complete.</summary>
    public DateTime ConsumedAtUtc;

    /// <summary>The same moment by the service's clock, for deals of the day; the smallest time for all else.</summary>
    public DateTime PurchasedAtServerUtc;

    public List<ShopTransactionItemSavegame> Items = [];
    public ShopPurchaseType PurchaseType;
    public int CurrencyType;
    public double CurrencyCost;

    /// <summary>It is paid, but the player does not have it yet.</summary>
    public bool IsPayoutPending;
}

public sealed class ShopTransactionItemSavegame
{
    public int Id;
    public double Amount;
    public int GameItemType;
    public int Subtype;
}
