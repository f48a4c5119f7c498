using System.Numerics;

namespace Dazidiro.Engine.Meshes;

/// <summary>
/// A flat ring of fog: clear up to its hole, thicker from there on, and whole to its outer edge. Lengths are world units.
/// </summary>
public sealed class FogMeshGenerator(ILogger? logger = null)
{
    const int Rings = 3;

    public enum Shape
    {
        Circle,
        Square,
    }

    public Shape Form { get; init; } = Shape.Circle;
    public int Segments { get; init; } = 16;
    public float HoleRadius { get; init; } = 50;
    public float FadeInLength { get; init; } = 40;
    public float ExtensionLength { get; init; } = 100;

    /// <summary>Null for a shape that there is not.</summary>
    public FogMesh? Generate() => Form switch { Shape.Circle => Circle(), Shape.Square => Square(), _ => null };

    float[] Radii => [HoleRadius, HoleRadius + FadeInLength, HoleRadius + FadeInLength + ExtensionLength];

    FogMesh Circle()
    {
        var corners = new List<Vector3>();
        var triangles = new List<int>();
        for (var segment = 0; segment < Segments; segment++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau / Segments * segment);
            foreach (var radius in Radii) corners.Add(new(radius * cos, 0, radius * sin));
            foreach (var corner in (ReadOnlySpan<int>)[0, 3, 4, 0, 4, 1, 1, 4, 5, 1, 5, 2])
                triangles.Add((Rings * segment + corner) % (Rings * Segments));
        }
        return new("Fog_Circle", [.. corners], [.. corners.Select((_, i) => i % Rings == 0 ? 0f : 1)], [.. triangles]);
    }

    FogMesh Square()
    {
        var count = Segments;
        if (count % 4 != 0)
        {
            logger?.Warning("Segment count must be a multiple of 4 for square mesh. Auto-adjusting.");
            count = (count + 3) / 4 * 4;
        }
        var corners = new List<Vector3>();
        foreach (var half in Radii)
            for (var side = 0; side < 4; side++)
                for (var i = 0; i < count / 4; i++)
                {
                    var along = i / (count / 4f) * 2 * half - half;
                    corners.Add(side switch { 0 => new(along, 0, -half), 1 => new(half, 0, along), 2 => new(-along, 0, half), _ => new(-half, 0, -along) });
                }
        var triangles = new List<int>();
        for (var i = 0; i < count; i++)
            foreach (var ring in (ReadOnlySpan<int>)[0, count])
            {
                var (a, b) = (i + ring, (i + 1) % count + ring);
                triangles.AddRange([a, b + count, a + count, a, b, b + count]);
            }
        return new("Fog_Square", [.. corners], [.. corners.Select((_, i) => i < count ? 0f : 1)], [.. triangles]);
    }
}

/// <param name="Name">Of its kind.</param>
/// <param name="Corners">Round the origin, all on one height.</param>
/// <param name="Density">Of each corner, from 0 to 1.</param>
/// <param name="Triangles">Three corner numbers for each.</param>
public sealed record FogMesh(string Name, Vector3[] Corners, float[] Density, int[] Triangles);
