/*
 * Uploads a mesh once and draws it instanced. The constructor fixes the layout of the vertices in
 * a vertex array, while Draw points the remaining attributes at the instance stream, which must
 * have been filled before. Dispose frees both the array and the vertex buffer.
 */
using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Raylib_cs;

namespace Dazidiro.Desktop.World;

/// <summary>Triangles on the graphics card, drawn as many times in one call as there are instances.</summary>
sealed unsafe class GpuMesh : IDisposable
{
    const uint FirstInstanceAttribute = 3, TintAttribute = 6, StrideAttribute = 7;

    readonly uint array, buffer;
    readonly int corners;

    public GpuMesh(ReadOnlySpan<WorldVertex> vertices)
    {
        corners = vertices.Length;
        Bounds = Box.Around(vertices);
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        fixed (WorldVertex* data = vertices) buffer = Rlgl.LoadVertexBuffer(data, corners * sizeof(WorldVertex), false);
        // These calls record the buffer just loaded, so they must follow it while the array is
        // bound: place at byte 0, three signed bytes at 12, colour at 16.
        Rlgl.SetVertexAttribute(0, 3, VertexType.Float, false, sizeof(WorldVertex), 0);
        Rlgl.SetVertexAttribute(1, 3, VertexType.SignedByte, true, sizeof(WorldVertex), 12);
        Rlgl.SetVertexAttribute(2, 4, VertexType.Byte, true, sizeof(WorldVertex), 16);
        for (uint attribute = 0; attribute <= StrideAttribute; attribute++)
        {
            Rlgl.EnableVertexAttribute(attribute);
            // Divisor 1 moves these attributes on once for each instance, not for each corner.
            if (attribute >= FirstInstanceAttribute) Rlgl.SetVertexAttributeDivisor(attribute, 1);
        }
        Rlgl.DisableVertexArray();
    }

    /// <summary>In the mesh's own space.</summary>
    public Box Bounds { get; }

    public void Draw(VertexStream<WorldInstance> instances, int first, int count)
    {
        Rlgl.EnableVertexArray(array);
        instances.Bind();
        // The first instance is chosen by shifting the attribute pointers, so they are set anew in
        // each draw: rows at bytes 0, 16 and 32 of an instance, tint at 48, stride at 52.
        var start = first * sizeof(WorldInstance);
        for (var row = 0; row < 3; row++)
            Rlgl.SetVertexAttribute(FirstInstanceAttribute + (uint)row, 4, VertexType.Float, false, sizeof(WorldInstance), start + row * sizeof(Vector4));
        Rlgl.SetVertexAttribute(TintAttribute, 4, VertexType.Byte, true, sizeof(WorldInstance), start + 3 * sizeof(Vector4));
        Rlgl.SetVertexAttribute(StrideAttribute, 1, VertexType.Float, false, sizeof(WorldInstance), start + 3 * sizeof(Vector4) + sizeof(uint));
        Rlgl.DrawVertexArrayInstanced(0, corners, count);
        DrawCalls.Count++;
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(buffer);
    }
}
