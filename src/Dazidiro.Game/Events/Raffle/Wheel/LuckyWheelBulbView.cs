/*
 * A round bulb whose look depends wholly on its State: SetState picks the gradient and the halo's
 * shadow together, and the constructor starts it as Off.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Events;

/// <summary>One bulb of the ring.</summary>
public sealed class LuckyWheelBulbView : Box
{
    public enum State
    {
        On = 0,
        Off = 1,
        Glow = 2,
    }

    const float Side = 34;

    /// <summary>
    /// Clear itself, it only carries the shadow that serves as glow, so that the glow can be moved
    /// without moving the bulb.
    /// </summary>
    readonly Box halo = new(Rgba.Clear, Side / 2) { Anchor = Anchor.Fill, TakesTouches = false };

    public LuckyWheelBulbView() : base(Rgba.White, Side / 2)
    {
        Add(halo);
        (Size, TakesTouches) = (new(Side), false);
        (Outline, OutlineWidth) = (Rgba.Of(0x7A1E2C), 4);
        SetState(State.Off);
    }

    public void SetState(State state)
    {
        (Gradient, halo.Shadow) = state switch
        {
            State.On => (FourCornerColor.Of(0xFFF6C8, 0xFFC94A), new(16, Rgba.Of(0xFFC94A, 0.35f))),
            State.Off => (FourCornerColor.Of(0xB8703E, 0x8A4A2A), default(SoftShadow)),
            State.Glow => (FourCornerColor.Of(0xFFFFFF, 0xFFF0B0), new(48, Rgba.Of(0xFFE890, 0.8f))),
            _ => throw new ArgumentOutOfRangeException(nameof(state), state, null),
        };
        // Comes after the switch because it reads the shadow set there: a softness of 48 lifts the
        // halo by 24.
        halo.Position = new(0, -halo.Shadow.Softness / 2); // shadows fall, light does not
    }
}
