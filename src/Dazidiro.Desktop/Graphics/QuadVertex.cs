using System.Numerics;
using System.Runtime.InteropServices;

namespace Dazidiro.Desktop.Graphics;

/// <summary>One corner of anything flat: shapes, letters and pictures share it, so that they share a draw call.</summary>
[StructLayout(LayoutKind.Sequential)]
struct QuadVertex
{
    /// <summary>In window pixels; Z is the depth, 0 for the interface.</summary>
    public Vector3 Place;

    /// <summary>The same from the quad's middle, along its own sides.</summary>
    public Vector2 At;

    /// <summary>Place in the texture.</summary>
    public Vector2 Source;
    public uint Colour, Outline;

    /// <summary>Shape: half width, half height, radius, softness. Letter: pixels that the distance field covers. All in window pixels.</summary>
    public Vector4 Form;

    /// <summary>What is not in this rectangle isn't shown.</summary>
    public Vector4 Clip;

    /// <summary>0 shape, 1 letter, 2 picture; and the width of the outline in pixels.</summary>
    public Vector2 KindAndOutline;
}
