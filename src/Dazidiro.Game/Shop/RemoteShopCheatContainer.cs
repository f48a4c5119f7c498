using System.ComponentModel;

namespace Dazidiro.Shop;

/// <summary>Buys offers without a screen, as the player would: at their price, and only what he can have now.</summary>
[Category("Remote Shop")]
public sealed class RemoteShopCheatContainer(IDebugRemoteShop shop, IServerTimedDurationCollectionPersistence times, ILogger logger) : ICheatContainer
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

    /// <summary>Why the one whose id stands above is for sale or not.</summary>
    [Category(Info), Sort(101), DisplayName("Log Package Id")]
    public void LogPackage() => logger.Log(LogLevel.Information, shop.GetPackageLog(PackageId));

    /// <summary>Of offers that each player has for a time of his own.</summary>
    [Category(Info), Sort(102), DisplayName("Log Times Of Offers")]
    public void LogTimes() => logger.Log(LogLevel.Information, string.Join('\n', times.All.Select(time =>
        $"{time.PackageId} since {time.StartTimeUtc:u}, until {(time.Countdown.EndTimeIsValid ? $"{time.Countdown.EndTime:u}" : "nobody knows when")}")
        .DefaultIfEmpty("No such time has begun")));
}
