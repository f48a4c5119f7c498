namespace Dazidiro.Shop;

public static class ShopPackageModelExtension
{
    /// <summary>It can be had now for nothing but a little time.</summary>
    public static bool IsFree(this IShopPackageModel package) =>
        package.Purchasing.PurchaseType is ShopPurchaseType.Free or ShopPurchaseType.AdWatch
            && package.Availability is { IsAvailable.Value: true, IsPurchasable.Value: true };

    /// <summary>What will end the offer by itself.</summary>
    public static IEnumerable<ITimeLimitedAvailability> TimeLimits(this IPackageAvailabilityModel availability) =>
        availability.Components.OfType<ITimeLimitedAvailability>().Where(limit => limit.IsTimeLimited);
}
