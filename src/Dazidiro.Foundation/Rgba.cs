using System.Globalization;

namespace Dazidiro.Foundation;

/// <summary>A colour in four parts from 0 to 1, alpha not multiplied in.</summary>
public readonly record struct Rgba(float R, float G, float B, float A = 1)
{
    public static readonly Rgba White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(1, 1, 1, 0);

    /// <param name="hex">RRGGBB or RRGGBBAA, with or without a leading #.</param>
    public static Rgba Hex(ReadOnlySpan<char> hex)
    {
        var digits = hex.TrimStart('#');
        var value = uint.Parse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return digits.Length == 8 ? Of(value >> 8, (value & 255) / 255f) : Of(value);
    }

    /// <summary>0xRRGGBB, as palettes are written down.</summary>
    public static Rgba Of(uint rgb, float alpha = 1) => new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, alpha);

    public Rgba Times(Rgba other) => new(R * other.R, G * other.G, B * other.B, A * other.A);

    public Rgba Fade(float alpha) => this with { A = A * alpha };

    public static Rgba Lerp(Rgba from, Rgba to, float t) =>
        new(from.R + (to.R - from.R) * t, from.G + (to.G - from.G) * t, from.B + (to.B - from.B) * t, from.A + (to.A - from.A) * t);

    /// <summary>Four bytes in memory order R, G, B, A, as a vertex wants them.</summary>
    public uint Packed => Part(R) | Part(G) << 8 | Part(B) << 16 | Part(A) << 24;

    static uint Part(float value) => (uint)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
}
