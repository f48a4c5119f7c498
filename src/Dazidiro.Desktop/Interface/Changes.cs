using System.Numerics;
using System.Runtime.InteropServices;
using Dazidiro.Desktop.Graphics;

namespace Dazidiro.Desktop.Interface;

/// <summary>Finds the parts of a window in which two frames differ: a few rectangles (left, top, right, bottom) that hold all of it.</summary>
sealed class Changes
{
    const int MostParts = 8;

    readonly List<Vector4> parts = [];

    /// <param name="before">Four corners for each quad; empty if nothing is known.</param>
    /// <param name="now">The same for the new frame.</param>
    /// <param name="window">Its size in pixels.</param>
    /// <param name="picturesTurned">Large pictures show something else, though they are where they were.</param>
    public IReadOnlyList<Vector4> Find(List<QuadVertex> before, List<QuadVertex> now, Vector2 window, bool picturesTurned)
    {
        parts.Clear();
        if (before.Count == 0)
        {
            parts.Add(new(0, 0, window.X, window.Y));
            return parts;
        }
        ReadOnlySpan<QuadVertex> old = CollectionsMarshal.AsSpan(before), fresh = CollectionsMarshal.AsSpan(now);
        // What has come or gone lies between a beginning and an end that both frames share.
        var (shared, first) = (Math.Min(old.Length, fresh.Length), 0);
        while (first < shared && AreSame(old, fresh, first, first)) first += 4;
        var last = 0;
        while (last < shared - first && AreSame(old, fresh, old.Length - last - 4, fresh.Length - last - 4)) last += 4;
        for (var i = first; i < Math.Max(old.Length, fresh.Length) - last; i += 4)
        {
            if (old.Length == fresh.Length && AreSame(old, fresh, i, i)) continue;
            if (i < old.Length - last) Add(old.Slice(i, 4), window);
            if (i < fresh.Length - last) Add(fresh.Slice(i, 4), window);
        }
        if (picturesTurned)
            for (var i = 0; i < fresh.Length; i += 4)
                if (fresh[i].Kind == QuadKind.LargePicture) Add(fresh.Slice(i, 4), window);
        return parts;
    }

    static bool AreSame(ReadOnlySpan<QuadVertex> old, ReadOnlySpan<QuadVertex> fresh, int i, int j) =>
        MemoryMarshal.AsBytes(old.Slice(i, 4)).SequenceEqual(MemoryMarshal.AsBytes(fresh.Slice(j, 4)));

    void Add(ReadOnlySpan<QuadVertex> quad, Vector2 window)
    {
        var (min, max) = QuadBatch.Bounds(quad);
        min = Vector2.Max(new(MathF.Floor(min.X), MathF.Floor(min.Y)), default);
        max = Vector2.Min(new(MathF.Ceiling(max.X), MathF.Ceiling(max.Y)), window);
        if (min.X >= max.X || min.Y >= max.Y) return;
        var part = new Vector4(min, max.X, max.Y);
        // Parts that cost less as one become one, which may then reach a third.
        while (Nearest(part) is var (near, growth) && near >= 0 && (growth <= 0 || parts.Count == MostParts))
        {
            part = Around(part, parts[near]);
            parts.RemoveAt(near);
        }
        parts.Add(part);
    }

    /// <summary>With which one it would grow least, and by how many pixels both together.</summary>
    (int Index, float Growth) Nearest(Vector4 part)
    {
        var best = (Index: -1, Growth: float.MaxValue);
        for (var i = 0; i < parts.Count; i++)
            if (Area(Around(part, parts[i])) - Area(part) - Area(parts[i]) is var growth && growth < best.Growth) best = (i, growth);
        return best;
    }

    static Vector4 Around(Vector4 a, Vector4 b) => new(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y), MathF.Max(a.Z, b.Z), MathF.Max(a.W, b.W));

    static float Area(Vector4 part) => (part.Z - part.X) * (part.W - part.Y);
}
