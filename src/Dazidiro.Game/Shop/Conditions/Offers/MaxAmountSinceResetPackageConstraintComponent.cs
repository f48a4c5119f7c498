/*
 * Counts a package's purchases since its last reset and reports the package as owned once they
 * reach the payload's limit. The constructor wires everything: the reset id picks a reset time and
 * a matching history, a purchase or a new reset time triggers a recount, and the count then sets
 * ownership.
 */
using System.Reactive.Linq;

namespace Dazidiro.Shop;

public interface IMaxAmountSinceResetConstraint : IPackageOwnershipComponent
{
    IReadOnlyReactiveProperty<int> AmountOwned { get; }
    int MaxAmount { get; }
    string ResetId { get; }
}

/// <summary>A package can be bought so many times between two resets.</summary>
public sealed class MaxAmountSinceResetPackageConstraintComponent : AbstractPackageOwnershipComponent, IMaxAmountSinceResetConstraint
{
    readonly ReactiveProperty<int> amountOwned = new(0);

    public MaxAmountSinceResetPackageConstraintComponent(
        IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, IResetTimeProviderCollection resetTimes,
        ISinceResetPurchaseHistoryProviderCollection histories, IRemoteShopEventBus eventBus, ILogger logger)
    {
        // Without a readable payload nothing is subscribed: the limit and the count stay 0, the
        // reset id stays empty, and this constructor never calls SetIsOwned.
        if (parser.ParsePayload<MaxAmountSinceResetPayload>(payload.RemotePayload) is not { } limit)
        {
            logger.Critical("Could not parse {0}. Data has no value! PackageId: {1}. Payload:{2}",
                typeof(MaxAmountSinceResetPayload).FullName, payload.PackageId, payload.RemotePayload?.ToString());
            return;
        }
        (MaxAmount, ResetId) = (limit.MaxAmount, limit.ResetId ?? "");
        var lastReset = resetTimes.GetByResetId(ResetId).LastResetTimeUtc;
        var history = histories.GetByResetId(ResetId);
        eventBus.OnPurchaseSuccess.Where(purchase => purchase.PackageId == payload.PackageId).Subscribe(purchase =>
        {
            // Must come before the recount, because the daily deals history stamps the purchase
            // with the service's time here and the count reads that stamp.
            history.TrackTransaction(purchase);
            UpdateAmountOwned();
        }).AddTo(Disposer);
        lastReset.SubscribeBlind(UpdateAmountOwned).AddTo(Disposer);
        // With a limit of 2, counts of 0 and 1 leave it buyable and 2 makes it owned; a reset that
        // brings the count back to 0 frees it again.
        amountOwned.Subscribe(amount => SetIsOwned(amount >= MaxAmount)).AddTo(Disposer);

        // The comparison is strict, so a purchase stamped exactly at the reset, or with the
        // default date, is left out.
        void UpdateAmountOwned() =>
            amountOwned.Value = history.GetAllPurchasesById(payload.PackageId).Count(purchase => purchase.PurchasedAtUtc > lastReset.Value);
    }

    public IReadOnlyReactiveProperty<int> AmountOwned => amountOwned;
    public int MaxAmount { get; }
    public string ResetId { get; } = "";
}

public readonly record struct MaxAmountSinceResetPayload(int MaxAmount, string? ResetId);
