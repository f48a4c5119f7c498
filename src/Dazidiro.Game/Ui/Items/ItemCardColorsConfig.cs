using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Colours of tiles and cards of one rarity.</summary>
/// <param name="Frame">Round it.</param>
/// <param name="Background">Behind the picture.</param>
/// <param name="Glow">Of what shines through the background and round the frame.</param>
public sealed record ItemCardColors(FourCornerColor Frame, FourCornerColor Background, Rgba Glow);

/// <summary>How rare something is, told by colours: the same ones everywhere.</summary>
public static class ItemCardColorsConfig
{
    static readonly ItemCardColors
        Common = Of(0xFFFFFF, 0xB9C4DC, 0xDDE6F6, 0xA9B9D8, 0xFFFFFF),
        Rare = Of(0xE4F6FF, 0x57B2EE, 0x9ADDFB, 0x3E93DE, 0xD2F2FF),
        Epic = Of(0xF6E8FF, 0xA873F0, 0xD9B4FF, 0x8552DA, 0xF3DEFF),
        Legendary = Of(0xFFFBE0, 0xF5B62E, 0xFFE383, 0xF09A24, 0xFFF8CE),
        Unique = Of(0xFFE9E2, 0xF0604F, 0xFFB199, 0xDC4740, 0xFFE4D6),
        Event = Of(0xFFE6F6, 0xDB5FAE, 0xFBA9D6, 0xB4489C, 0xFFDDF2);

    public static ItemCardColors GetSettings(Rarity rarity) => rarity switch
    {
        Rarity.Undefined or Rarity.Neutral or Rarity.Common => Common,
        Rarity.Rare => Rare,
        Rarity.Epic => Epic,
        Rarity.Legendary => Legendary,
        Rarity.Unique => Unique,
        Rarity.Event => Event,
        _ => throw new IncompleteEnumHandlerException<Rarity>(rarity),
    };

    static ItemCardColors Of(uint frameTop, uint frameBottom, uint top, uint bottom, uint glow) =>
        new(FourCornerColor.Of(frameTop, frameBottom), FourCornerColor.Of(top, bottom), Rgba.Of(glow));
}
