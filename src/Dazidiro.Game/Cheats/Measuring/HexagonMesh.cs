using System.Numerics;

namespace Dazidiro.Cheats;

/// <summary>A level hexagon that stands on a corner; its opposite sides are 1 apart.</summary>
public static class HexagonMesh
{
    const float Radius = 0.57735026f; // 1 over the root of 3

    static readonly (Vector3 From, Vector3 To)[] Edges = [.. Enumerable.Range(1, 6).Select(number => (Corner(number), Corner(number + 1)))];

    /// <summary>An edge for each <see cref="HexagonDirection"/>.</summary>
    public static IReadOnlyList<(Vector3 From, Vector3 To)> GetWireMesh() => Edges;

    static Vector3 Corner(int number)
    {
        var (sin, cos) = MathF.SinCos(MathF.PI / 3 * number);
        return new Vector3(sin, 0, cos) * Radius;
    }
}
