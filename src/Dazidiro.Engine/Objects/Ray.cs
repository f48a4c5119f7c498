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
}
