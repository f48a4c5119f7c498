using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>The one offer that stands out: everything that is in it, on a card as wide as the stall.</summary>
public sealed class BigSingleItemShopOfferView : AbstractShopOfferView
{
    const float UsualHeight = 430, PictureHeight = 400, DescriptionHeight = 70;

    readonly Box card;
    readonly Label title = new("", UiStyle.Bright(54)) { Align = Align.Centre };
    readonly Label description = new("", UiStyle.Bright(31)) { Align = Align.Centre, Wraps = true, Margin = new(0, 0, 0, 8), Active = false };
    readonly Picture picture = new();
    readonly Label[] buttonNames;
    readonly bool isVertical;

    /// <param name="isVertical">The picture stands above the rest, and what is in it is told below its tiles.</param>
    /// <param name="buttons">One, or one for each of several offers.</param>
    public BigSingleItemShopOfferView(bool isVertical, params ShopPurchaseButtonView[] buttons)
    {
        (this.isVertical, Buttons) = (isVertical, buttons);
        GameItemContainer = new()
        {
            Grow = 1, MaxScalingType = isVertical ? GameItemStepScalingType.M : GameItemStepScalingType.S, MaxRows = 1,
            Captions = isVertical ? UiStyle.Bright(28) : null,
        };
        buttonNames = [.. buttons.Select(_ => new Label("", UiStyle.Bright(31)) { Grow = 1, Wraps = true, Active = buttons.Length > 1 })];
        Description = "";
        card = Add(new Box(ShopOfferConfig.UsualGround, UiStyle.PanelRadius)
        {
            Anchor = Anchor.Fill, Margin = new(0, 30, 0, 0), Shadow = UiStyle.CardShadow, Outline = Rgba.White, OutlineWidth = 8,
        });
        var light = isVertical ? new UiNode { Anchor = Anchor.FillTop, Height = PictureHeight } : new() { Anchor = Anchor.FillLeft, Width = 540 };
        light.Add(new RaysImage(560) { Color = Rgba.White.Fade(0.26f) });
        card.Add(new Mask { Anchor = Anchor.Fill, Margin = 8, Radius = UiStyle.PanelRadius - 8, Children = { light } });
        Children.Add([
            picture,
            new Column
            {
                Anchor = isVertical ? Anchor.Fill : Anchor.FillRight, Width = 480, Spacing = 10, Justify = Align.Centre,
                Margin = isVertical ? new(34, 30 + PictureHeight, 34, 30) : new(0, 50, 34, 30),
                Children = { title, description, GameItemContainer, buttons.Zip(buttonNames, Named) },
            },
            TimerView, DiscountBadge,
            new Row { Anchor = Anchor.BottomLeft, Position = new(34, -26), Spacing = 12, Children = { Badge, Banner } },
        ]);
    }

    public IReadOnlyList<ShopPurchaseButtonView> Buttons { get; }

    /// <summary>What each of several buttons sells.</summary>
    public IEnumerable<string> ButtonNames
    {
        set
        {
            foreach (var (label, name) in buttonNames.Zip(value)) label.Text = name;
        }
    }

    public FourCornerColor Ground { set => card.Gradient = value; }
    public string Title { set => title.Text = value; }

    /// <summary>Empty for none; else the card is as much higher.</summary>
    public string Description
    {
        set
        {
            (description.Text, description.Active) = (value, value.Length > 0);
            Height = (isVertical ? UsualHeight + PictureHeight + 40 : UsualHeight) + (description.Active ? DescriptionHeight : 0);
        }
    }

    /// <summary>What stands on the card itself looks over its edge, everything else has its place on it.</summary>
    public string? Key
    {
        set
        {
            var isCrate = value?.StartsWith("Stall.", StringComparison.Ordinal) == true;
            (picture.Key, picture.Size) = (value, new(isCrate ? 500 : 380));
            picture.Anchor = isVertical ? Anchor.Top : Anchor.BottomLeft;
            picture.Margin = isVertical ? new(0, isCrate ? -10 : 40, 0, 0) : isCrate ? new(14, 0, 0, -20) : new(74, 0, 0, 10);
        }
    }

    public GameItemContainerView GameItemContainer { get; }
    public override ShopTimerView TimerView { get; } = new(30) { Anchor = Anchor.TopLeft, Position = new(26, 8) };
    public override ShopDiscountBadgeView DiscountBadge { get; } = new(112) { Position = new(10, 0) };
    public override ShopBadgeView Badge { get; } = new();
    public override ShopBadgeView Banner { get; } = new();

    // Beside the picture the name makes room for the discount.
    protected override void OnUpdate() => title.Margin = new(0, 0, DiscountBadge.Active && !isVertical ? 84 : 0, 0);

    static Row Named(ShopPurchaseButtonView button, Label name)
    {
        (button.Grow, button.Width) = name.Active ? (0, 240) : (1, button.Width);
        return new() { Spacing = 16, Align = Align.Centre, Children = { name, button } };
    }
}
