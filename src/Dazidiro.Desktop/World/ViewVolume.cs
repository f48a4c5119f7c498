using System.Numerics;

namespace Dazidiro.Desktop.World;

/// <summary>The part of the world that a camera (or the sun's shadow map) sees, to leave out what it doesn't.</summary>
readonly struct ViewVolume
{
    readonly Plane left, right, bottom, top;

    public ViewVolume(in Matrix4x4 m)
    {
        left = Side(m.M14 + m.M11, m.M24 + m.M21, m.M34 + m.M31, m.M44 + m.M41);
        right = Side(m.M14 - m.M11, m.M24 - m.M21, m.M34 - m.M31, m.M44 - m.M41);
        bottom = Side(m.M14 + m.M12, m.M24 + m.M22, m.M34 + m.M32, m.M44 + m.M42);
        top = Side(m.M14 - m.M12, m.M24 - m.M22, m.M34 - m.M32, m.M44 - m.M42);
    }

    public bool Shows(Vector3 centre, float radius) =>
        Plane.DotCoordinate(left, centre) > -radius && Plane.DotCoordinate(right, centre) > -radius &&
        Plane.DotCoordinate(bottom, centre) > -radius && Plane.DotCoordinate(top, centre) > -radius;

    static Plane Side(float x, float y, float z, float d) => Plane.Normalize(new(x, y, z, d));
}
