namespace Dazidiro.Shop;

public interface IPurchaseTypeConfig
{
    /// <summary>Whether a screen may tell first what is bought for such a price.</summary>
    bool ShouldShowConfirmationPanel(ShopPurchaseType purchaseType);
}

public sealed record PurchaseTypeConfig(IReadOnlyList<PurchaseConfirmationMapping> PurchaseConfirmationMapping) : IPurchaseTypeConfig
{
    public bool ShouldShowConfirmationPanel(ShopPurchaseType purchaseType) =>
        PurchaseConfirmationMapping.Any(mapping => mapping.Type == purchaseType && mapping.ShowPurchaseConfirmation);
}

public sealed record PurchaseConfirmationMapping(ShopPurchaseType Type, bool ShowPurchaseConfirmation);
