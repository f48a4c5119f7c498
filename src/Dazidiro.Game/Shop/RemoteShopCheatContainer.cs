using System.ComponentModel;

namespace Dazidiro.Shop;

/// <summary>Buys offers without a screen, as the player would: at their price, and only what he can have now.</summary>
[Category("Remote Shop")]
public sealed class RemoteShopCheatContainer(
    IDebugRemoteShop shop, IShopOfferDataService offers, IServerTimedDurationCollectionPersistence times, IShopTimeService time,
    IShopLocalizationProvider texts, ILogger logger) : ICheatContainer
{
    const string Info = "Remote Shop Info";

    [Sort(9), DisplayName("Purchase First Package")] public void PurchaseFirstPackage() => shop.PurchaseFirstPackage();

    [Sort(10)] public string PackageId { get; set; } = "gems-free";
    [Sort(11), DisplayName("Purchase Package Id")] public void PurchasePackageById() => shop.Purchase(PackageId);

    [Sort(12)] public ShopPurchaseType PurchaseType { get; set; } = ShopPurchaseType.InGameCurrency;
    [Sort(13), DisplayName("Purchase First Package Type")] public void PurchaseFirstOfType() => shop.PurchaseFirstOfType(PurchaseType);

    /// <summary>The game's, which the console may have shifted, or the computer's as it is: <see cref="ShopClock"/>.</summary>
    [Category(Info), Sort(99)] public string Clock => $"{time.Now:yyyy-MM-dd HH:mm:ss}";

    /// <summary>How many of the offers' pictures could be shown when the status was last logged.</summary>
    [Category(Info), Sort(99)] public string Pictures { get; private set; } = "";

    /// <summary>The offers, and as soon as all their pictures have been asked for, which of those cannot be had.</summary>
    [Category(Info), Sort(100), DisplayName("Log Full Status")]
    public void LogStatus()
    {
        logger.Log(LogLevel.Information, shop.GetFullStatusLog());
        Pictures = texts.LoadingDots();
        Promise.AllSettled(offers.Packages.SelectMany(LoadPictures)).Then(pictures =>
        {
            var loaded = pictures.Values().ToArray();
            foreach (var picture in loaded) picture.Unload();
            Pictures = $"{loaded.Length} of {pictures.Count}";
            logger.Log(LogLevel.Information, pictures.Reasons().Prepend($"{Pictures} pictures can be shown").ToMultiLineString());
        });
    }

    [Category(Info), Sort(101), DisplayName("Log Shop Inventory")]
    public void LogShopInventory() => logger.Log(LogLevel.Information, shop.GetPackageInventoryLog());

    /// <summary>Why the one whose id stands above is for sale or not.</summary>
    [Category(Info), Sort(101), DisplayName("Log Package Id")]
    public void LogPackage() => logger.Log(LogLevel.Information, shop.GetPackageLog(PackageId));

    /// <summary>Of offers that each player has for a time of his own.</summary>
    [Category(Info), Sort(102), DisplayName("Log Times Of Offers")]
    public void LogTimes() => logger.Log(LogLevel.Information, times.All.Select(time =>
        $"{time.PackageId} since {time.StartTimeUtc:u}, until {(time.Countdown.EndTimeIsValid ? $"{time.Countdown.EndTime:u}" : "nobody knows when")}")
        .DefaultIfEmpty("No such time has begun").ToMultiLineString());

    /// <summary>Of one offer. What fails says whose it is.</summary>
    IEnumerable<IPromise<ILoadedResource, string>> LoadPictures(IShopPackageModel package)
    {
        offers.TryGetDto(package.PackageId, out var appearance);
        return new[] { appearance.OfferImage, appearance.BubbleDto.Image }.OfType<IRemoteAsset>()
            .Select(picture => picture.Get().ThenSelectError(e => $"{package.PackageId}: {e.Message}"));
    }
}
