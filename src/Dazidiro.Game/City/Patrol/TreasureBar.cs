/*
 * Builds the whole bar in its constructor from the values given; nothing here updates it later, so
 * new progress needs a new bar. The shares done and next are measured along the track, from 0 at
 * its start to 1 at its end. The order of the children decides what covers what.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The way to the next treasure. The leading classic rides on the end of what is done; paler before it lies what the next press adds.</summary>
sealed class TreasureBar : UiNode
{
    /// <summary>
    /// The treasure is 44 larger than the bar's Height of 128, so it stands out of the bar.
    /// </summary>
    const float BarHeight = 50, TreasureSize = 172;

    /// <param name="atHome">The kind of classic that is stronger on this corner.</param>
    public TreasureBar(string corner, string atHome, string goal, float done, float next, int leader, int treasure)
    {
        Height = 128;
        var track = new Box(FourCornerColor.Of(0x18234A, 0x2B3A63), BarHeight / 2) { Anchor = Anchor.FillBottom, Height = BarHeight,
            Margin = new(0, 0, 60, 14), Outline = Rgba.White, OutlineWidth = 5, Shadow = UiStyle.PillShadow };
        // The pale strip comes first and the green one covers it, so next has to include what is
        // done: with 0.4 and 0.55, pale shows only between the two. The leader hangs on an anchor
        // of no width at done, and its negative scale mirrors the picture.
        track.Children.Add([
            new Box(Rgba.Of(0xB8F59A, 0.55f), BarHeight / 2 - 8) { AnchorMax = new(next, 1), Margin = 8 },
            new Box(UiStyle.Green, BarHeight / 2 - 8) { AnchorMax = new(done, 1), Margin = 8 },
            new Label(goal, UiStyle.Bright(32)) { Anchor = Anchor.Right, Margin = new(0, 0, 104, 0) },
            new UiNode { AnchorMin = new(done, 0.5f), AnchorMax = new(done, 0.5f), Pivot = new(0.62f, 0.68f), Size = new(124),
                Children = { new Picture(PictureKeys.Classic(leader), 124) { Scale = new(-1, 1) } } },
        ]);
        // The track comes first so that the treasure lies over its end. The clear box before the
        // treasure shows nothing but its shadow, which serves as a glow behind the picture.
        Children.Add([
            track,
            new Row
            {
                Anchor = Anchor.TopLeft, Position = new(8, -4), Spacing = 14, Align = Align.Centre, Children =
                {
                    new Label(corner, UiStyle.Title),
                    new IconTile(atHome, 50) { Children = { new Picture(PictureKeys.Up, 34) { Anchor = Anchor.BottomRight, Position = new(16, 6),
                        Tint = UiStyle.Mint } } },
                },
            },
            new Box(Rgba.Clear, 60) { Anchor = Anchor.Right, Size = new(90), Position = new(-40, 10), Shadow = new(70, Rgba.Of(0xFFE27A, 0.9f)) },
            new Picture(PictureKeys.Box(treasure), TreasureSize) { Anchor = Anchor.Right, Position = new(6, 8) },
        ]);
    }
}
