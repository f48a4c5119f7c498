using Dazidiro.Engine.Interface;
using Dazidiro.Shop;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>Sells a ticket: what it opens, its best prizes, and one button.</summary>
public sealed class SeasonPassOfferPopupView : PanelView
{
    readonly Box card;
    readonly Picture ticket = new(PictureKeys.SeasonTicket, 400) { Anchor = Anchor.Top, Position = new(0, -190) };

    public SeasonPassOfferPopupView()
    {
        var shade = new ReactiveButton(UiStyle.Shade) { Anchor = Anchor.Fill };
        var close = PushButton.Close();
        (close.Anchor, close.Position) = (Anchor.TopRight, new(18, -18));
        card = new(SeasonPassPanelView.Silver, UiStyle.PanelRadius)
        {
            Anchor = Anchor.Centre, Size = new(880, 1060), Position = new(0, 60), Shadow = UiStyle.PanelShadow, Outline = Rgba.White, OutlineWidth = 8,
            Children =
            {
                new RaysImage(420) { Anchor = Anchor.Top },
                ticket,
                new Column
                {
                    Anchor = Anchor.Fill, Margin = new(60, 226, 60, 50), Spacing = 20, Align = Align.Stretch,
                    Children = { HeaderText, DescriptionText, RewardItemContainer, PurchaseButton },
                },
                close,
            },
        };
        Children.Add([shade, card]);
        CloseButtons.AddRange([close, shade]);
        OpenTransition = PanelTransitions.RiseIn(this, card);
        CloseTransition = PanelTransitions.SinkOut(this, card);
    }

    public Label HeaderText { get; } = new("", UiStyle.Dark(96)) { Align = Align.Centre };
    public Label DescriptionText { get; } = new("", UiStyle.Dark(42)) { Wraps = true, Align = Align.Centre };
    public GameItemContainerView RewardItemContainer { get; } = new() { Grow = 1, Height = 0, MaxRows = 1, MaxScalingType = GameItemStepScalingType.XL };
    public ShopPurchaseButtonView PurchaseButton { get; } = new() { Name = "Purchase", IsLarge = true };

    public SeasonPassTicketType Ticket
    {
        set => card.Gradient = value == SeasonPassTicketType.Ultimate ? SeasonPassPanelView.Gold : SeasonPassPanelView.Silver;
    }
}
