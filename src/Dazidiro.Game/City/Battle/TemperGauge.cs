/*
 * Builds a fixed picture of one temper value in its constructor; nothing here changes it
 * afterwards, so another value needs another gauge.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>A thermometer beside the heap. When it is full, the heap throws things.</summary>
sealed class TemperGauge : WorldWidget
{
    const float TubeWidth = 58, TubeHeight = 380;

    public TemperGauge(SceneNode heap, float temper) : base(ScreenAnchor.Of(heap, new(13, 2, 0)))
    {
        Size = new(120, TubeHeight + 60);
        // Temper is expected between 0 and 1 and is not clamped here; it sets the colour, the
        // height and the badge.
        var colour = Rgba.Lerp(Rgba.Of(0xFFD35A), Rgba.Of(0xE2473F), temper);
        Children.Add([
            new Box(Rgba.Of(0x2B3A63), TubeWidth / 2)
            {
                // Y runs downwards, so the column is anchored from 1 - temper to 1: at 0.25 it
                // fills the lowest quarter.
                Anchor = Anchor.Bottom, Size = new(TubeWidth, TubeHeight), Outline = Rgba.White, OutlineWidth = 6, Shadow = UiStyle.CardShadow,
                Children = { new Box(FourCornerColor.Vertical(colour, Rgba.Of(0xFFD35A)), TubeWidth / 2 - 9) { AnchorMin = new(0, 1 - temper),
                    AnchorMax = new(1, 1), Margin = 9 } },
            },
            new Box(temper >= 1 ? UiStyle.Red : UiStyle.Amber, 58) { Anchor = Anchor.Top, Size = new(116), Outline = Rgba.White, OutlineWidth = 6,
                Shadow = UiStyle.CardShadow, Children = { new Picture(PictureKeys.Angry, 80) { Anchor = Anchor.Centre } } },
        ]);
    }
}
