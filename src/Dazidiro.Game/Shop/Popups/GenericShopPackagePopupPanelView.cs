using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>One offer, large on its shelf.</summary>
public class GenericShopPackagePopupPanelView : ShopPackagePopupPanelView
{
    public GenericShopPackagePopupPanelView()
    {
        var light = new RaysImage(620) { Color = Rgba.White.Fade(0.8f) };
        Body.Children.Insert(0, new UiNode { InLayout = false, Anchor = Anchor.At(0.5f, 0.46f), Size = new(10), Children = { light } });
        Body.Children.Add([
            new UiNode { Height = 530, Children = { new StallCounter { Anchor = Anchor.FillBottom, Margin = new(-40, 0) }, Picture, DiscountBadge } },
            GameItemContainerView, PurchaseButtonView,
        ]);
    }

    public GameItemContainerView GameItemContainerView { get; } = new() { MaxScalingType = GameItemStepScalingType.L, Margin = new(0, 30, 0, 14) };
    public ShopPurchaseButtonView PurchaseButtonView { get; } = new() { IsLarge = true };
    public override ShopDiscountBadgeView DiscountBadge { get; } = new(140) { Position = new(0, 20) };
    public override string? Key { set => Picture.Key = value; }

    /// <summary>Stands on the counter, and may hang over its edge.</summary>
    protected Picture Picture { get; } = new(null, 700) { Anchor = Anchor.Bottom, Margin = new(0, 0, 0, -64) };
}

/// <summary>The same for an offer without commercials, which thanks for it.</summary>
public sealed class NoAdsShopPackagePopupPanelView : GenericShopPackagePopupPanelView;
