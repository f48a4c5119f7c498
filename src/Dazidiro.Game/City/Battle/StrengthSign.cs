/*
 * Draws a bar above a truck from a strength between 0 and 1, with a white rest that lags behind
 * after a loss. Setting Strength redraws at once; OnUpdate then waits for lostTimer and lets lost
 * shrink to strength frame by frame. Show turns both values into widths and colours, so whatever
 * changes one of them has to call it. ShowDamage plays its own animation and leaves the bar alone,
 * so a hit needs both calls.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>
/// How much a classic can still take, over its roof; wider while it is its turn. What a hit has taken stays white for a
/// moment, under its number.
/// </summary>
sealed class StrengthSign : WorldWidget
{
    const float BarHeight = 38, LostSeconds = 0.4f, RunDownPerSecond = 0.8f, Weak = 0.25f, LeastFill = 0.14f;

    readonly Box fill = new(UiStyle.Green, BarHeight / 2 - 7) { Margin = 7 }, white = new(Rgba.Of(0xFFF3D0), BarHeight / 2 - 7) { Margin = 7 };
    readonly Label damage = new("", UiStyle.Bright(70) with { Outline = Rgba.Of(0xC9302A), OutlineWidth = 0.16f }) { Anchor = Anchor.Top,
        Active = false };
    readonly ITweenAnimationView hit;
    float strength = 1, lost = 1, lostTimer;

    public StrengthSign(SceneNode truck) : base(ScreenAnchor.Of(truck, new(0, 7.8f, 0)))
    {
        IsTurn = false;
        Add(new Box(Rgba.Of(0x2B3A63), BarHeight / 2) { Anchor = Anchor.Fill, Outline = Rgba.White, OutlineWidth = 5, Shadow = UiStyle.PillShadow,
            Children = { white, fill } });
        Add(damage);
        hit = Add(new TweenAnimationView
        {
            IgnoreTimeScale = false,
            TweenData =
            {
                new MoveAnchorPositionAnimationTween { Target = damage, StartPosition = new() { Position = new(0, -60) },
                    EndPosition = new() { Position = new(0, -110) }, Values = new() { Duration = 0.5f, Ease = Ease.OutCubic } },
                new FadeCanvasGroupAnimationTween { Target = damage, Values = new() { StartAlpha = 1, EndAlpha = 0, Duration = 0.4f } },
                new ToggleGameObjectAnimationTween { Target = damage, FinalState = false },
            },
        });
        Show();
    }

    public bool IsTurn { set => Size = new(value ? 236 : 188, BarHeight); }

    /// <summary>0 to 1.</summary>
    public float Strength
    {
        get => strength;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (value == strength) return;
            // A gain moves the white rest straight to the new value, so nothing trails. A loss
            // leaves lost where it is and only restarts the wait.
            if (value < strength) lostTimer = LostSeconds;
            else lost = value;
            strength = value;
            Show();
        }
    }

    /// <summary>Lets the number of a hit rise over the bar.</summary>
    public void ShowDamage(double amount)
    {
        damage.Text = $"-{Numbers.Minified(Math.Ceiling(amount))}";
        hit.PlayAnimation();
    }

    protected override void OnUpdate()
    {
        var clock = Tree!.Clock;
        // Once a second the sign swells to 1.08 and back in the first half second, then rests, as
        // the negative half of the sine is cut off.
        Scale = new(strength is > 0 and < Weak ? 1 + 0.08f * MathF.Max(0, MathF.Sin((float)(clock.UnscaledTime % 1) * MathF.Tau)) : 1);
        if (lost <= strength) return;
        lostTimer -= clock.UnscaledDeltaTime;
        if (lostTimer > 0) return;
        // From 1 to 0.6 the white waits 0.4 s, then takes 0.5 s to close the gap of 0.4.
        lost = MathF.Max(strength, lost - RunDownPerSecond * clock.UnscaledDeltaTime);
        Show();
    }

    void Show()
    {
        fill.Gradient = strength > 0.5f ? UiStyle.Green : strength > Weak ? UiStyle.Amber : UiStyle.Red;
        // Even at strength 0 the fill keeps 0.14 of the width.
        fill.AnchorMax = new(MathF.Max(LeastFill, strength), 1);
        white.Active = lost > strength;
        white.AnchorMax = new(MathF.Max(LeastFill, lost), 1);
    }
}
