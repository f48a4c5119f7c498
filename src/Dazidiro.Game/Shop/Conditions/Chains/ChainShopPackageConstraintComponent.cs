/*
 * Offers a package while its chain still has something to buy. The constructor reads the chain
 * from the payload and fetches its saved progress; each update of the offers then renews the
 * subscriptions. A purchase of a chain member raises the tier, and the tier, held against the
 * number of packages, sets the availability. Time limits go to the saved record, which decides
 * whether the chain begins anew.
 */
using System.Reactive.Linq;

namespace Dazidiro.Shop;

public interface IChainShopPackageConstraintComponent
{
    string ChainId { get; }

    /// <summary>The offers, the first one first.</summary>
    IReadOnlyList<string> PackageIds { get; }

    /// <summary>Which of them is next.</summary>
    IReadOnlyReactiveProperty<int> Tier { get; }
}

/// <summary>An offer that stands for several, which are bought one after the other. It is there until the last one is bought.</summary>
public sealed class ChainShopPackageConstraintComponent : AbstractConstraintComponent, IChainShopPackageConstraintComponent
{
    /// <summary>
    /// Larger than any time left, so Min yields it only if no limit is counting.
    /// </summary>
    const double NoEnd = double.PositiveInfinity;

    readonly IAvailabilityComponentPayload payload;
    readonly IShopOfferDataService offerData;
    readonly IRemoteShopEventBus eventBus;
    readonly IServerTimeService time;
    readonly ICustomLifecycle availabilityLifecycle;
    readonly IChainShopPackagePersistence? persistence;

    public ChainShopPackageConstraintComponent(
        IAvailabilityComponentPayload payload, IShopOfferDataService offerData, IShopPayloadParsingService parser, IRemoteShopEventBus eventBus,
        IChainShopPackageCollectionPersistence persistences, IServerTimeService time)
    {
        (this.payload, this.offerData, this.eventBus, this.time) = (payload, offerData, eventBus, time);
        availabilityLifecycle = CustomLifecycle.Create(Disposer);
        // Without a chain id nothing is subscribed and persistence stays null.
        // UpdatePackageAvailability runs only from the subscription below, which is why it may use
        // persistence!.
        if (parser.ParsePayload<Payload>(payload.RemotePayload) is not { ChainId: { } chainId } chain) return;
        (ChainId, PackageIds) = (chainId, chain.PackageIds ?? []);
        persistence = persistences.GetOrCreatePersistence(ChainId, PackageIds);
        Tier = persistence.Tier;
        offerData.OnUpdated.Subscribe(UpdatePackageAvailability).AddTo(Disposer);
    }

    public string ChainId { get; } = "";
    public IReadOnlyList<string> PackageIds { get; } = [];
    public IReadOnlyReactiveProperty<int> Tier { get; } = new ReactiveProperty<int>(0);

    void UpdatePackageAvailability()
    {
        // Ends what the last update subscribed; otherwise one purchase would raise the tier
        // several times.
        availabilityLifecycle.Reset();
        // A single missing package closes the whole chain and discards its progress. An empty list
        // passes here, but tier 0 is not below a count of 0, so it is not offered either.
        if (!PackageIds.All(id => offerData.Packages.Any(package => package.PackageId == id)))
        {
            SetIsAvailable(false);
            persistence!.Tier.Value = 0;
            return;
        }
        FollowTimeLimit();
        eventBus.OnPurchaseSuccess.Where(purchase => PackageIds.Contains(purchase.PackageId))
            .SubscribeBlind(() => { persistence!.Tier.Value++; }).AddTo(availabilityLifecycle);
        // With three packages, tiers 0 to 2 are offered and tier 3 is not.
        Tier.Subscribe(tier => SetIsAvailable(tier < PackageIds.Count)).AddTo(availabilityLifecycle);
    }

    /// <summary>A time that has not begun has no end yet; and the end must be known before the first purchase, which would else be forgotten.</summary>
    void FollowTimeLimit()
    {
        IObservable<double>[] limits =
        [
            .. (offerData.Packages.FirstOrDefault(package => package.PackageId == payload.PackageId)?.Availability.TimeLimits() ?? [])
                .Select(limit => limit.IsAvailable.CombineLatest(limit.SecondsLeft, (hasBegun, left) => hasBegun && left > 0 ? Math.Ceiling(left) : NoEnd)),
        ];
        if (limits.Length == 0) return;
        var isCounting = false;
        limits.CombineLatest(seconds => seconds.Min()).DistinctUntilChanged().Subscribe(seconds =>
        {
            // isCounting still tells of the previous value: from 10 to 9 seconds the chain goes
            // on, but from NoEnd to 10 the saved end decides whether it restarts.
            if (seconds < NoEnd) persistence!.UpdateLifetime(time.UtcNow.AddSeconds(seconds), goesOn: isCounting);
            isCounting = seconds < NoEnd;
        }).AddTo(availabilityLifecycle);
    }

    public readonly record struct Payload(string? ChainId, string[]? PackageIds);
}
