using System.ComponentModel;
using System.Reactive;

namespace Dazidiro.Shop;

/// <summary>Buys offers without a screen, as the player would: at their price, and only what he can have now.</summary>
[Category("Remote Shop")]
public sealed class RemoteShopCheatContainer(
    IDebugRemoteShop shop, IShopOfferDataService offers, IServerTimedDurationCollectionPersistence times, IShopTimeService time,
    IShopLocalizationProvider texts, ILogger logger) : ICheatContainer
{
    const string Info = "Remote Shop Info";

    static readonly TimeSpan Patience = TimeSpan.FromSeconds(10); // with pictures that are on their way

    [Sort(9), DisplayName("Purchase First Package")] public void PurchaseFirstPackage() => shop.PurchaseFirstPackage();

    [Sort(10)] public string PackageId { get; set; } = "gems-free";
    [Sort(11), DisplayName("Purchase Package Id")] public void PurchasePackageById() => shop.Purchase(PackageId);

    [Sort(12)] public ShopPurchaseType PurchaseType { get; set; } = ShopPurchaseType.InGameCurrency;
    [Sort(13), DisplayName("Purchase First Package Type")] public void PurchaseFirstOfType() => shop.PurchaseFirstOfType(PurchaseType);

    /// <summary>The game's, which the console may have shifted, or the computer's as it is: <see cref="ShopClock"/>.</summary>
    [Category(Info), Sort(99)] public string Clock => $"{time.Now:yyyy-MM-dd HH:mm:ss}";

    /// <summary>How many offers had all their pictures when the status was last logged.</summary>
    [Category(Info), Sort(99)] public string Pictures { get; private set; } = "not counted yet";

    /// <summary>The offers, and soon after which of them lack a picture.</summary>
    [Category(Info), Sort(100), DisplayName("Log Full Status")]
    public void LogStatus()
    {
        logger.Log(LogLevel.Information, shop.GetFullStatusLog());
        Pictures = texts.LoadingDots();
        Promise.AllSettled(offers.Packages.Select(LoadPictures)).Then(answers =>
        {
            Pictures = $"{answers.Values().Count()} of {answers.Count}";
            logger.Log(LogLevel.Information, answers.Reasons().Prepend($"{Pictures} offers have all their pictures").ToMultiLineString());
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

    /// <summary>Whatever fails says whose it is.</summary>
    IPromise<Unit, string> LoadPictures(IShopPackageModel package)
    {
        offers.TryGetDto(package.PackageId, out var appearance);
        var both = Promise.WaitAll(Load(appearance.OfferImage), Load(appearance.BubbleDto.Image)).ThenSelectError(e => $"{package.PackageId}: {e.Message}");
        return Promise.Timeout(both, () => $"{package.PackageId}: nobody answers", Patience, MainThread.UnscaledScheduler);
    }

    static IPromise Load(IRemoteAsset? picture) => picture?.Get().Then(loaded => loaded.Unload()) ?? Promise.Resolve();
}
