using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Dazidiro.Desktop.Graphics;

/// <summary>
/// Vertex data that is new in every frame. It goes round three buffers, so that the graphics card may still read the
/// last frame's while the next is written.
/// </summary>
sealed unsafe class VertexStream<T> : IDisposable where T : unmanaged
{
    const int Buffers = 3;

    readonly uint[] ids = new uint[Buffers];
    readonly int[] capacities = new int[Buffers];
    int current;

    /// <summary>Leaves the filled buffer bound, ready for vertex attributes to point into it.</summary>
    public void Write(ReadOnlySpan<T> items)
    {
        current = (current + 1) % Buffers;
        if (capacities[current] < items.Length) Grow(items.Length);
        fixed (T* data = items) Rlgl.UpdateVertexBuffer(ids[current], data, items.Length * Unsafe.SizeOf<T>(), 0);
        Bind();
    }

    public void Bind() => Rlgl.EnableVertexBuffer(ids[current]);

    public void Dispose()
    {
        foreach (var id in ids)
            if (id != 0)
                Rlgl.UnloadVertexBuffer(id);
    }

    void Grow(int atLeast)
    {
        if (ids[current] != 0) Rlgl.UnloadVertexBuffer(ids[current]);
        capacities[current] = Math.Max(64, atLeast + atLeast / 2);
        ids[current] = Rlgl.LoadVertexBuffer(null, capacities[current] * Unsafe.SizeOf<T>(), true);
    }
}
