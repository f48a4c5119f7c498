/*
 * Lays out the battle's fixed screen parts and exposes them, but holds no logic: texts start empty
 * and bar values are set from outside, by the HUD controller in a fight or by the gallery for a
 * picture. The two health bars are nested, so they share one place and size.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The battle's screen: how much of the heap is left above, and how fast time runs.</summary>
sealed class CityCleanupBattleHUDView : UiNode
{
    public CityCleanupBattleHUDView()
    {
        Anchor = Anchor.Fill;
        var heap = new Box(UiStyle.Amber, 24)
        {
            Size = new(78), Outline = Rgba.White, OutlineWidth = 5, Shadow = UiStyle.CardShadow,
                Children = { new Picture(PictureKeys.Trash, 56) { Anchor = Anchor.Centre } },
        };
        // As wide as the reference screen and centred, so the header, bar and speed button keep
        // their distances on wider screens.
        Add(new UiNode
        {
            Anchor = Anchor.FillCentre, Width = UiTree.ReferenceSize.X,
            Children =
            {
                new Column
                {
                    Anchor = Anchor.FillTop, Margin = new(UiStyle.ScreenMargin, 28, UiStyle.ScreenMargin, 0), Spacing = 20,
                    Children = { new Row { Align = Align.Centre, Children = { HeaderText, Leave } },
                        new Row { Align = Align.Centre, Spacing = 14, Children = { heap, DelayHealthBar } } },
                },
                SpeedButton,
            },
        });
        // The front bar fills the back one and has a clear ground, so the back bar shows through
        // where it is longer: at 0.62 before 0.75, a pale strip of 0.13 remains.
        DelayHealthBar.Add(HealthBar);
    }

    public Label HeaderText { get; } = new("", UiStyle.Bright(64)) { Grow = 1 };
    public PushButton Leave { get; } = new("", ButtonStyle.Gray) { Name = "Leave", Width = 94, Face = { Icon = PictureKeys.Back } };

    /// <summary>What is still to be loaded.</summary>
    public ProgressBar HealthBar { get; } = new(UiStyle.Amber, 58) { Anchor = Anchor.Fill, Gradient = Rgba.Clear };

    /// <summary>Behind it: what the last truck has taken.</summary>
    public ProgressBar DelayHealthBar { get; } = new(Rgba.Of(0xFFF0C8), 58) { Outline = Rgba.White, OutlineWidth = 5, Shadow = UiStyle.CardShadow,
        Gradient = Rgba.Of(0x2B3A63), Grow = 1, Value = 1 };

    /// <summary>
    /// The negative offsets move it inwards from the bottom right corner.
    /// </summary>
    public PushButton SpeedButton { get; } = new("", ButtonStyle.Blue)
    {
        Name = "Speed", Anchor = Anchor.BottomRight, Position = new(-UiStyle.ScreenMargin, -36), Size = new(176, 124), Face = { TextStyle = new(60) },
    };
}
