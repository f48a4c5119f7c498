using System.Numerics;
using System.Runtime.InteropServices;

namespace Dazidiro.Desktop.World;

/// <summary>One corner of a triangle as the graphics card reads it: 20 bytes.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly struct WorldVertex(Vector3 place, Vector3 normal, uint colour)
{
    public readonly Vector3 Place = place;
    readonly sbyte normalX = Byte(normal.X), normalY = Byte(normal.Y), normalZ = Byte(normal.Z), unused;
    readonly uint colour = colour;

    static sbyte Byte(float part) => (sbyte)MathF.Round(part * 127);
}
