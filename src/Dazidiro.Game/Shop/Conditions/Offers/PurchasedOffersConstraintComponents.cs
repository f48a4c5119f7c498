/*
 * Shows or hides a package by the total number of purchases in a group of packages. Each derived
 * class reads its payload through Read, stores the group and the threshold, and passes Follow a
 * test on the total. Follow applies that test at once and again after each purchase of a package
 * in the group, taking the total afresh from the purchase history.
 */
using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>Depends on how often a group of packages has been bought in all.</summary>
public abstract class AbstractPurchasedOffersConstraintComponent<TPayload>(IShopPayloadParsingService parser, ILogger logger) : AbstractConstraintComponent
    where TPayload : struct
{
    /// <summary>
    /// Null means the payload could not be parsed. It is logged here, so callers just return.
    /// </summary>
    protected TPayload? Read(IAvailabilityComponentPayload payload)
    {
        var read = parser.ParsePayload<TPayload>(payload.RemotePayload);
        if (read is null)
            logger.Critical("Could not parse {0}. Data has no value! PackageId: {1}. Payload:{2}",
                typeof(TPayload).FullName, payload.PackageId, payload.RemotePayload?.ToString());
        return read;
    }

    /// <summary>
    /// Call it only after the properties that isAvailable reads have been set, since the test runs
    /// before this method returns.
    /// </summary>
    protected void Follow(IReadOnlyList<string> packageIds, Func<int, bool> isAvailable, IRemoteShopPurchaseHistoryModel history, IRemoteShopEventBus eventBus)
    {
        Count();
        eventBus.OnPurchaseSuccess.Where(purchase => packageIds.Contains(purchase.PackageId)).SubscribeBlind(Count).AddTo(Disposer);

        // Purchases are added over the whole group: 2 of one package and 1 of another make 3. An
        // id listed twice is counted twice, and an empty group gives 0.
        void Count() => SetIsAvailable(isAvailable(packageIds.Sum(id => history.GetAllByPackageId(id).Count)));
    }
}

/// <summary>Shown until the group has been bought so many times.</summary>
public sealed class MaxAmountOfLinkedOffersConstraintComponent : AbstractPurchasedOffersConstraintComponent<MaxAmountOfLinkedOffersConstraintComponent.Payload>
{
    public MaxAmountOfLinkedOffersConstraintComponent(
        IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, IRemoteShopPurchaseHistoryModel history, IRemoteShopEventBus eventBus,
        ILogger logger) : base(parser, logger)
    {
        if (Read(payload) is not { } wanted) return;
        (LinkedOffers, MaxAmount) = (wanted.LinkedOffers ?? [], wanted.MaxAmount);
        // With MaxAmount 3 the package is available at totals 0 to 2 and gone from 3 on. A missing
        // list counts as an empty group, so only a MaxAmount above 0 shows it then.
        Follow(LinkedOffers, amount => amount < MaxAmount, history, eventBus);
    }

    public IReadOnlyList<string> LinkedOffers { get; } = [];
    public int MaxAmount { get; }

    public readonly record struct Payload([property: PombrookEntities(PombrookEntity.offer)] string[]? LinkedOffers, int MaxAmount);
}

/// <summary>Shown once the group has been bought so many times.</summary>
public sealed class HasPurchasedOfferConstraintComponent : AbstractPurchasedOffersConstraintComponent<HasPurchasedOfferConstraintComponent.Payload>
{
    public HasPurchasedOfferConstraintComponent(
        IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, IRemoteShopPurchaseHistoryModel history, IRemoteShopEventBus eventBus,
        ILogger logger) : base(parser, logger)
    {
        if (Read(payload) is not { } wanted) return;
        (TargetOffers, AtLeastTimes) = (wanted.TargetOffers ?? [], wanted.AtLeastTimes);
        // The opposite test: with AtLeastTimes 3 it appears at a total of 3 and stays for higher
        // ones. An empty group passes only if AtLeastTimes is 0 or less.
        Follow(TargetOffers, amount => amount >= AtLeastTimes, history, eventBus);
    }

    public IReadOnlyList<string> TargetOffers { get; } = [];
    public int AtLeastTimes { get; }

    public readonly record struct Payload([property: PombrookEntities(PombrookEntity.offer)] string[]? TargetOffers, int AtLeastTimes);
}
