using System.Reactive;
using System.Reactive.Linq;

namespace Dazidiro.Shop;

public static class ShopPackageModelExtension
{
    /// <summary>What costs nothing but a little time.</summary>
    public static readonly IReadOnlySet<ShopPurchaseType> WatchedShopPurchaseTypes =
        new HashSet<ShopPurchaseType> { ShopPurchaseType.Free, ShopPurchaseType.AdWatch };

    /// <summary>It can be had now for nothing but a little time.</summary>
    public static bool IsFree(this IShopPackageModel package) => WatchedShopPurchaseTypes.Contains(package.Purchasing.PurchaseType)
        && package.Availability is { IsAvailable.Value: true, IsPurchasable.Value: true };

    /// <summary>What will end the offer by itself.</summary>
    public static IEnumerable<ITimeLimitedAvailability> TimeLimits(this IPackageAvailabilityModel availability) =>
        availability.Components.OfType<ITimeLimitedAvailability>().Where(limit => limit.IsTimeLimited);

    /// <summary>The picture of such an offer tells all that is in it, if anything is.</summary>
    public static bool IsOneThing(this IShopPackageModel package) => package.Content.PackageItems is [] or [{ Amount: 1 }];

    /// <summary>It can no longer be had, or could not from the start. A new version is away for a moment, which does not count.</summary>
    public static IObservable<Unit> OnGone(this IShopPackageModel package) =>
        package.Availability.IsAvailable.ThrottleFrame(1).IfFalse().Select(_ => Unit.Default);

    /// <summary>After each new version of a package, as soon as its looks are the new ones, too.</summary>
    public static IObservable<Unit> ObserveVersions(this IShopOfferDataService offerData, IShopPackageModel package) =>
        package.OnUpdated.SelectMany(_ => offerData.OnUpdated.Take(1));

    /// <summary>What is in it, in its order.</summary>
    public static IEnumerable<IRewardItem> ToRewards(this IShopPackageModel package) =>
        package.Content.PackageItems.Select(item => new RewardItem(item.GameItemType, item.Subtype, item.Amount));

    /// <summary>The offers that one stands for, those that nobody knows left out.</summary>
    public static IReadOnlyList<IShopPackageModel> LinkedTo(this IRemoteShopPackageCollectionModel packages, ParsedShopAppearanceDto appearance) =>
        [.. (appearance.LinkedRemoteOffers?.LinkedOffers ?? []).Select(id => packages.TryGet(id, out var linked) ? linked : null).OfType<IShopPackageModel>()];

    /// <summary>What its card sells: itself, or in its place the offers for which it stands.</summary>
    public static IReadOnlyList<IShopPackageModel> SoldBy(this IRemoteShopPackageCollectionModel packages, IShopPackageModel package,
        IShopOfferDataService offerData) =>
        offerData.TryGetDto(package.PackageId, out var appearance) && appearance.OfferDisplayType == OfferDisplayType.BigNoAdsSubscriptionOffer
            && packages.LinkedTo(appearance) is { Count: > 0 } linked ? linked : [package];
}
