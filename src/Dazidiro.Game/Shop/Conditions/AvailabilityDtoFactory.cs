using Newtonsoft.Json.Linq;

namespace Dazidiro.Shop;

public interface IAvailabilityDtoFactory
{
    /// <summary>The conditions of an offer, and the one that comes with its price.</summary>
    /// <exception cref="RemoteShopDtoParsingException">Nobody knows one of them.</exception>
    IReadOnlyDictionary<string, JToken?> Create(ShopPackageBackendDto offer);

    /// <exception cref="KeyNotFoundException">Nobody knows this condition.</exception>
    IAvailabilityComponent GetOrCreate(string name, JToken? payload, string packageId, IReadOnlyList<int> gameItemIds);
}

public sealed class AvailabilityDtoFactory(IImplicitAvailabilityConditionsResolver implicitConditions, IAvailabilityComponentCache cache)
    : IAvailabilityDtoFactory
{
    public IReadOnlyDictionary<string, JToken?> Create(ShopPackageBackendDto offer)
    {
        var conditions = offer.Conditions ?? throw new RemoteShopDtoParsingException("Conditions are missing");
        string[] unknown = [.. conditions.Keys.Where(name => !cache.TryGetFactory(name, out _))];
        if (unknown.Length > 0)
            throw new RemoteShopDtoParsingException($"No IAvailabilityComponentFactory defined for conditions: [{string.Join(", ", unknown)}]");
        return conditions.Concat(implicitConditions.GetConditions(offer)).ToDictionary();
    }

    public IAvailabilityComponent GetOrCreate(string name, JToken? payload, string packageId, IReadOnlyList<int> gameItemIds)
    {
        if (cache.TryGetCachedComponent(name, out var shared)) return shared;
        if (!cache.TryGetFactory(name, out var factory)) throw new KeyNotFoundException($"No IAvailabilityComponentFactory defined for: {name}");
        var component = factory.Create(new AvailabilityComponentPayload(packageId, gameItemIds, payload));
        cache.SafeCacheComponent(name, component);
        return component;
    }
}

public interface IImplicitAvailabilityConditionsResolver
{
    /// <summary>What must hold for any offer with this kind of price.</summary>
    IReadOnlyDictionary<string, JToken?> GetConditions(ShopPackageBackendDto offer);
}

public sealed class ImplicitAvailabilityConditionsResolver : IImplicitAvailabilityConditionsResolver
{
    public static string NameFor(ShopPurchaseType purchaseType) => $"Implicit_PurchaseType_{purchaseType}";

    /// <remarks>Nobody knows the condition of a price that means nothing, so such an offer cannot be made.</remarks>
    public IReadOnlyDictionary<string, JToken?> GetConditions(ShopPackageBackendDto offer) =>
        offer.Purchasing?.PurchaseType.TryAsShopPurchaseType(out var type) == true ? new() { [NameFor(type)] = null } : new Dictionary<string, JToken?>();
}
