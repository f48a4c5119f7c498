using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>A good offer looks out of the shop, as long as nothing else is open.</summary>
public sealed class ShopPackageBubbleView : ReactiveButton
{
    const float Side = 156;

    public ShopPackageBubbleView(string picture, string timeLeft, string discount) : base(FourCornerColor.Of(0xFFFFFF, 0xE4EEF8), Side / 2)
    {
        Size = new(Side);
        Shadow = UiStyle.CardShadow;
        Children.Add([
            new Box(FourCornerColor.Of(0x8CCBFB, 0x3E86DE), (Side - 16) / 2) { Anchor = Anchor.Fill, Margin = 8, TakesTouches = false },
            new Picture(picture, 150) { Anchor = Anchor.Centre, Position = new(0, -10) },
            new Row
            {
                Anchor = Anchor.Bottom, Position = new(0, 16), Height = 44, Padding = new(16, 0), Radius = 22, Gradient = UiStyle.Night,
                Children = { new Label(timeLeft, UiStyle.Bright(30)) },
            },
            new ShopDiscountBadgeView(discount, 82) { Position = new(24, -16) },
        ]);
    }
}
