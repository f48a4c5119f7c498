/*
 * Puts a tappable bubble on the main HUD for packages whose appearance data asks for one.
 * Initialize adds the view and subscribes twice: one stream shows or hides the view as a whole,
 * the other rebuilds the bubbles when the offer data updates. A rebuild hands each chosen package
 * to Follow, which calls Show while the offer is purchasable and has time left. Two nested
 * lifecycles carry this: offers lasts until the next rebuild, shown until the next change in one
 * offer's state.
 */
using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Where offers look out of the shop: below the jobs, or right above the bar.</summary>
public sealed class ShopPackageBubbleDisplayView : UiNode
{
    public ShopPackageBubbleDisplayView()
    {
        (Name, Anchor) = ("Offers", Anchor.Fill);
        Children.Add([TopContainer, BottomContainer]);
    }

    public Column TopContainer { get; } = new() { Anchor = Anchor.BottomLeft, Margin = new(40, 0, 0, MainHudView.NavigationHeight + 250), Spacing = 34 };
    public Row BottomContainer { get; } = new() { Anchor = Anchor.BottomLeft, Margin = new(40, 0, 0, MainHudView.NavigationHeight + 50), Spacing = 34 };
}

/// <summary>Makes a bubble for each offer that has one, the most important first.</summary>
public sealed class ShopPackageBubbleDisplayController(
    IPanelManagementService panels, IShopOfferDataService offerData, IShopPackagePopupPanelModel popups, IShopPanelModel shop,
    IFeatureUnlockCollectionModel features, ShopOfferTexts texts, MainHudView hud, ICustomLifecycle offers, IDisposer disposer) : IInitializable
{
    readonly ShopPackageBubbleDisplayView view = new();

    public void Initialize()
    {
        hud.Add(view);
        panels.IsAnyPanelOpen.Negate().CombineUsingAnd(features[FeatureId.Shop].IsUnlocked).Subscribe(isVisible => view.Active = isVisible).AddTo(disposer);
        // StartWith makes the first build happen without waiting for an update.
        offerData.OnUpdated.StartWith(Unit.Default).OncePerFrame().Subscribe(SetupPackageBubbles).AddTo(disposer);
    }

    void SetupPackageBubbles()
    {
        // Ends the subscriptions and bubbles of the last build; otherwise each update would add a
        // second set beside the old one.
        offers.Reset();
        // A package without appearance data gets a default Bubble here, which the filter below
        // drops.
        var bubbles = offerData.Packages
            .Select(package => (Package: package, Bubble: offerData.TryGetDto(package.PackageId, out var appearance) ? appearance.BubbleDto : default))
            .Where(entry => entry.Bubble is { ShowBubble: true, Image: not null }).OrderByDescending(entry => entry.Bubble.Priority);
        foreach (var (package, bubble) in bubbles)
            Follow(package, bubble, bubble.Position == OfferBubblePosition.Top ? view.TopContainer : view.BottomContainer);
    }

    /// <summary>It is there as long as the offer can be bought and its time runs.</summary>
    void Follow(IShopPackageModel package, ParsedOfferBubbleDto bubble, UiNode container)
    {
        // Created under offers, so a rebuild also takes down the bubble that is showing.
        var shown = CustomLifecycle.Create(offers);
        // Turns each countdown into a yes or no that speaks only when it changes: 2, 1, 0 seconds
        // left give true once, then false.
        var hasTime = package.Availability.TimeLimits().Select(limit => limit.SecondsLeft.Select(seconds => seconds > 0).DistinctUntilChanged());
        package.Availability.IsPurchasable.CombineUsingAnd(hasTime.CombineUsingAnd()).DistinctUntilChanged().Subscribe(isShown =>
        {
            // Needed for both answers: false only removes the bubble, true starts from an empty
            // lifecycle.
            shown.Reset();
            if (isShown) Show(package, bubble, container, shown);
        }).AddTo(offers);
    }

    void Show(IShopPackageModel package, ParsedOfferBubbleDto bubble, UiNode container, IDisposer lifecycle)
    {
        var button = container.Add(new ShopPackageBubbleView { Name = package.PackageId, Discount = texts.DiscountOf(package) });
        lifecycle.OnDisposal(button.Destroy);
        package.Show(bubble.Image, key => button.Key = key, lifecycle);
        ShopOfferTexts.TimeLeftOf(package).Subscribe(time => button.TimeLeft = time).AddTo(lifecycle);
        button.OnClickAsObservable().Subscribe(() => Open(package)).AddTo(lifecycle);
    }

    void Open(IShopPackageModel package)
    {
        if (!offerData.TryGetDto(package.PackageId, out var appearance)) return;
        // Without a popup the shop opens at the section of the package's first placement; further
        // placements play no part.
        if (appearance.PopupDto.HasPopup) popups.OpenPopupPanel(package);
        else shop.OpenForSectionId(package.Placement.SectionItems is [var place, ..] ? place.SectionId : "");
    }
}
