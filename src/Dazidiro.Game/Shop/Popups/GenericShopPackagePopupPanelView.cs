using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>One offer, large on its shelf.</summary>
public sealed class GenericShopPackagePopupPanelView : StallPopupView
{
    public GenericShopPackagePopupPanelView(
        string title, string subHeader, string picture, string timeLeft, string discount, IReadOnlyList<GameItemView> items, ShopPurchaseButtonView button)
        : base(title, timeLeft)
    {
        var container = new GameItemContainerView { MaxScalingType = GameItemStepScalingType.L, Margin = new(0, 30, 0, 14), Children = { items } };
        button.IsLarge = true;
        var light = new RaysImage(620) { Color = Rgba.White.Fade(0.8f) };
        Body.Children.Insert(0, new UiNode { InLayout = false, Anchor = Anchor.At(0.5f, 0.46f), Size = new(10), Children = { light } });
        Body.Children.Add([
            new Label(subHeader, UiStyle.Dark(36) with { Color = UiStyle.SoftInk }) { Align = Align.Centre, Active = subHeader.Length > 0 },
            new UiNode
            {
                Height = 530,
                Children =
                {
                    new StallCounter { Anchor = Anchor.FillBottom, Margin = new(-40, 0) },
                    new Picture(picture, 700) { Anchor = Anchor.Bottom, Margin = new(0, 0, 0, -64) },
                    new ShopDiscountBadgeView(discount, 140) { Position = new(0, 20) },
                },
            },
            container, button,
        ]);
    }
}
