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
