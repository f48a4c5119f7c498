using Dazidiro.Engine.Interface;

namespace Dazidiro.Shop;

/// <summary>The village stall: painted boards, wooden shelves, a striped awning. All prices are buttons in one of three colours.</summary>
static class StallStyle
{
    public static readonly FourCornerColor
        Wall = FourCornerColor.Of(0xE3F1EC, 0xC4DFD8),
        Plank = FourCornerColor.Of(0xE2B57F, 0xC08A58),
        PlankFront = FourCornerColor.Of(0xB27C4B, 0x9A683D);

    public static readonly Rgba PlankShadow = Rgba.Of(0x3A2B1C, 0.28f), Gap = Rgba.Of(0x8FB8AE, 0.35f);
}
