using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Several offers, each with a price of its own, and one price for all of them if there is one.</summary>
public class ComboShopPackagePopupPanelView : ShopPackagePopupPanelView
{
    readonly Label allTitle = new(LocalizationService.Localize("Panel.Shop.Popup.Combo.All"), UiStyle.Dark(40)) { Align = Align.Centre };

    public ComboShopPackagePopupPanelView() => Body.Children.Add([Packages, allTitle, PurchaseAllButton]);

    /// <summary>The offers, from top to bottom.</summary>
    public Column Packages { get; } = new() { Spacing = 20, Margin = new(0, 14) };
    public ShopPurchaseButtonView PurchaseAllButton { get; } = new() { Name = "All", IsLarge = true };
    public bool CanPurchaseAll { set => allTitle.Active = PurchaseAllButton.Active = value; }
}

/// <summary>The same for days without commercials, of which one takes one kind or another.</summary>
public sealed class NoAdsSubscriptionShopPackagePopupPanelView : ComboShopPackagePopupPanelView;

/// <summary>One of them.</summary>
public sealed class ComboShopPackageContentsView : Box
{
    public ComboShopPackageContentsView(string name)
    {
        (Gradient, Radius, Shadow) = (UiStyle.Paper, UiStyle.CardRadius, UiStyle.CardShadow);
        Add(new Column
        {
            Anchor = Anchor.FillTop, Padding = new(28, 18, 28, 22), Spacing = 12,
            Children =
            {
                new Label(name, UiStyle.Dark(40)) { Align = Align.Centre, Active = name.Length > 0 },
                new Row { Spacing = 24, Align = Align.Centre, Children = { ItemsContainer, PurchaseButton } },
            },
        });
    }

    public GameItemContainerView ItemsContainer { get; } = new() { MaxScalingType = GameItemStepScalingType.S, Grow = 1, MaxRows = 1 };
    public ShopPurchaseButtonView PurchaseButton { get; } = new() { Width = 380 };
}
