using System.Numerics;

namespace Dazidiro.Cheats;

/// <summary>A level hexagon that stands on a corner; its opposite sides are 1 apart.</summary>
public static class HexagonMesh
{
    const float Radius = 0.57735026f; // 1 over the root of 3

    static readonly (Vector3 From, Vector3 To)[] Edges = [.. Enumerable.Range(1, 6).Select(number => (Corner(number), Corner(number + 1)))];

    static readonly (Vector3 From, Vector3 To)[][] Outlines =
        [.. Enumerable.Range(0, 1 << Edges.Length).Select(neighbours => Edges.Where((_, side) => (neighbours & Bit((HexagonDirection)side)) == 0).ToArray())];

    /// <summary>An edge for each <see cref="HexagonDirection"/>.</summary>
    public static IReadOnlyList<(Vector3 From, Vector3 To)> GetWireMesh() => Edges;

    /// <summary>The edges behind which it goes no further.</summary>
    /// <param name="neighbours">From <see cref="HexagonalGridExtensions.GetNeighborhoodBinaryIndex"/>.</param>
    public static IReadOnlyList<(Vector3 From, Vector3 To)> GetOutline(int neighbours) => Outlines[neighbours];

    static int Bit(HexagonDirection side) => default(GridPosition).GetNeighborhoodBinaryIndex([default(GridPosition).GetNeighbour(side)]);

    static Vector3 Corner(int number)
    {
        var (sin, cos) = MathF.SinCos(MathF.PI / 3 * number);
        return new Vector3(sin, 0, cos) * Radius;
    }
}
