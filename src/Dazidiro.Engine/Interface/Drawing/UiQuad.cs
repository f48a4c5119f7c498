using System.Numerics;

namespace Dazidiro.Engine.Interface.Drawing;

public enum UiQuadKind : byte
{
    /// <summary>A rounded box with corner colours; with softness it is a shadow.</summary>
    Shape,
    /// <summary>One letter of a signed-distance font.</summary>
    Glyph,
    /// <summary>A picture, whole or a part of it, tinted.</summary>
    Picture,
}

/// <summary>
/// One thing to draw of the interface, in window pixels with y down. The interface tree writes a list of these each
/// frame, back to front, and the window's renderer turns them into a handful of draw calls: neither knows the other.
/// </summary>
public struct UiQuad
{
    public UiQuadKind Kind;

    /// <summary>From the quad's own space to the window. 0,0 is its centre; for a glyph it is the pen's place on the baseline.</summary>
    public Matrix3x2 At;

    /// <summary>For a glyph half the font size, both ways: the renderer knows where in it the letter's ink lies.</summary>
    public Vector2 HalfSize;

    /// <summary>Packed colours (see <see cref="Rgba.Packed"/>), the group's alpha multiplied in.</summary>
    public uint TopLeft, TopRight, BottomRight, BottomLeft;

    /// <summary>Shape: corner radius and width of the soft edge.</summary>
    public float Radius, Softness;

    /// <summary>
    /// Shape and Glyph: a line of this colour; width in pixels for a shape, as a share of the distance field (0 to 0.45, an
    /// eighth of the font size being 0.5) for a glyph.
    /// </summary>
    public uint Outline;
    public float OutlineWidth;

    /// <summary>Glyph: the font's number and the letter's code point.</summary>
    public int Font, Letter;

    /// <summary>Picture: its key's number in <see cref="UiDrawList.Pictures"/>, and the part of it to show (left, top, right, bottom from 0 to 1).</summary>
    public int Picture;
    public Vector4 Source;

    /// <summary>Number of the clip rectangle in <see cref="UiDrawList.Clips"/>; 0 is the whole window.</summary>
    public int Clip;
}
