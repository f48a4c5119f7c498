/*
 * Picks a card's colours from its rarity and its state, for ManagerItemCardView to draw with.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Those who are missing keep their colours to themselves.</summary>
static class CardColors
{
    static readonly Rgba Dusk = Rgba.Of(0x24406A);
    /// <summary>
    /// One set for every rarity, so an unknown card does not give away how rare it is.
    /// </summary>
    static readonly ItemCardColors Unknown = new(FourCornerColor.Of(0x3F6488, 0x2F4F75), FourCornerColor.Of(0x375A80, 0x2A476D), Rgba.Of(0x6C94B8));

    public static readonly FourCornerColor LockedPlate = FourCornerColor.Of(0x2C4A74, 0x233C63);

    public static ItemCardColors Of(CardFace card)
    {
        var full = ItemCardColorsConfig.GetSettings(card.Rarity);
        // Reachable cards keep a hint of their rarity: the frame goes halfway to Dusk, the glow
        // only 0.3 of the way.
        return card.State switch
        {
            CardState.Owned => full,
            CardState.Reachable => new(FourCornerColor.Lerp(full.Frame, Dusk, 0.5f), FourCornerColor.Lerp(full.Background, Dusk, 0.42f),
                Rgba.Lerp(full.Glow, Dusk, 0.3f)),
            _ => Unknown,
        };
    }
}
