using System.Numerics;

namespace Dazidiro.Levels;

/// <summary>A line over the ground with rounded corners, on which places are told by the distance from its start.</summary>
public sealed class RoadLine
{
    const float ArcStep = MathF.PI / 6;

    readonly Vector2[] points;
    readonly float[] distances;

    /// <param name="closed">The end leads back to the start; the first point is no corner then and should lie on a straight.</param>
    public RoadLine(IReadOnlyList<Vector2> line, float corner, bool closed = false)
    {
        var rounded = new List<Vector2> { line[0] };
        for (var i = 1; i < line.Count - (closed ? 0 : 1); i++)
            Round(rounded, line[i - 1], line[i], line[(i + 1) % line.Count], corner);
        rounded.Add(closed ? line[0] : line[^1]);

        // Where two corners meet, the end of one is the start of the other.
        points = [.. rounded.Where((point, i) => i == 0 || Vector2.DistanceSquared(point, rounded[i - 1]) > 1e-4f)];
        distances = new float[points.Length];
        for (var i = 1; i < points.Length; i++) distances[i] = distances[i - 1] + Vector2.Distance(points[i - 1], points[i]);
    }

    public IReadOnlyList<Vector2> Points => points;

    /// <summary>How far from the start each of the points lies.</summary>
    public IReadOnlyList<float> Distances => distances;
    public float Length => distances[^1];

    public Vector2 At(float distance)
    {
        var i = Segment(distance);
        return Vector2.Lerp(points[i], points[i + 1], (distance - distances[i]) / (distances[i + 1] - distances[i]));
    }

    /// <summary>Of length 1.</summary>
    public Vector2 Direction(float distance)
    {
        var i = Segment(distance);
        return Vector2.Normalize(points[i + 1] - points[i]);
    }

    /// <summary>The place on the line that is nearest to a point, by its distance from the start.</summary>
    public float Nearest(Vector2 point)
    {
        var (best, nearest) = (0f, float.MaxValue);
        for (var i = 0; i + 1 < points.Length; i++)
        {
            var along = points[i + 1] - points[i];
            var part = Math.Clamp(Vector2.Dot(point - points[i], along) / along.LengthSquared(), 0, 1);
            var away = Vector2.DistanceSquared(point, points[i] + along * part);
            if (away >= nearest) continue;
            (best, nearest) = (distances[i] + along.Length() * part, away);
        }
        return best;
    }

    int Segment(float distance)
    {
        var i = Array.BinarySearch(distances, distance);
        return Math.Clamp(i >= 0 ? i : ~i - 1, 0, points.Length - 2);
    }

    static void Round(List<Vector2> line, Vector2 before, Vector2 corner, Vector2 after, float radius)
    {
        var (back, forth) = (Vector2.Normalize(before - corner), Vector2.Normalize(after - corner));
        var half = MathF.Acos(Math.Clamp(Vector2.Dot(back, forth), -1, 1)) / 2;
        if (half > 1.5f || radius <= 0)
        {
            line.Add(corner);
            return;
        }
        // Two corners share the straight between them.
        var room = MathF.Min(Vector2.Distance(before, corner), Vector2.Distance(after, corner)) / 2;
        var reach = MathF.Min(radius / MathF.Tan(half), room);
        radius = reach * MathF.Tan(half);
        var centre = corner + Vector2.Normalize(back + forth) * (radius / MathF.Sin(half));
        var (from, to) = (corner + back * reach - centre, corner + forth * reach - centre);
        var turn = MathF.Atan2(from.X * to.Y - from.Y * to.X, Vector2.Dot(from, to));
        var steps = Math.Max(1, (MathF.Abs(turn) / ArcStep).Ceiling());
        for (var i = 0; i <= steps; i++) line.Add(centre + Vector2.Transform(from, Matrix3x2.CreateRotation(turn * i / steps)));
    }
}
