using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Dazidiro.Desktop.Graphics;

enum QuadKind
{
    Shape,
    Letter,
    Picture,
    LargePicture,

    /// <summary>A shape that adds its colour to what is behind it.</summary>
    Light,
}

/// <summary>One corner of anything flat. Shapes, letters and pictures share it; lengths are window pixels.</summary>
[StructLayout(LayoutKind.Sequential)]
struct QuadVertex
{
    /// <summary>Z is the depth, 0 for the interface.</summary>
    public Vector3 Place;

    /// <summary>The same from the quad's middle, along its own sides; for a letter or picture the place in its texture.</summary>
    public Vector2 At;
    public uint Colour, Outline;

    /// <summary>Shape: half width, half height, radius, softness. Letter: the first is what the distance field covers.</summary>
    public Vector4 Form;

    /// <summary>What is not in this rectangle isn't shown: left, top, right, bottom.</summary>
    public Vector4 Clip;
    public float ClipRadius, OutlineWidth;
    float kind;

    public QuadKind Kind
    {
        readonly get => (QuadKind)kind;
        set => kind = (float)value;
    }

    /// <summary>Points the vertex attributes into the bound buffer.</summary>
    public static unsafe void Describe(int first)
    {
        uint attribute = 0;
        var offset = first * sizeof(QuadVertex);
        foreach (var floats in (ReadOnlySpan<int>)[3, 2, 0, 0, 4, 4, 3]) // 0 is a colour, four bytes
        {
            Rlgl.SetVertexAttribute(attribute++, floats == 0 ? 4 : floats, floats == 0 ? VertexType.Byte : VertexType.Float, floats == 0, sizeof(QuadVertex),
                offset);
            offset += Math.Max(1, floats) * sizeof(float);
        }
    }
}
