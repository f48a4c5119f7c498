/*
 * Builds the scenery and the truck that LoadingScreenView puts on the screen. Valley and Truck
 * make new nodes at each call, and the view moves the truck by itself. The small helpers turn
 * colours and numbers into boxes: scenery is placed from the lower edge of the screen, parts of
 * the truck from its upper left corner.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Frame;

/// <summary>
/// Morning over the valley, and a truck. All of it is made of plain boxes: the loading screen is there before any picture
/// could be taken.
/// </summary>
static class LoadingPoster
{
    public static FourCornerColor Sky { get; } = FourCornerColor.Of(0x6FC0F0, 0xE6F5E4);

    /// <summary>
    /// The order is the depth: sky things first, then mountains, hills and road, each over what
    /// came before. The grey strip reaches from 214 to 390 above the lower edge and the pale one
    /// from 204 to 400, which leaves a rim of 10 on both sides of the road.
    /// </summary>
    public static UiNode Valley() => new()
    {
        Anchor = Anchor.Fill,
        Children =
        {
            Disc(0xFFF6D2, 250, 0.8f, -1310), Disc(0xFFE9A0, 190, 0.8f, -1340),
            Cloud(0.12f, -1560), Cloud(0.66f, -1720),
            Mountain(0xB4D9DF, 760, 0.3f, -560), Mountain(0xA3CDD4, 900, 0.62f, -480), Mountain(0xC2E0E3, 560, 0.92f, -640),
            Strip(0xA3CDD4, 780, 0),
            Disc(0xA8D98C, 1500, 0.1f, 610), Disc(0xB8E29A, 1900, 0.95f, 1050), Disc(0x93CB76, 2600, 0.42f, 1880),
            Strip(0x7FBF63, 420, 0), Strip(0xE9ECE8, 196, -204), Strip(0x858B98, 176, -214), Dashes(),
        },
    };

    /// <summary>From the side, on its way to the right; its pivot is where its wheels touch the road.</summary>
    public static UiNode Truck() => new()
    {
        Size = new(380, 250),
        Pivot = new(0.5f, 1),
        Children =
        {
            Part(0x3F7BAA, 40, 60, 60, 60, 12, 20), Part(0xF3B63A, 92, 34, 66, 66, 12, -14), Part(0x6FA36B, 150, 48, 62, 62, 12, 9),
                Part(0xC9603F, 196, 62, 44, 44, 10, 32),
            Part(0x2C303A, 16, 176, 344, 26, 8),
            Part(0xE8504A, 8, 100, 242, 84, 14), Part(0xF98078, 20, 108, 218, 18, 9),
            Part(0xE8504A, 258, 62, 108, 124, 22), Part(0xF98078, 270, 70, 60, 14, 7), Part(0xCDEBF5, 298, 86, 58, 46, 10), Part(0xFFF3B8, 350, 142, 18, 24, 6),
            Wheel(56), Wheel(136), Wheel(288),
        },
    };

    /// <summary>
    /// A radius of half the size makes the square round. A positive y sinks it below the screen:
    /// the hill of 1500 at 610 shows its upper 890.
    /// </summary>
    static Box Disc(uint colour, float size, float x, float y) => new(Rgba.Of(colour), size / 2) { Anchor = Bottom(x), Size = new(size), Position = new(0, y) };

    /// <summary>A square on its corner; the hills hide its lower half.</summary>
    static Box Mountain(uint colour, float size, float x, float y) =>
        new(Rgba.Of(colour), 26) { Anchor = Bottom(x), Size = new(size), Position = new(0, y + size / 2), Rotation = new(0, 0, 45) };

    /// <summary>
    /// The bar is 60 high with a radius of 30, so its ends are round; both puffs end at 118, just
    /// inside its lower edge at 120.
    /// </summary>
    static UiNode Cloud(float x, float y) => new()
    {
        Anchor = Bottom(x),
        Position = new(0, y),
        Size = new(300, 120),
        Children = { Part(0xF4FAFD, 0, 60, 300, 60, 30), Part(0xF4FAFD, 56, 14, 104, 104, 52), Part(0xF4FAFD, 140, 34, 84, 84, 42) },
    };

    static Box Strip(uint colour, float height, float y) => new(Rgba.Of(colour)) { Anchor = Anchor.FillBottom, Height = height, Position = new(0, y) };

    static Row Dashes()
    {
        var dashes = new Row { Anchor = Anchor.Bottom, Spacing = 70, Position = new(0, -292) };
        for (var i = 0; i < 40; i++) dashes.Add(new Box(Rgba.Of(0xF5F3EA), 5) { Size = new(90, 12) });
        return dashes;
    }

    /// <summary>
    /// Its top at 176 and its size of 74 add up to 250, the height of the truck, so it stands on
    /// the truck's pivot line. The hub is centred by (74 - 32) / 2 = 21.
    /// </summary>
    static UiNode Wheel(float x) => new()
    {
        Position = new(x, 176),
        Size = new(74),
        Children = { Part(0x2C303A, 0, 0, 74, 74, 37), Part(0xC9D0D6, 21, 21, 32, 32, 16) },
    };

    static Box Part(uint colour, float x, float y, float width, float height, float radius, float turn = 0) =>
        new(Rgba.Of(colour), radius) { Position = new(x, y), Size = new(width, height), Rotation = new(0, 0, turn) };

    /// <summary>
    /// A point on the lower edge, at the fraction x of the width. The pivot is bottom centre, so y
    /// places the lower edge of the box, and negative values raise it.
    /// </summary>
    static Anchor Bottom(float x) => new(new(x, 1), new(x, 1), new Vector2(0.5f, 1));
}
