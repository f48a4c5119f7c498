using System.Numerics;

namespace Dazidiro.Engine.Objects;

/// <summary>A half-line in the world; the direction has length 1.</summary>
public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public Vector3 At(float distance) => Origin + Direction * distance;

    /// <summary>Where it meets a level plane, or null if it never does.</summary>
    public Vector3? OnGround(float height = 0) => Hit(new(Vector3.UnitY, -height));

    public Vector3? Hit(Plane plane)
    {
        var towards = Plane.DotNormal(plane, Direction);
        var distance = -Plane.DotCoordinate(plane, Origin) / towards;
        return MathF.Abs(towards) > 1e-6f && distance >= 0 ? At(distance) : null;
    }

    /// <summary>Whether it meets a box with edges along the axes.</summary>
    public bool Hits(Vector3 min, Vector3 max)
    {
        // On each axis it is between the walls for a while; it hits where these times overlap.
        Vector3 a = (min - Origin) / Direction, b = (max - Origin) / Direction;
        Vector3 enters = Vector3.Min(a, b), leaves = Vector3.Max(a, b);
        return MathF.Max(enters.X, MathF.Max(enters.Y, enters.Z)) <= MathF.Min(leaves.X, MathF.Min(leaves.Y, leaves.Z));
    }
}
