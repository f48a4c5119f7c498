/*
 * Draws a bulb as a round box with a halo behind its state: setting State picks the gradient of
 * the glass and the shadow that serves as its light.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Events;

/// <summary>One bulb of the ring.</summary>
public sealed class RaffleBulb : Box
{
    public enum Light
    {
        On,
        Off,
        Glow,
    }

    const float Side = 34;

    /// <summary>
    /// A box of its own, so that the light can be shifted while the bulb stays in place.
    /// </summary>
    readonly Box halo = new(Rgba.Clear, Side / 2) { Anchor = Anchor.Fill, TakesTouches = false };

    public RaffleBulb() : base(Rgba.White, Side / 2)
    {
        Add(halo);
        (Size, TakesTouches) = (new(Side), false);
        (Outline, OutlineWidth) = (Rgba.Of(0x7A1E2C), 4);
    }

    public Light State
    {
        set
        {
            Gradient = value switch { Light.On => FourCornerColor.Of(0xFFF6C8, 0xFFC94A), Light.Glow => FourCornerColor.Of(0xFFFFFF, 0xFFF0B0),
                _ => FourCornerColor.Of(0xB8703E, 0x8A4A2A) };
            halo.Shadow = value switch { Light.On => new(16, Rgba.Of(0xFFC94A, 0.35f)), Light.Glow => new(48, Rgba.Of(0xFFE890, 0.8f)), _ => default };
            // Lifted by half the softness, which centres the light on the bulb; when off, the
            // softness is 0 and the halo returns to its place.
            halo.Position = new(0, -halo.Shadow.Softness / 2); // shadows fall, light does not
        }
    }
}
