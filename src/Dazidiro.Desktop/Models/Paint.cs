/*
 * Holds colours shared by the models, and Shade to vary them. Up to 1, Shade multiplies red, green
 * and blue and keeps alpha; above 1 it blends towards white by the excess, so 1.25 goes a quarter
 * of the way.
 */
namespace Dazidiro.Desktop.Models;

/// <summary>The colours that things have everywhere, whatever the place.</summary>
static class Paint
{
    /// <summary>
    /// A change here reaches each model using the colour: Silver is both doorstep and chimney
    /// shaft.
    /// </summary>
    public static readonly Rgba
        Cream = Rgba.Of(0xF5F3EA), White = Rgba.Of(0xFBFAF5), Silver = Rgba.Of(0xC9D0D8), Steel = Rgba.Of(0x8D97A3), Iron = Rgba.Of(0x566072),
            Coal = Rgba.Of(0x3A4150), Rubber = Rgba.Of(0x2C303A),
        Wood = Rgba.Of(0xC08A58), Plank = Rgba.Of(0xD6A672), Bark = Rgba.Of(0x8A5D40), Rust = Rgba.Of(0xB5603A), Brass = Rgba.Of(0xE0A93B),
        Gold = Rgba.Of(0xF7B52C), Crane = Rgba.Of(0xF2B632),
        Pane = Rgba.Of(0xBFE6F2), Lamp = Rgba.Of(0xFFF3B8),
        Red = Rgba.Of(0xE8504A), Blue = Rgba.Of(0x3F8BE0), Green = Rgba.Of(0x53B86A), Yellow = Rgba.Of(0xF3B63A), Orange = Rgba.Of(0xF08A3C),
            Pink = Rgba.Of(0xF08FB0), Violet = Rgba.Of(0x8E6BC8), Teal = Rgba.Of(0x3FA8A0), Brown = Rgba.Of(0x7A5238);

    /// <summary>Above 1 lighter, below darker.</summary>
    public static Rgba Shade(this Rgba colour, float by) => by > 1
        ? Rgba.Lerp(colour, Rgba.White, by - 1)
        : new(colour.R * by, colour.G * by, colour.B * by, colour.A);
}
