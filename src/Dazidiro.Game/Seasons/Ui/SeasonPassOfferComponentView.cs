/*
 * Lays out the card that sells a ticket and leaves its parts open to be filled from outside.
 * SeasonPassOfferPopupController writes the texts, puts the prizes of the last level into
 * RewardItemContainer, and ties PurchaseButton and both badges to the shop package. Ticket changes
 * nothing but the ground colour.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Shop;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>The card of a ticket: what it opens, its best prizes, and one button.</summary>
public sealed class SeasonPassOfferComponentView : Box
{
    public SeasonPassOfferComponentView() : base(SeasonPassPanelView.Silver, UiStyle.PanelRadius)
    {
        (Size, Shadow, Outline, OutlineWidth) = (new(880, 1060), UiStyle.PanelShadow, Rgba.White, 8);
        (CloseButton.Anchor, CloseButton.Position) = (Anchor.TopRight, new(18, -18));
        Children.Add([
            new RaysImage(420) { Anchor = Anchor.Top },
            new Picture(PictureKeys.SeasonTicket, 400) { Anchor = Anchor.Top, Position = new(0, -190) },
            new Column
            {
                Anchor = Anchor.Fill, Margin = new(60, 226, 60, 50), Spacing = 20, Align = Align.Stretch,
                Children = { HeaderText, DescriptionText, RewardItemContainer, PurchaseButton },
            },
            new Column
            {
                Position = new(-14, 44), Scale = new(1.7f), Origin = default, Spacing = 8, Align = Align.Start, Children = { Badge, ValueTagText },
            },
            CloseButton,
        ]);
    }

    public Label HeaderText { get; } = new("", UiStyle.Dark(96)) { Align = Align.Centre };
    public Label DescriptionText { get; } = new("", UiStyle.Dark(42)) { Wraps = true, Align = Align.Centre };
    /// <summary>
    /// Takes the height that the texts and the button leave. The column has 1060 - 226 - 50 = 784,
    /// less three gaps of 20, so a longer description makes the prizes smaller, not the card
    /// taller.
    /// </summary>
    public GameItemContainerView RewardItemContainer { get; } = new() { Grow = 1, Height = 0, MaxRows = 1, MaxScalingType = GameItemStepScalingType.XL };
    public ShopPurchaseButtonView PurchaseButton { get; } = new() { Name = "Purchase", IsLarge = true };

    public ShopBadgeView Badge { get; } = new();

    /// <summary>What its maker has to say about its worth.</summary>
    public ShopBadgeView ValueTagText { get; } = new();

    public PushButton CloseButton { get; } = PushButton.Close();

    public SeasonPassTicketType Ticket
    {
        // Gold is for the ultimate ticket alone; any other value gets the silver that the card
        // starts with.
        set => Gradient = value == SeasonPassTicketType.Ultimate ? SeasonPassPanelView.Gold : SeasonPassPanelView.Silver;
    }
}
