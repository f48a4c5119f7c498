/*
 * Builds the report of a shop purchase: what was received, what was spent, the name of its source
 * and a dictionary with more about the package. CreateShopPurchasePayload reads the package as it
 * is at that moment, so it has to be called while the time left is the one to be reported. The
 * basic context is made first; then the providers registered through Ask extend it one after the
 * other, in the order in which they were added, each seeing what the one before returned.
 */
using System.Globalization;
using Dazidiro.Analytics;
using Dazidiro.Balance;
using Dazidiro.Economy;

namespace Dazidiro.Shop;

/// <summary>Names in reports.</summary>
public static class ShopAnalyticsConstants
{
    public const string
        ShopPackageId = "ShopPackageId", ShopPackageName = "ShopPackageName", ShopSection = "ShopSection", ShopDiscountPercentage = "ShopDiscountPercentage",
        RemainingTime = "RemainingTime", InitialDuration = "InitialDuration", Type = "Type", AdPlacement = "AdPlacement", HasNoAds = "HasNoAds",
        Content = "Content";
}

/// <summary>Knows more about some purchases.</summary>
public interface IShopPurchaseSourceContextProvider
{
    /// <returns>The same context, or a new one with everything in it.</returns>
    IReadOnlyDictionary<string, string> EnrichSourceContext(IReadOnlyDictionary<string, string> sourceContext, IShopPackageModel packageModel);
}

public interface IShopEconomyTransactionPayloadFactory
{
    /// <summary>The report about a purchase.</summary>
    EconomyTransactionPayload CreateShopPurchasePayload(IShopPackageModel packageModel, int times, int rewardMultiplier);

    EconomyTransactionSource GetEconomyTransactionSource(IShopPackageModel packageModel);

    /// <summary>Asks it about each purchase until the scope ends.</summary>
    void Ask(IShopPurchaseSourceContextProvider provider, IDisposer disposer);
}

public sealed class ShopEconomyTransactionPayloadFactory(INoAdsModel noAds, IGameItemData gameItemData, IShopOfferDataService offerData)
    : IShopEconomyTransactionPayloadFactory
{
    readonly List<IShopPurchaseSourceContextProvider> providers = [];

    /// <summary>
    /// A provider that is added twice is also asked twice, and the end of each scope takes out one
    /// entry.
    /// </summary>
    public void Ask(IShopPurchaseSourceContextProvider provider, IDisposer disposer)
    {
        providers.Add(provider);
        disposer.OnDisposal(() => providers.Remove(provider));
    }

    /// <summary>
    /// Free, ad and invalid purchases get Untracked instead of an exception, so a payload can still
    /// be built for them. Another type throws, and as CreateShopPurchasePayload calls this first,
    /// it gets no payload at all.
    /// </summary>
    public EconomyTransactionSource GetEconomyTransactionSource(IShopPackageModel packageModel) => packageModel.Purchasing.PurchaseType switch
    {
        ShopPurchaseType.InGameCurrency => EconomyTransactionSource.BuyIgpBase,
        ShopPurchaseType.AdWatch or ShopPurchaseType.Free or ShopPurchaseType.Invalid => EconomyTransactionSource.Untracked,
        var type => throw new ArgumentException($"Cannot track PurchaseType: {type}", nameof(packageModel)),
    };

    public EconomyTransactionPayload CreateShopPurchasePayload(IShopPackageModel packageModel, int times, int rewardMultiplier)
    {
        // Only currency purchases carry the package name in their source, joined with an
        // underscore; the others share the plain one.
        var source = GetEconomyTransactionSource(packageModel).GetStringRepresentation();
        // Rewards are multiplied by both numbers, the price only by times. With times 3,
        // rewardMultiplier 2, an item of 50 and a cost of 80, the report says 300 received and 240
        // spent.
        return new(
            [.. packageModel.Content.PackageItems.Select(item => Received(item, times * rewardMultiplier))], Spent(packageModel.Purchasing, times),
            packageModel.Purchasing.PurchaseType == ShopPurchaseType.InGameCurrency ? $"{source}_{packageModel.PackageName}" : source,
            providers.Aggregate<IShopPurchaseSourceContextProvider, IReadOnlyDictionary<string, string>>(
                SourceContext(packageModel), (context, provider) => provider.EnrichSourceContext(context, packageModel)));
    }

    TransactionData Received(IShopPackageItem packageItem, int times)
    {
        // The type and subtype come from the game data under the item's id, not from the package
        // item, which only gives the amount.
        var item = gameItemData.Get(packageItem.Id);
        var line = new TransactionData(packageItem.Amount * times, EconomyTransactionPayloadFactory.TextOf(item.GameItemType));
        return gameItemData.HasSubType(item.GameItemType)
            ? line.ReplaceContext(new Dictionary<string, string> { [ShopAnalyticsConstants.Type] = item.GameItemType.SubTypeToString(item.SubType) }) : line;
    }

    /// <summary>
    /// An ad has no currency, so the number of views stands as the amount under AdPlacement. Free
    /// purchases fall to the last case and report nothing spent.
    /// </summary>
    TransactionData[] Spent(IPackagePurchaseModel purchasing, int times) => purchasing.PurchaseType switch
    {
        ShopPurchaseType.AdWatch =>
            [new(times, ShopAnalyticsConstants.AdPlacement, new Dictionary<string, string> { [ShopAnalyticsConstants.HasNoAds] = $"{noAds.IsActive.Value}" })],
        ShopPurchaseType.InGameCurrency =>
            [new(purchasing.CurrencyCost * times, EconomyTransactionPayloadFactory.TextOf(purchasing.CurrencyType.ToCurrencyType()))],
        _ => [],
    };

    Dictionary<string, string> SourceContext(IShopPackageModel package)
    {
        var context = new Dictionary<string, string>
        {
            [ShopAnalyticsConstants.ShopPackageId] = package.PackageId,
            [ShopAnalyticsConstants.ShopPackageName] = package.PackageName,
        };
        // Only the first section counts, even if the package stands in several. Without one the
        // key is left out rather than written empty.
        if (package.Placement.SectionItems.Count > 0) context[ShopAnalyticsConstants.ShopSection] = package.Placement.SectionItems[0].SectionId;
        if (offerData.TryGetDto(package.PackageId, out var appearance))
            context[ShopAnalyticsConstants.ShopDiscountPercentage] = appearance.DiscountPercentage.ToString(CultureInfo.InvariantCulture);
        ITimeLimitedAvailability[] limits = [.. package.Availability.TimeLimits()];
        if (limits.Length == 0) return context;
        // The limit that ends first decides: with 3600 and 600 seconds left, 600 is written. Min
        // would throw on an empty array, which the return above prevents.
        context[ShopAnalyticsConstants.RemainingTime] = limits.Min(limit => limit.SecondsLeft.Value).ToString(CultureInfo.InvariantCulture);
        // The shortest of the durations, chosen apart from the seconds left. The key is missing if
        // no limit has a duration.
        limits.OfType<IDurationAvailability>().Select(limit => limit.DurationInSeconds).Order().FirstOrEmpty()
            .IfPresent(duration => context[ShopAnalyticsConstants.InitialDuration] = duration.ToString(CultureInfo.InvariantCulture));
        return context;
    }
}
