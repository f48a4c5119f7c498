/*
 * A round button that carries an offer's picture, with a timer at its lower edge and a discount
 * badge. Its owner fills the timer and the badge through their properties and sets Key once the
 * picture is there, which makes the bubble appear.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>A good offer looks out of the shop, as long as nothing else is open.</summary>
public sealed class ShopPackageBubbleView : ReactiveButton
{
    /// <summary>
    /// The inner box has a margin of 8, so it is 140 wide and its radius 70.
    /// </summary>
    const float Side = 156;

    readonly Picture picture = new(null, 150) { Anchor = Anchor.Centre, Position = new(0, -10) };

    public ShopPackageBubbleView() : base(FourCornerColor.Of(0xFFFFFF, 0xE4EEF8), Side / 2)
    {
        Size = new(Side);
        Shadow = UiStyle.CardShadow;
        Children.Add([
            new Box(FourCornerColor.Of(0x8CCBFB, 0x3E86DE), (Side - 16) / 2) { Anchor = Anchor.Fill, Margin = 8, TakesTouches = false },
            picture, TimerView, DiscountBadgeView, new ButtonSoundComponent { Button = this },
        ]);
    }

    /// <summary>The bubble comes up with its picture.</summary>
    public string? Key
    {
        // Null hides the bubble; each other key, even the same one again, lets it grow from
        // nothing.
        set
        {
            picture.Key = value;
            Active = value is not null;
            if (!Active) return;
            Scale = default;
            this.ScaleTo(1, 0.35f).Ease(Ease.OutBack);
        }
    }

    public ShopTimerView TimerView { get; } = new(30, hasClock: false)
    {
        Anchor = Anchor.Bottom, Position = new(0, 16), Height = 44, Padding = new(16, 0),
    };

    public ShopDiscountBadgeView DiscountBadgeView { get; } = new(82) { Position = new(24, -16) };
}
