/*
 * Draws one tier of a chain of offers as a card, with the picture or the item tiles on the left
 * and the name above the purchase button on the right. The constructor builds the whole tree at
 * once, and Key and IsUnlocked later change it in place. The lock state shows in two nodes, the
 * style of the name and the veil.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>One tier: what one gets, and its price or a lock.</summary>
public sealed class ChainShopPackageItemView : Box
{
    static readonly (FourCornerColor Frame, FourCornerColor Ground)[] Colours =
    [
        (FourCornerColor.Of(0xEFFFDE, 0x5BBF5A), FourCornerColor.Of(0xB9EE98, 0x63C466)),
        (FourCornerColor.Of(0xD4F0FF, 0x4C9EE6), FourCornerColor.Of(0x9BDDFB, 0x4B9EE4)),
        (FourCornerColor.Of(0xF3E3FF, 0x8D61DC), FourCornerColor.Of(0xD7B3FF, 0x8F63DE)),
    ];

    /// <summary>
    /// Comes after the ground and before the picture, tiles and button in the child list, so it
    /// pales the ground and not what is sold.
    /// </summary>
    readonly Box veil = new(Rgba.Of(0xEFF4FA, 0.5f), UiStyle.CardRadius + 8) { Anchor = Anchor.Fill, TakesTouches = false };
    readonly Label name;
    readonly Picture picture;

    public ChainShopPackageItemView(int tier, string? key, string text, ShopPurchaseButtonView button, bool isUnlocked)
    {
        // Tiers beyond the third begin the colours again: tier 4 takes the second pair, as 4 % 3
        // is 1. The tier must not be negative, or the index falls outside the array.
        var (frame, ground) = Colours[tier % Colours.Length];
        (Gradient, Radius, Height, Shadow) = (frame, UiStyle.CardRadius + 8, 250, UiStyle.CardShadow);
        PurchaseButtonView = button;
        picture = new(key, 270) { Anchor = Anchor.BottomLeft, Margin = new(46, 0, 0, 16) };
        name = new(text, UiStyle.Bright(42)) { Align = Align.Centre, Wraps = true };
        Children.Add([
            new Mask
            {
                Anchor = Anchor.Fill, Margin = 8, Radius = UiStyle.CardRadius,
                Children =
                {
                    new Box(ground) { Anchor = Anchor.Fill },
                    new UiNode { Anchor = Anchor.FillLeft, Width = 360, Children = { new RaysImage(380) { Color = Rgba.White.Fade(0.3f) } } },
                },
            },
            veil, picture, GameItemsContainer,
            new Column
            {
                Anchor = Anchor.FillRight, Width = 430, Margin = new(0, 30, 36, 26), Spacing = 18, Justify = Align.Centre, Children = { name, button },
            },
        ]);
        // Comes after the name and the veil have been made, since the setter changes both.
        IsUnlocked = isUnlocked;
    }

    public string? Key { set => picture.Key = value; }

    /// <summary>In place of the picture, for more than one thing.</summary>
    public GameItemContainerView GameItemsContainer { get; } = new()
    {
        Anchor = Anchor.FillLeft, Width = 340, Margin = new(32, 24, 0, 24), MaxScalingType = GameItemStepScalingType.M,
    };

    public ShopPurchaseButtonView PurchaseButtonView { get; }

    public bool IsUnlocked
    {
        get;
        set
        {
            field = value;
            name.Style = value ? UiStyle.Bright(42) : UiStyle.Dark(40);
            // A card that is not yet on the screen gets its veil switched at once, as from the
            // constructor; one that is there fades it over a quarter of a second.
            if (Tree is null) veil.Active = !value;
            else veil.FadeTo(value ? 0 : 1, 0.25f).Unscaled();
        }
    }
}
