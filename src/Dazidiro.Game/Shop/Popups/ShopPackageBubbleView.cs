/*
 * Draws one round offer bubble with a picture, a time tag and a discount badge. The constructor
 * builds the nodes, and the owner then fills them through the setters; Key also decides whether
 * the bubble is seen.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>A good offer looks out of the shop, as long as nothing else is open.</summary>
public sealed class ShopPackageBubbleView : ReactiveButton
{
    /// <summary>
    /// Half of it, 78, is the corner radius that makes the button a circle. The inner box has a
    /// margin of 8, so it is 140 wide and needs a radius of (156 - 16) / 2 = 70.
    /// </summary>
    const float Side = 156;

    readonly Picture picture = new(null, 150) { Anchor = Anchor.Centre, Position = new(0, -10) };
    readonly Label time = new("", UiStyle.Bright(30));
    readonly Row timeTag;
    readonly ShopDiscountBadgeView discount = new("", 82) { Position = new(24, -16), Active = false };

    public ShopPackageBubbleView() : base(FourCornerColor.Of(0xFFFFFF, 0xE4EEF8), Side / 2)
    {
        Size = new(Side);
        Shadow = UiStyle.CardShadow;
        timeTag = new()
        {
            Anchor = Anchor.Bottom, Position = new(0, 16), Height = 44, Padding = new(16, 0), Radius = 22, Gradient = UiStyle.Night, Active = false,
            Children = { time },
        };
        Children.Add([
            new Box(FourCornerColor.Of(0x8CCBFB, 0x3E86DE), (Side - 16) / 2) { Anchor = Anchor.Fill, Margin = 8, TakesTouches = false },
            picture, timeTag, discount, new ButtonSoundComponent { Button = this },
        ]);
    }

    /// <summary>The bubble comes up with its picture.</summary>
    public string? Key
    {
        set
        {
            // Null hides the bubble and skips the tween; each other key starts the growth from
            // scale 0 again.
            picture.Key = value;
            Active = value is not null;
            if (!Active) return;
            Scale = default;
            this.ScaleTo(1, 0.35f).Ease(Ease.OutBack);
        }
    }

    /// <summary>Empty for an offer that stays.</summary>
    public string TimeLeft { set => (time.Text, timeTag.Active) = (value, value.Length > 0); }
    public string Discount { set => discount.Text = value; }
}
