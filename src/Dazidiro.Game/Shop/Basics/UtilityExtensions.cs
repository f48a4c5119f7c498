namespace Dazidiro.Shop;

public static class UtilityExtensions
{
    /// <summary>By name, whatever its letter case, or by number.</summary>
    public static bool TryAsShopPurchaseType(this string? value, out ShopPurchaseType purchaseType) =>
        Enum.TryParse(value, ignoreCase: true, out purchaseType);

    public static bool IsShopPurchaseType(this string? value, ShopPurchaseType expected) =>
        value.TryAsShopPurchaseType(out var purchaseType) && purchaseType == expected;
}
