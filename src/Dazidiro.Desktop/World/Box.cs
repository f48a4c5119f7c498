using System.Numerics;

namespace Dazidiro.Desktop.World;

/// <summary>The space that something takes up, edges along the axes.</summary>
readonly record struct Box(Vector3 Min, Vector3 Max)
{
    public Vector3 Centre => (Min + Max) / 2;
    public float Radius => Vector3.Distance(Min, Max) / 2;

    public static Box Around(ReadOnlySpan<WorldVertex> vertices)
    {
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
