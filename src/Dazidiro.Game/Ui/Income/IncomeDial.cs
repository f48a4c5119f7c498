/*
 * Builds a gauge of 200 degrees out of boxes and turns its needle to a share between 0 and 1. The
 * constructor places the pieces through Arm, which turns each about the dial's middle. Value puts
 * the needle there at once, SwingTo moves it by a tween; both kill a running swing and store the
 * value, from which OnLateUpdate decides whether the needle trembles.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>A pressure gauge for the pay: red, amber, green. Its needle says how good things are before any number does.</summary>
public sealed class IncomeDial : UiNode
{
    public const float SwingSeconds = 0.9f;

    const int Ticks = 61;
    const float Sweep = 200, Thickness = 58; // degrees, units

    const float Beyond = 1, TrembleDegrees = 0.9f, TrembleSpeed = 38;

    readonly float radius;
    readonly UiNode needle;
    Tween? swing;
    float value;

    public IncomeDial(float radius)
    {
        this.radius = radius;
        Size = new(radius * 2, radius * 1.2f);
        Add(Arm(0, radius * 2 + 56, radius + 28, new Box(FourCornerColor.Of(0xF7F9FF, 0xB9C6E4), radius + 28) { Shadow = UiStyle.CardShadow }));
        Add(Arm(0, radius * 2 + 20, radius + 10, new Box(FourCornerColor.Of(0x26335E, 0x18213F), radius + 10)));
        for (var i = 0; i < Ticks; i++)
        {
            // 61 ticks have 60 gaps between them, so the shares reach both 0 and 1 and the angles
            // run from -100 to 100 degrees.
            var share = i / (Ticks - 1f);
            // As wide as the arc from one tick to the next, plus 2.5 so that neighbours overlap
            // without gaps. A radius of 300 gives 17.45 + 2.5, about 20.
            Add(Arm((share - 0.5f) * Sweep, radius * Sweep * MathF.PI / 180 / (Ticks - 1) + 2.5f, radius - 8,
                new Box(ColourAt(share)) { Height = Thickness }));
        }
        // White marks at the thirds, where ColourAt changes from one colour to the next.
        foreach (var share in (ReadOnlySpan<float>)[1 / 3f, 2 / 3f])
            Add(Arm((share - 0.5f) * Sweep, 10, radius - 2, new Box(Rgba.White, 5) { Height = Thickness + 14 }));
        needle = Add(Arm(0, 26, radius - 40, new Box(FourCornerColor.Of(0xFFFFFF, 0xD5DDF2), 13) { Height = radius - 40, Shadow = UiStyle.PillShadow }));
        Add(Arm(0, 92, 46, new Box(FourCornerColor.Of(0xFFE27A, 0xE09A26), 46) { Height = 92, Shadow = UiStyle.PillShadow, Outline = Rgba.Of(0x9A5E10),
            OutlineWidth = 5 }));
    }

    /// <summary>From 0 to 1. A value beyond 1 leaves the needle at its end, where it trembles.</summary>
    public float Value
    {
        set
        {
            swing?.Kill();
            this.value = value;
            needle.Rotation = new(0, 0, AngleAt(value));
        }
    }

    public void SwingTo(float value)
    {
        swing?.Kill();
        this.value = value;
        // OutBack runs a little past the target and returns. Unscaled time keeps the swing going
        // when the game's clock is slowed or stopped.
        swing = needle.RotateTo(new(0, 0, AngleAt(value)), SwingSeconds).Ease(Ease.OutBack).Unscaled();
    }

    protected override void OnLateUpdate()
    {
        // Waits for the swing to end, since both write the rotation. The remainder by a full turn
        // is taken in double, before the cast, so that the sine stays smooth after a long time.
        if (value > Beyond && swing is not { IsPlaying: true })
            needle.Rotation = new(0, 0, AngleAt(value) + TrembleDegrees * MathF.Sin((float)(Tree!.Clock.UnscaledTime * TrembleSpeed % MathF.Tau)));
    }

    /// <summary>
    /// Stops short of both ends: 0 gives -96 degrees, 0.5 gives 0, and 1 or more gives 97, which
    /// leaves room for the tremble.
    /// </summary>
    static float AngleAt(float value) => (Math.Clamp(value, 0.02f, 0.985f) - 0.5f) * Sweep;

    /// <summary>
    /// Each third has its own ramp from 0 to 1: a share of 0.5 becomes 0.5 * 3 - 1 = 0.5, halfway
    /// through amber. At the thirds the colour jumps.
    /// </summary>
    public static Rgba ColourAt(float share) => share < 1 / 3f ? Rgba.Lerp(Rgba.Of(0xD93A35), Rgba.Of(0xF2664A), share * 3)
        : share < 2 / 3f ? Rgba.Lerp(Rgba.Of(0xF7A02C), Rgba.Of(0xFFD250), share * 3 - 1)
        : Rgba.Lerp(Rgba.Of(0x8FE069), Rgba.Of(0x35A83E), share * 3 - 2);

    /// <summary>Something at a distance from the dial's middle, turned round it.</summary>
    UiNode Arm(float degrees, float width, float reach, Box part)
    {
        part.TakesTouches = false;
        part.Width = width;
        // A part without a height becomes a square. This must be settled before the origin is
        // worked out, which divides by the height: the hub, with a reach of 46 and a height of 92,
        // gets 0.5 and turns about its own centre.
        part.Height ??= width;
        (part.Anchor, part.Position) = (new(new(0.5f, 0), new(0.5f, 0), new(0.5f, 0)), new(0, radius - reach));
        (part.Origin, part.Rotation) = (new(0.5f, reach / part.Height.Value), new(0, 0, degrees));
        return part;
    }
}
