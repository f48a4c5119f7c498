/*
 * Works out, for each shop section and for the shop as a whole, whether an offer of a watched
 * purchase type can be had right now. The constructor builds one live flag per section from its
 * packages and joins them into IsAnyFreeOfferAvailable. Initialize then ties that total, together
 * with the unlocking of the shop, to the notification badge.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Shop;

/// <summary>Where something can be had for nothing but a little time.</summary>
public interface IFreeOfferAvailabilityBadgeModel
{
    IReadOnlyReactiveProperty<bool> IsAnyFreeOfferAvailable { get; }

    /// <summary>Always false for what is no section.</summary>
    IReadOnlyReactiveProperty<bool> GetFreeOfferAvailability(string shopSectionId);
}

/// <summary>Also lights the badge on the way to the shop, once the player has that.</summary>
public sealed class FreeOfferAvailabilityBadgeModel : IFreeOfferAvailabilityBadgeModel, IInitializable
{
    /// <summary>
    /// Shared answer for all unknown ids, so it must not be written to.
    /// </summary>
    static readonly ReactiveProperty<bool> Never = new(false);

    readonly Dictionary<string, ReactiveProperty<bool>> sections;
    readonly INotificationBadgesHubModel badges;
    readonly IFeatureUnlockCollectionModel features;
    readonly IDisposer disposer;

    public FreeOfferAvailabilityBadgeModel(
        IRemoteShopSectionCollectionModel sections, INotificationBadgesHubModel badges, IFeatureUnlockCollectionModel features, IDisposer disposer)
    {
        (this.badges, this.features, this.disposer) = (badges, features, disposer);
        // Switch lets go of the old packages when a section gets a new list. Section ids must be
        // unique, or ToDictionary throws.
        this.sections = sections.OrderedShopSections.ToDictionary(
            section => section.Id, section => section.Packages.Select(IsFreeOfferAvailable).Switch().ToReactiveProperty(false).AddTo(disposer));
        IsAnyFreeOfferAvailable = this.sections.Values.CombineUsingOr().ToReactiveProperty(false).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<bool> IsAnyFreeOfferAvailable { get; }
    public IReadOnlyReactiveProperty<bool> GetFreeOfferAvailability(string shopSectionId) => sections.GetValueOrDefault(shopSectionId, Never);

    /// <summary>
    /// A free offer alone is not enough: while the shop is locked the result is false and the badge
    /// is consumed.
    /// </summary>
    public void Initialize() =>
        IsAnyFreeOfferAvailable.CombineUsingAnd(features[FeatureId.Shop].IsUnlocked).Subscribe(SetupHudBadge).AddTo(disposer);

    void SetupHudBadge(bool isOn)
    {
        if (isOn) badges.Publish(NotificationBadgeType.FreeOfferInShop);
        else badges.Consume(NotificationBadgeType.FreeOfferInShop);
    }

    /// <summary>
    /// The purchase type is read when the list arrives and not followed. That is enough because a
    /// section sets a new list after each collection update, when the packages have already taken
    /// their new versions. A package counts only while it is both available and purchasable.
    /// </summary>
    static IObservable<bool> IsFreeOfferAvailable(IReadOnlyList<IShopPackageModel> packages) => packages
        .Where(package => ShopPackageModelExtension.WatchedShopPurchaseTypes.Contains(package.Purchasing.PurchaseType))
        .Select(package => package.Availability.IsAvailable.CombineUsingAnd(package.Availability.IsPurchasable)).CombineUsingOr();
}
