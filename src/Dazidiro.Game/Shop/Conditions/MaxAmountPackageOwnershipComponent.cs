/*
 * Counts the package's purchases in the history, at the start and after each successful one, and
 * reports it as owned once the maximum is reached.
 */
using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>A package can be bought so many times in all.</summary>
public sealed class MaxAmountPackageOwnershipComponent : AbstractPackageOwnershipComponent, IMaxAmountPackageOwnershipComponent
{
    readonly ReactiveProperty<int> amountOwned = new(0);

    public MaxAmountPackageOwnershipComponent(
        IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, IRemoteShopPurchaseHistoryModel history, IRemoteShopEventBus eventBus)
    {
        // Without a readable number the maximum is 0, and since 0 >= 0 the package counts as owned
        // at once.
        MaxAmount = parser.ParsePayload<int>(payload.RemotePayload) ?? 0;
        Count();
        eventBus.OnPurchaseSuccess.Where(purchase => purchase.PackageId == payload.PackageId).SubscribeBlind(Count).AddTo(Disposer);
        amountOwned.Subscribe(amount => SetIsOwned(amount >= MaxAmount)).AddTo(Disposer);

        // Purchases without a time of consumption are left out.
        void Count() => amountOwned.Value = history.GetAllByPackageId(payload.PackageId).Count(purchase => purchase.ConsumedAtUtc != default);
    }

    public int MaxAmount { get; }
    public IReadOnlyReactiveProperty<int> AmountOwned => amountOwned;
}
