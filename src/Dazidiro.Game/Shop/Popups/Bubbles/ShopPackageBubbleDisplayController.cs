/*
 * Adds one view to the HUD, shows it while no panel is open and the shop is unlocked, and fills it
 * with bubbles anew after each update of the offers. The bubbles live in the offers lifecycle,
 * apart from the view, which stays.
 */
using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Makes a bubble for each offer that has one, the most important first.</summary>
public sealed class ShopPackageBubbleDisplayController(
    IPanelManagementService panels, IShopOfferDataService offerData, IFeatureUnlockCollectionModel features, MainHudView hud, CustomFactory factory,
    ICustomLifecycle offers, IDisposer disposer) : IInitializable
{
    readonly ShopPackageBubbleDisplayView view = new();

    public void Initialize()
    {
        hud.Add(view);
        panels.IsAnyPanelOpen.Negate().CombineUsingAnd(features[FeatureId.Shop].IsUnlocked).Subscribe(isVisible => view.Active = isVisible).AddTo(disposer);
        // StartWith builds the first bubbles without waiting for an update.
        offerData.OnUpdated.StartWith(Unit.Default).OncePerFrame().Subscribe(SetupPackageBubbles).AddTo(disposer);
    }

    void SetupPackageBubbles()
    {
        // The former bubbles must go first, or each update would add a second set.
        offers.Reset();
        // Offers without an appearance fall out in the filter, and equal priorities keep their
        // order.
        var bubbles = offerData.Packages
            .Select(package => (Package: package, Bubble: offerData.TryGetDto(package.PackageId, out var appearance) ? appearance.BubbleDto : default))
            .Where(entry => entry.Bubble is { ShowBubble: true, Image: not null }).OrderByDescending(entry => entry.Bubble.Priority);
        foreach (var (package, bubble) in bubbles)
            factory.Create<ShopPackageBubbleController>(package, view.ContainerAt(bubble.Position), offers);
    }
}
