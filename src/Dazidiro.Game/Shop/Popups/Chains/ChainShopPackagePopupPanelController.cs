using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Sells a chain of offers, tier by tier.</summary>
public sealed class ChainShopPackagePopupPanelController(
    IViewFactory<ChainShopPackagePopupPanelView> views, IPanelControllerDependenciesProvider dependencies, OfferPopupServices services,
    IRemoteShopEventBus eventBus, IRewardFeedbackModel rewards, IUserInputModel input, CustomFactory factory)
    : OfferPopupPanelController<ChainShopPackagePopupPanelView>(views, dependencies, services, ShopPackageCustomPopupType.Chain)
{
    readonly ICustomLifecycle itemLifecycle = CustomLifecycle.Create(dependencies.Disposer);

    /// <summary>After the last tier it says that all is done.</summary>
    protected override bool ClosesWithOffer => false;

    protected override void Show(IShopPackageModel package, ParsedShopAppearanceDto appearance, IDisposer lifecycle)
    {
        if (package.Availability.Components.OfType<IChainShopPackageConstraintComponent>().FirstOrDefault() is not { } chain) return;
        SpawnChainOffers(chain)?.PlayUnlockAnimation();
        eventBus.OnPurchaseSuccess.Where(purchase => chain.PackageIds.Contains(purchase.PackageId))
            .Subscribe(_ => UpdateOfferChain(chain, lifecycle.CreateCancellationTokenSource().Token).Forget()).AddTo(lifecycle);
        package.OnGone().Where(_ => chain.Tier.Value < chain.PackageIds.Count).Subscribe(_ => Close()).AddTo(lifecycle);
        lifecycle.OnDisposal(() =>
        {
            itemLifecycle.Reset();
            View.Clear();
        });
    }

    /// <summary>From the one that is next on, as many as there is room for. All of them are locked.</summary>
    /// <returns>The first one.</returns>
    ChainShopPackageItemController? SpawnChainOffers(IChainShopPackageConstraintComponent chain)
    {
        itemLifecycle.Reset();
        View.Clear();
        View.IsChainCompleted = chain.Tier.Value >= chain.PackageIds.Count;
        List<ChainShopPackageItemController> items = [];
        for (var tier = chain.Tier.Value; tier < chain.PackageIds.Count && items.Count < ChainShopPackagePopupPanelView.MostTiers; tier++)
            if (Services.Packages.TryGet(chain.PackageIds[tier], out var package))
                items.Add(factory.Create<ChainShopPackageItemController>(package, tier, itemLifecycle));
        View.Show([.. items.Select(item => item.View)]);
        return items.FirstOrDefault();
    }

    /// <summary>When the player has seen what he got, the next tier moves up. He gets the input back also if he closes all before.</summary>
    async Task UpdateOfferChain(IChainShopPackageConstraintComponent chain, CancellationToken closed)
    {
        await Wait.Frames(1);
        await rewards.WhenAllShown; // a box opens in a panel of its own
        if (closed.IsCancellationRequested) return;
        input.Disable();
        try
        {
            await View.PlayPurchased();
            if (closed.IsCancellationRequested) return;
            var next = SpawnChainOffers(chain);
            if (chain.Tier.Value >= chain.PackageIds.Count) return;
            await View.PlayMoveUp();
            if (!closed.IsCancellationRequested) next?.PlayUnlockAnimation();
        }
        finally
        {
            input.Enable();
        }
    }
}
