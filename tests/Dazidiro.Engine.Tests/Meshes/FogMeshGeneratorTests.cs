/*
 * Checks the flat ring of fog that surrounds a clear hole, as a circle and as a square. The
 * generator's counts, densities and total area are compared with what three rings of corners
 * joined by two bands of triangles must give.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Engine.Tests;

public class FogMeshGeneratorTests
{
    [Theory]
    [InlineData(FogMeshGenerator.Shape.Circle, 16, 48)]
    [InlineData(FogMeshGenerator.Shape.Square, 16, 48)]
    [InlineData(FogMeshGenerator.Shape.Square, 6, 24)] // two on each side
    public void Fog_is_clear_at_its_hole_and_closes_all_round(FogMeshGenerator.Shape shape, int segments, int corners)
    {
        var mesh = new FogMeshGenerator { Form = shape, Segments = segments }.Generate()!;
        Assert.Equal(corners, mesh.Corners.Length);
        // With n corners to a ring, two bands of n quads are 4n triangles or 12n indices, four
        // times the 3n corners.
        Assert.Equal(corners * 4, mesh.Triangles.Length);
        Assert.Equal(corners / 3, mesh.Density.Count(density => density == 0));
        // The corners of the square hole are 50 * 1.414 = 70.7 from the middle, so 72 still counts
        // them as inside.
        Assert.All(mesh.Corners.Zip(mesh.Density), corner => Assert.Equal(corner.First.Length() < 72 ? 0 : 1, corner.Second));

        // The whole is as large as its outer edge without the hole: nothing is missing, nothing lies twice.
        var n = corners / 3;
        var area = mesh.Triangles.Chunk(3)
            .Sum(t => Vector3.Cross(mesh.Corners[t[1]] - mesh.Corners[t[0]], mesh.Corners[t[2]] - mesh.Corners[t[0]]).Length() / 2);
        float Disc(float radius) => shape == FogMeshGenerator.Shape.Square ? 4 * radius * radius : n / 2f * radius * radius * MathF.Sin(MathF.Tau / n);
        Assert.Equal(Disc(190) - Disc(50), area, Disc(190) * 0.001f);
    }
}
