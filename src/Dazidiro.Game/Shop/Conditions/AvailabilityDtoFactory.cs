/*
 * Turns the conditions of a backend offer into a checked set, and later each name in such a set
 * into a live component. Create rejects names without a factory and adds the implicit conditions
 * that the resolver derives from the price and the items. GetOrCreate asks the cache for a shared
 * component first and calls the factory only when there is none.
 */
using Dazidiro.Balance;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Shop;

public interface IAvailabilityDtoFactory
{
    /// <summary>The conditions of an offer, and the one that comes with its price.</summary>
    /// <exception cref="RemoteShopDtoParsingException">Nobody knows one of them.</exception>
    PackageAvailabilityDto Create(ShopPackageBackendDto offer);

    /// <exception cref="KeyNotFoundException">Nobody knows this condition.</exception>
    IAvailabilityComponent GetOrCreate(string name, JToken? payload, string packageId, IReadOnlyList<int> gameItemIds);
}

public sealed class AvailabilityDtoFactory(IImplicitAvailabilityConditionsResolver implicitConditions, IAvailabilityComponentCache cache)
    : IAvailabilityDtoFactory
{
    public PackageAvailabilityDto Create(ShopPackageBackendDto offer)
    {
        var conditions = offer.Conditions ?? throw new RemoteShopDtoParsingException("Conditions are missing");
        // Collects all unknown names before throwing, so one exception reports them together. Only
        // the offer's own names are checked here; an implicit name without a factory fails later,
        // in GetOrCreate.
        string[] unknown = [.. conditions.Keys.Where(name => !cache.TryGetFactory(name, out _))];
        if (unknown.Length > 0)
            throw new RemoteShopDtoParsingException($"No IAvailabilityComponentFactory defined for conditions: {unknown.ToPrettyString()}");
        // ToDictionary throws on equal keys, so an offer must not list a condition that the
        // resolver adds as well.
        return new(conditions.Concat(implicitConditions.GetConditions(offer)).ToDictionary());
    }

    public IAvailabilityComponent GetOrCreate(string name, JToken? payload, string packageId, IReadOnlyList<int> gameItemIds)
    {
        // A shared component is returned without a look at the payload or the ids, so a Global
        // condition must not depend on the package that asks.
        if (cache.TryGetCachedComponent(name, out var shared)) return shared;
        if (!cache.TryGetFactory(name, out var factory)) throw new KeyNotFoundException($"No IAvailabilityComponentFactory defined for: {name}");
        var component = factory.Create(new AvailabilityComponentPayload(packageId, gameItemIds, payload));
        cache.SafeCacheComponent(name, component);
        return component;
    }
}

public interface IImplicitAvailabilityConditionsResolver
{
    /// <summary>What must hold for any offer with this kind of price and content.</summary>
    IReadOnlyDictionary<string, JToken?> GetConditions(ShopPackageBackendDto offer);
}

public sealed class ImplicitAvailabilityConditionsResolver(IGameItemData gameItemData) : IImplicitAvailabilityConditionsResolver
{
    /// <summary>For offers that give cash and nothing else.</summary>
    public const string OnlyCash = "Implicit_Content_Cash";

    /// <summary>
    /// Free gives Implicit_PurchaseType_Free, while a number outside the enum gives
    /// Implicit_PurchaseType_Invalid.
    /// </summary>
    public static string GetShopPurchaseTypeConstraintsName(ShopPurchaseType purchaseType) =>
        $"Implicit_PurchaseType_{(IsKnown(purchaseType) ? purchaseType : ShopPurchaseType.Invalid)}";

    public IReadOnlyDictionary<string, JToken?> GetConditions(ShopPackageBackendDto offer)
    {
        var conditions = new Dictionary<string, JToken?>();
        if (offer.Purchasing?.PurchaseType.TryAsShopPurchaseType(out var type) == true)
            conditions[GetShopPurchaseTypeConstraintsName(type)] = GetShopPurchaseTypeConstraintsPayload(type);
        // All is true for an empty array, so the length check keeps an offer without items from
        // counting as cash only.
        if (offer.Items is { Length: > 0 } items && items.All(IsCash)) conditions[OnlyCash] = null;
        return conditions;
    }

    /// <summary>Newer versions may know more kinds of prices. Here an offer with one of those is never for sale.</summary>
    static JToken? GetShopPurchaseTypeConstraintsPayload(ShopPurchaseType purchaseType) =>
        IsKnown(purchaseType) ? null : JToken.FromObject(new DefaultConstraintComponent.DefaultAvailabilityPayload(IsAvailable: false));

    /// <summary>
    /// IsDefined alone would let Invalid through if the enum declares it, hence the separate test.
    /// </summary>
    static bool IsKnown(ShopPurchaseType purchaseType) => purchaseType != ShopPurchaseType.Invalid && Enum.IsDefined(purchaseType);

    /// <summary>
    /// The type pattern binds tighter than &amp;&amp;, so both cash types need a known id. An id
    /// without data counts as not cash, and Get is not called for it.
    /// </summary>
    bool IsCash(PackageItemBackendDto item) =>
        gameItemData.Has(item.Id) && gameItemData.Get(item.Id).GameItemType is GameItemType.InstantCash or GameItemType.Cash;
}
