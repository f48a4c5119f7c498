using System.Reactive;
using System.Reactive.Linq;
using System.Security.Cryptography;
using System.Text;
using Dazidiro.Backend;

namespace Dazidiro.Shop;

/// <summary>An offer in a pool.</summary>
/// <param name="Weight">Twice as much is drawn twice as often.</param>
public sealed record WeightedOfferDto(string PackageId, int Weight);

/// <summary>Offers of which one is for sale each day, the same one for everybody.</summary>
public sealed class DailyDealsOfferPool(IServerTimeBroadcastService time, IRemoteShopPackageCollectionModel packages) : IShopOfferPool
{
    readonly ReactiveProperty<IReadOnlyList<WeightedOfferDto>> offers = new([]);

    public string PoolId => MaxAmountSinceResetConstraintResetId.DailyDeals;

    public IObservable<IReadOnlyList<string>> ActiveOffers => time.SecondPrecisionUtcNow.Select(now => now.Date).DistinctUntilChanged()
        .CombineLatest(offers, packages.OnUpdated.StartWith(Unit.Default), (day, all, _) => all
            .Where(offer => offer.Weight > 0 && packages.TryGet(offer.PackageId, out var _))
            .OrderByDescending(offer => Draw(offer, day)).Take(1).Select(offer => offer.PackageId).ToArray());

    public void RegisterOffer(string packageId, int offerWeight) =>
        offers.Value = [.. offers.Value.Where(offer => offer.PackageId != packageId), new(packageId, offerWeight)];

    /// <summary>Each draws for itself, so whoever comes or goes changes the deal of a running day only if it is the deal.</summary>
    static double Draw(WeightedOfferDto offer, DateTime day)
    {
        var hash = SHA256.HashData(Encoding.UTF8.GetBytes($"{day:O} {offer.PackageId}"));
        return Math.Pow((double)BitConverter.ToUInt32(hash) / uint.MaxValue, 1.0 / offer.Weight);
    }
}
