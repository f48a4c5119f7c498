/*
 * Lets the player pay for a package by watching a rewarded video. TryPurchase describes the
 * package for analytics, shows the video and turns its result into a promise that resolves only
 * for Finished.
 */
using Dazidiro.Analytics;
using Newtonsoft.Json;

namespace Dazidiro.Shop;

/// <summary>Where one pays with a commercial.</summary>
public interface IAdWatchStore
{
    /// <returns>Resolved when it was watched to its end; players without commercials have it behind them at once.</returns>
    IPromise TryPurchase(IShopPackageModel package);
}

public sealed class AdWatchStore(IRewardedVideoCollectionModel<AdLocation> rewardedVideos) : IAdWatchStore
{
    public IPromise TryPurchase(IShopPackageModel package)
    {
        var context = new Dictionary<string, object>
        {
            [ShopAnalyticsConstants.ShopPackageId] = package.PackageId,
            [ShopAnalyticsConstants.ShopPackageName] = package.PackageName,
            [ShopAnalyticsConstants.Content] = JsonConvert.SerializeObject(package.Content.PackageItems
                .Select(item => new SerializableShopItem(item.Id, item.Amount, EconomyTransactionPayloadFactory.TextOf(item.GameItemType), item.Subtype))),
        };
        // Other results reject with OperationCanceledException, so a caller must handle the
        // rejection and hand out goods only on success.
        return rewardedVideos[AdLocation.RemoteShopPurchase].Show(context)
            .ThenSelect(answer => answer.Result == RewardedVideoResult.Finished)
            .ThenRejectIfFalse(new OperationCanceledException("AdWatch Failed!"));
    }

    /// <summary>
    /// Its property names become the keys in the JSON above, so renaming one changes what analytics
    /// receives.
    /// </summary>
    public sealed record SerializableShopItem(int Id, double Amount, string GameItemType, int Subtype);
}
