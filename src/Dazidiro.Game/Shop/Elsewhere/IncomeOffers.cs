/*
 * Decides which boosts are on offer and keeps them as reactive values. Radio and Statue are worked
 * out again when the packages or the owned items change, and Radio also when the shop is unlocked.
 * Find turns an id into an offer with a factor and a function that builds the purchase button on
 * demand. The stage is read once, in the constructor.
 */
using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Inventory;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>One radio after the other, and at an event the statue.</summary>
public sealed class IncomeOffers : IIncomeOffers
{
    readonly IRemoteShopPackageCollectionModel packages;
    readonly IShopPurchaseButtonControllerFactory buttons;
    readonly IShopPanelModel shop;
    readonly IReadOnlyReactiveProperty<bool> hasShop;
    readonly bool isAtEvent;

    public IncomeOffers(
        IRemoteShopPackageCollectionModel packages, IShopPurchaseButtonControllerFactory buttons, IShopPanelModel shop, IGameItemCollectionModel items,
        IFeatureUnlockCollectionModel features, ICurrentStage currentStage, IIncomeOverviewConfigProvider radios, IStaticShopOfferIdProvider offerIds,
        IDisposer disposer)
    {
        (this.packages, this.buttons, this.shop, hasShop) = (packages, buttons, shop, features[FeatureId.Shop].IsUnlocked);
        var stage = currentStage.CurrentId.Value;
        isAtEvent = stage.IsEventDazidiro();
        // CombineLatest waits for a first value from each source, so without StartWith both offers
        // would stay null until the packages next change.
        var onChange = packages.OnUpdated.StartWith(Unit.Default);
        // Nothing while the shop is locked or both radios are owned. Whoever has the first gets
        // the second, and whoever lacks the first gets that one, even if he has the second.
        Radio = onChange.CombineLatest(hasShop, items[GameItemType.PermanentBoost, 2].HasAny, items[GameItemType.PermanentBoost, 4].HasAny,
            (_, isOpen, hasFirst, hasSecond) => !isOpen || hasFirst && hasSecond ? null
                : hasFirst ? Find(radios.ProductionBoostX4OfferId, 4) : Find(radios.ProductionBoostX2OfferId, 2))
            .ToReactiveProperty().AddTo(disposer);
        // Unlike the radio, it does not ask whether the shop is unlocked.
        Statue = onChange.CombineLatest(items[GameItemType.EventStatue, (int)stage].HasAny,
            (_, hasStatue) => isAtEvent && !hasStatue ? Find(offerIds.Event2XBoostOfferId, 2) : null).ToReactiveProperty().AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<IncomeOffer?> Radio { get; }
    public IReadOnlyReactiveProperty<IncomeOffer?> Statue { get; }
    public bool HasBoxes => hasShop.Value && !isAtEvent;

    public void OpenBoxes() => shop.OpenForSectionId(ShopSectionId.Toolboxes);

    /// <summary>
    /// Null without an id or while the package is not there. Each call of the function makes a new
    /// view, which belongs to the lifecycle passed in.
    /// </summary>
    IncomeOffer? Find(string? id, int factor) => id is not null && packages.TryGet(id, out var package) ? new(factor, lifecycle =>
    {
        var view = new ShopPurchaseButtonView();
        buttons.Create(view, package, lifecycle);
        view.AddTo(lifecycle);
        return view;
    }) : null;
}
