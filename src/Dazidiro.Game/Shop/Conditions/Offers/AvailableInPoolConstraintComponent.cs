/*
 * Lets a pool decide whether a package is shown. The component finds the pool by the id in its
 * payload, follows the list of active offers and registers the package with its weight, so that
 * the pool can choose it.
 */
using System.Reactive.Linq;
using Newtonsoft.Json;

namespace Dazidiro.Shop;

/// <summary>A set of offers of which some are active at a time.</summary>
public interface IShopOfferPool
{
    string PoolId { get; }

    /// <summary>Ids of packages.</summary>
    IObservable<IReadOnlyList<string>> ActiveOffers { get; }

    /// <summary>
    /// Called from the constructor of each component that finds its pool, so the same package can
    /// come again, even with another weight.
    /// </summary>
    void RegisterOffer(string packageId, int offerWeight);
}

public interface IShopOffersPoolCollection
{
    IShopOfferPool? TryGetPool(string? poolId);
}

public sealed class ShopOffersPoolCollection(IReadOnlyList<IShopOfferPool> pools) : IShopOffersPoolCollection
{
    public IShopOfferPool? TryGetPool(string? poolId) => pools.FirstOrDefault(pool => pool.PoolId == poolId);
}

/// <summary>Shown while its pool has chosen it.</summary>
public sealed class AvailableInPoolConstraintComponent : AbstractConstraintComponent
{
    public AvailableInPoolConstraintComponent(
        IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, IShopOffersPoolCollection pools, ILogger logger)
    {
        if (parser.ParsePayload<AvailableInPoolAvailabilityPayload>(payload.RemotePayload) is not { } wanted) return;
        // With an unknown pool the package is neither followed nor registered, only logged.
        if (pools.TryGetPool(wanted.PoolId) is not { } pool)
        {
            logger.Error("Failed to create offer because IShopOfferPool with id:{0} was not found!", wanted.PoolId);
            return;
        }
        // Followed first, so a choice that changes through the registration below arrives here.
        Follow(pool.ActiveOffers.Select(offers => offers.Contains(payload.PackageId)));
        pool.RegisterOffer(payload.PackageId, wanted.Weight);
    }

    public readonly record struct AvailableInPoolAvailabilityPayload(
        [property: JsonProperty("poolId")] string? PoolId, [property: JsonProperty("weight")] int Weight);
}
