using System.Numerics;

namespace Dazidiro.Foundation;

public static class VectorExtensions
{
    const float Shortest = 1e-5f; // below it a vector has no direction

    public static Vector2 WithX(this Vector2 v, float x) => v with { X = x };
    public static Vector2 WithY(this Vector2 v, float y) => v with { Y = y };
    public static Vector3 WithX(this Vector3 v, float x) => v with { X = x };
    public static Vector3 WithY(this Vector3 v, float y) => v with { Y = y };
    public static Vector3 WithZ(this Vector3 v, float z) => v with { Z = z };
    public static Vector4 WithW(this Vector3 v, float w) => new(v, w);
    public static Vector4 WithW(this Vector4 v, float w) => v with { W = w };

    /// <summary>A place in the world as a place on the ground, seen from above.</summary>
    public static Vector2 ToPlaneXZ(this Vector3 position) => new(position.X, position.Z);

    public static Vector3 FromPlaneXZ(this Vector2 flatCoordinates) => new(flatCoordinates.X, 0, flatCoordinates.Y);

    /// <summary>Shortens the vector to the length if it is longer.</summary>
    public static Vector3 Clamp(this Vector3 vec, float maxLength)
    {
        var length = vec.Length();
        return length > Shortest ? vec / length * MathF.Min(length, maxLength) : Vector3.Zero;
    }
}
