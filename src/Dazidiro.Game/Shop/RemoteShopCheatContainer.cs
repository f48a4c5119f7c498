using System.ComponentModel;

namespace Dazidiro.Shop;

/// <summary>Buys offers without a screen, as the player would: at their price, and only what he can have now.</summary>
[Category("Remote Shop")]
public sealed class RemoteShopCheatContainer(IDebugRemoteShop shop, ILogger logger) : ICheatContainer
{
    const string Info = "Remote Shop Info";

    [Sort(9), DisplayName("Purchase First Package")] public void PurchaseFirstPackage() => shop.PurchaseFirstPackage();

    [Sort(10)] public string PackageId { get; set; } = "gems-free";
    [Sort(11), DisplayName("Purchase Package Id")] public void PurchasePackageById() => shop.Purchase(PackageId);

    [Sort(12)] public ShopPurchaseType PurchaseType { get; set; } = ShopPurchaseType.InGameCurrency;
    [Sort(13), DisplayName("Purchase First Package Type")] public void PurchaseFirstOfType() => shop.PurchaseFirstOfType(PurchaseType);

    [Category(Info), Sort(100), DisplayName("Log Full Status")]
    public void LogStatus() => logger.Log(LogLevel.Information, shop.GetFullStatusLog());

    [Category(Info), Sort(101), DisplayName("Log Shop Inventory")]
    public void LogShopInventory() => logger.Log(LogLevel.Information, shop.GetPackageInventoryLog());
}
