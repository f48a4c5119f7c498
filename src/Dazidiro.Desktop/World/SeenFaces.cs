/*
 * Draws the triangles in software from each direction into a depth buffer and a buffer of face
 * numbers. A face counts as seen if it still owns a pixel once all are painted for that look. The
 * marks add up over the looks and come back as ascending face numbers.
 */
using System.Buffers;
using System.Numerics;

namespace Dazidiro.Desktop.World;

/// <summary>Finds out which triangles can be seen from some sides, and which only lie behind others.</summary>
static class SeenFaces
{
    /// <param name="corners">Three for each triangle.</param>
    /// <param name="looks">Directions in which somebody looks.</param>
    /// <param name="pixel">In units: what is smaller may be missed.</param>
    /// <returns>The number of each triangle that shows.</returns>
    public static int[] Find(Vector3[] corners, IEnumerable<Vector3> looks, float pixel)
    {
        if (corners.Length == 0) return [];
        Vector3 min = corners.Aggregate(Vector3.Min), max = corners.Aggregate(Vector3.Max);
        // Half the box's diagonal fits the mesh from any direction, and one more pixel keeps the
        // rounding inside, so Paint needs no bounds checks. A diagonal of 10 with pixel 0.5 gives
        // 10 + 1 = 11, so the picture is 22 wide.
        var half = (Vector3.Distance(min, max) / 2 / pixel).Ceiling() + 1;
        var wide = half * 2;
        var depths = ArrayPool<float>.Shared.Rent(wide * wide);
        var faces = ArrayPool<int>.Shared.Rent(wide * wide);
        var seen = new bool[corners.Length / 3];
        foreach (var look in looks)
        {
            var picture = Matrix4x4.CreateLookTo((min + max) / 2, look, Vector3.UnitY)
                * Matrix4x4.CreateScale(1 / pixel) * Matrix4x4.CreateTranslation(half, half, 0);
            // Rented arrays may hold old values and be longer than asked, so only the used part is
            // reset and read.
            Array.Fill(depths, float.MinValue, 0, wide * wide);
            Array.Fill(faces, -1, 0, wide * wide);
            for (var face = 0; face < seen.Length; face++)
                Paint(Vector3.Transform(corners[face * 3], picture), Vector3.Transform(corners[face * 3 + 1], picture),
                    Vector3.Transform(corners[face * 3 + 2], picture), face);
            foreach (var face in faces.AsSpan(0, wide * wide))
                if (face >= 0) seen[face] = true;
        }
        ArrayPool<float>.Shared.Return(depths);
        ArrayPool<int>.Shared.Return(faces);
        return [.. Enumerable.Range(0, seen.Length).Where(face => seen[face])];

        void Paint(Vector3 a, Vector3 b, Vector3 c, int face)
        {
            // Twice the signed area: positive if the corners run counter-clockwise in the picture.
            // Edge-on triangles give 0 and are skipped too, before anything is divided by it.
            var area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
            if (area <= 0) return; // its back
            int left = (int)MathF.Min(a.X, MathF.Min(b.X, c.X)), right = (int)MathF.Max(a.X, MathF.Max(b.X, c.X));
            int bottom = (int)MathF.Min(a.Y, MathF.Min(b.Y, c.Y)), top = (int)MathF.Max(a.Y, MathF.Max(b.Y, c.Y));
            for (var y = bottom; y <= top; y++)
                for (var x = left; x <= right; x++)
                {
                    float px = x + 0.5f, py = y + 0.5f;
                    // Shares of a and b at the pixel's centre; c has the rest. A negative share
                    // means that the centre lies outside.
                    var u = ((b.X - px) * (c.Y - py) - (b.Y - py) * (c.X - px)) / area;
                    var v = ((c.X - px) * (a.Y - py) - (c.Y - py) * (a.X - px)) / area;
                    if (u < 0 || v < 0 || u + v > 1) continue;
                    var depth = u * a.Z + v * b.Z + (1 - u - v) * c.Z;
                    var place = y * wide + x;
                    // The view looks along negative Z, so the greater depth is nearer. At equal
                    // depth the earlier face stays.
                    if (depth <= depths[place]) continue;
                    (depths[place], faces[place]) = (depth, face);
                }
        }
    }
}
