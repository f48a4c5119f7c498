using System.Numerics;

namespace Dazidiro.Engine.Meshes;

/// <summary>A level hexagon that stands on a corner; its opposite sides are 1 apart.</summary>
public static class HexagonMesh
{
    const float Radius = 0.57735026f; // 1 over the root of 3

    static MeshData? generatedWireMesh;

    /// <summary>Its outline: flat triangles, whose first two corners are the ends of an edge. Made once.</summary>
    public static MeshData GetWireMesh() => generatedWireMesh ??= Of([.. Enumerable.Range(0, 6).SelectMany(k => new[] { k, k + 1, k + 1 })]);

    static MeshData Of(int[] corners) => new(Array.ConvertAll(corners, k =>
    {
        var (sin, cos) = MathF.SinCos(MathF.PI / 3 * k);
        return new Vector3(sin, 0, cos) * Radius;
    }), Array.ConvertAll(corners, _ => Vector3.UnitY), new uint[corners.Length]);
}
