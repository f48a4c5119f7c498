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

    /// <summary>Whoever does not care stands above the bar.</summary>
    public UiNode ContainerAt(OfferBubblePosition? position) => position == OfferBubblePosition.Top ? TopContainer : BottomContainer;
}
