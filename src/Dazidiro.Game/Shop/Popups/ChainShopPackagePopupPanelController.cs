/*
 * Fills a popup with the tiers of a chain that are still to be bought and moves them up after each
 * purchase. Show builds the cards through SpawnChainOffers, which returns a separate step that
 * unlocks the first. On opening, that step runs at once; after a purchase UpdateOfferChain runs it
 * when the animations are over. The chain's Tier decides where the cards begin.
 */
using System.Reactive.Linq;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Sells a chain of offers, tier by tier.</summary>
public sealed class ChainShopPackagePopupPanelController(
    IViewFactory<ChainShopPackagePopupPanelView> views, IPanelControllerDependenciesProvider dependencies, OfferPopupServices services,
    IRemoteShopEventBus eventBus, IRewardFeedbackModel rewards, IUserInputModel input, IFeedbackBannerModel banner, IShopPackagePriceProvider prices)
    : OfferPopupPanelController<ChainShopPackagePopupPanelView>(views, dependencies, services, ShopPackageCustomPopupType.Chain)
{
    /// <summary>
    /// Holds what belongs to the present cards. It is reset with each new set, while the popup and
    /// its own lifecycle go on.
    /// </summary>
    readonly ICustomLifecycle itemLifecycle = CustomLifecycle.Create(dependencies.Disposer);

    /// <summary>After the last tier it says that all is done.</summary>
    protected override bool ClosesWithOffer => false;

    protected override void Show(IShopPackageModel package, ParsedShopAppearanceDto appearance, IDisposer lifecycle)
    {
        // An offer without a chain leaves the popup unfilled.
        if (package.Availability.Components.OfType<IChainShopPackageConstraintComponent>().FirstOrDefault() is not { } chain) return;
        SpawnChainOffers(chain)();
        // Purchases outside the chain are ignored. The token comes from the popup's lifecycle, so
        // the update can tell when that has ended.
        eventBus.OnPurchaseSuccess.Where(purchase => chain.PackageIds.Contains(purchase.PackageId))
            .Subscribe(_ => UpdateOfferChain(chain, lifecycle.CreateCancellationTokenSource().Token).Forget()).AddTo(lifecycle);
        lifecycle.OnDisposal(() =>
        {
            itemLifecycle.Reset();
            View.Clear();
        });
    }

    /// <summary>From the one that is next on, as many as there is room for.</summary>
    /// <returns>Takes the lock off the first one.</returns>
    Action SpawnChainOffers(IChainShopPackageConstraintComponent chain)
    {
        itemLifecycle.Reset();
        View.Clear();
        // Tier counts from 0: with three packages, 3 means that all are done, and the loop below
        // adds no card.
        View.IsChainCompleted = chain.Tier.Value >= chain.PackageIds.Count;
        List<(ChainShopPackageItemView View, IShopPackageModel Package)> items = [];
        // Packages that are not found are skipped and take up no room.
        for (var tier = chain.Tier.Value; tier < chain.PackageIds.Count && items.Count < ChainShopPackagePopupPanelView.MostTiers; tier++)
            if (Services.Packages.TryGet(chain.PackageIds[tier], out var package)) items.Add((Item(tier, package), package));
        View.Show([.. items.Select(item => item.View)]);
        return () =>
        {
            if (items is not [var next, ..]) return;
            next.View.IsUnlocked = true;
            // The button gets its purchase logic only here, so a locked card cannot sell.
            Services.Buttons.Create(next.View.PurchaseButton, next.Package, itemLifecycle);
        };
    }

    ChainShopPackageItemView Item(int tier, IShopPackageModel package)
    {
        var button = new ShopPurchaseButtonView { CanTriggerPurchaseConfirmation = false };
        button.Locked(prices.GetPicture(package.Purchasing), prices.GetPurchasePrice(package.Purchasing));
        var view = new ChainShopPackageItemView(tier, null, Services.Texts.NameOf(package), button, isUnlocked: false) { Name = package.PackageId };
        // The lock is checked at each tap, so the banner stays away once the card is unlocked.
        button.Refusal.OnClickAsObservable().Where(_ => !view.IsUnlocked)
            .Subscribe(_ => banner.ShowBannerForLocaKey("Panel.Shop.Popup.Chain.Error")).AddTo(itemLifecycle);
        // A single thing shows its own picture, several rewards show tiles.
        if (package.IsOneThing())
        {
            Services.OfferData.TryGetDto(package.PackageId, out var appearance);
            package.Show(appearance.OfferImage, key => view.Key = key, itemLifecycle);
        }
        else Services.Tiles.Create(package.ToRewards(), view.Items, itemLifecycle);
        return view;
    }

    /// <summary>When the player has seen what he got, the next tier moves up. He gets the input back also if he closes all before.</summary>
    async Task UpdateOfferChain(IChainShopPackageConstraintComponent chain, CancellationToken closed)
    {
        await Wait.Frames(1);
        await rewards.WhenAllShown; // a box opens in a panel of its own
        // Checked before the input is disabled, and again after each animation, because the popup
        // may close during any wait.
        if (closed.IsCancellationRequested) return;
        input.Disable();
        try
        {
            await View.PlayPurchased();
            if (closed.IsCancellationRequested) return;
            // The new cards must be in the view before they can move up. They stay locked until
            // the movement ends.
            var unlock = SpawnChainOffers(chain);
            // After the last tier there is nothing to move or unlock.
            if (chain.Tier.Value >= chain.PackageIds.Count) return;
            await View.PlayMoveUp();
            if (!closed.IsCancellationRequested) unlock();
        }
        finally
        {
            input.Enable();
        }
    }
}
