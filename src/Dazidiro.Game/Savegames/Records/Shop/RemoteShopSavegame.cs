using Newtonsoft.Json;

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

    public List<ShopTransactionItemSavegame> Items = [];
    public ShopPurchaseType PurchaseType;
    public int CurrencyType;
    public double CurrencyCost;

    /// <summary>It is paid, but the player does not have it yet.</summary>
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public bool IsPayoutPending;

    /// <summary>When it was bought by the service's clock, for the deal of a day that may not be over; the smallest time for all else.</summary>
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public DateTime PurchasedAtServerUtc;
}

public sealed class ShopTransactionItemSavegame
{
    public int Id;
    public double Amount;
    public int GameItemType;
    public int Subtype;
}
