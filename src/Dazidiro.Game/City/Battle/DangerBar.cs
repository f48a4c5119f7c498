/*
 * Shows the heap's danger as a rising column under an angry head. Setting Danger does nearly all
 * the work: it clamps the value, recolours and resizes the column, and shakes the widget on
 * reaching full. OnUpdate only sways the head, from the value last set.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>A thermometer beside the heap. When it is full, the heap throws things.</summary>
sealed class DangerBar : WorldWidget
{
    const float TubeWidth = 58, TubeHeight = 380, Restless = 0.8f;

    static readonly Rgba Calm = Rgba.Of(0xFFD35A), Angry = Rgba.Of(0xE2473F);

    readonly Box mercury = new(Calm, TubeWidth / 2 - 9) { Margin = 9 };
    readonly Box head = new(UiStyle.Amber, 58) { Anchor = Anchor.Top, Size = new(116), Outline = Rgba.White, OutlineWidth = 6, Shadow = UiStyle.CardShadow,
        Children = { new Picture(PictureKeys.Angry, 80) { Anchor = Anchor.Centre } } };
    Tween? shake;

    public DangerBar(SceneNode heap) : base(ScreenAnchor.Of(heap, new(13, 2, 0)))
    {
        Size = new(120, TubeHeight + 60);
        Children.Add([
            new Box(Rgba.Of(0x2B3A63), TubeWidth / 2) { Anchor = Anchor.Bottom, Size = new(TubeWidth, TubeHeight), Outline = Rgba.White, OutlineWidth = 6,
                Shadow = UiStyle.CardShadow, Children = { mercury } },
            head,
        ]);
        // Runs the setter once, so that colours and height fit before the first value arrives.
        Danger = 0;
    }

    /// <summary>0 to 1.</summary>
    public float Danger
    {
        get;
        set
        {
            // Read before the field changes: the value is set again in each Tick, and only the
            // step to full may start a shake.
            var wasFull = field >= 1;
            field = Math.Clamp(value, 0, 1);
            if (field >= 1 && !wasFull) PlayDangerBarShake();
            // The column grows from the bottom: 0.5 puts its top at 0.5, while 0.05 is held at
            // 0.12 and puts it at 0.88.
            mercury.Gradient = FourCornerColor.Vertical(Rgba.Lerp(Calm, Angry, field), Calm);
            (mercury.AnchorMin, mercury.AnchorMax) = (new(0, 1 - MathF.Max(0.12f, field)), new(1, 1));
            head.Gradient = field >= 1 ? UiStyle.Red : UiStyle.Amber;
        }
    }

    /// <summary>
    /// The remainder is taken before the cast to float, so the sway stays smooth however long the
    /// clock has run.
    /// </summary>
    protected override void OnUpdate() =>
        head.Rotation = new(0, 0, Danger > Restless ? 9 * MathF.Sin((float)(Tree!.Clock.Time * 40 % MathF.Tau)) : 0);

    void PlayDangerBarShake()
    {
        // Finishing the old punch puts the widget back in place, so that offsets do not add up.
        shake?.Kill(complete: true);
        shake = this.PunchPosition(new(10, 0), 2, vibrato: 20);
    }
}
