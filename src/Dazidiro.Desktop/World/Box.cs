/*
 * Works out axis-aligned bounds, from a mesh's vertices or by joining two boxes, and projects them
 * to a flat rectangle for culling and partial copies.
 */
using System.Numerics;

namespace Dazidiro.Desktop.World;

/// <summary>The space that something takes up, edges along the axes.</summary>
readonly record struct Box(Vector3 Min, Vector3 Max)
{
    public Vector3 Centre => (Min + Max) / 2;
    public float Radius => Vector3.Distance(Min, Max) / 2;

    public Box With(Box other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    /// <summary>What it covers of a picture that is taken with this matrix, -1 to 1 both ways.</summary>
    public (Vector2 Min, Vector2 Max) On(in Matrix4x4 picture)
    {
        // Starts inside out, so the first corner replaces both ends.
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        for (var corner = 0; corner < 8; corner++)
        {
            // The three bits of the number choose the sides: corner 5 is Max.X, Min.Y, Max.Z.
            // Nothing is divided by w, so the matrix must be a parallel projection.
            var seen = Vector3.Transform(new((corner & 1) == 0 ? Min.X : Max.X, (corner & 2) == 0 ? Min.Y : Max.Y, (corner & 4) == 0 ? Min.Z : Max.Z), picture);
            min = Vector2.Min(min, new(seen.X, seen.Y));
            max = Vector2.Max(max, new(seen.X, seen.Y));
        }
        return (min, max);
    }

    public static Box Around(ReadOnlySpan<WorldVertex> vertices)
    {
        // No vertices give a point at the origin, which With would still count in.
        if (vertices.IsEmpty) return default;
        Vector3 min = vertices[0].Place, max = min;
        foreach (var vertex in vertices)
        {
            min = Vector3.Min(min, vertex.Place);
            max = Vector3.Max(max, vertex.Place);
        }
        return new(min, max);
    }
}
