using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Dazidiro.Desktop.Graphics;

/// <summary>Flat things of every kind, collected back to front and drawn in one call (or one for each 16384 of them).</summary>
sealed unsafe class QuadBatch : IDisposable
{
    const int QuadsPerCall = 16384; // as many as 16-bit corner numbers reach

    readonly ShaderProgram shader = new("Quad");
    readonly VertexStream<QuadVertex> stream = new();
    readonly List<QuadVertex> corners = [];
    readonly uint array, order;

    public QuadBatch()
    {
        var numbers = new ushort[QuadsPerCall * 6];
        for (var quad = 0; quad < QuadsPerCall; quad++)
            for (var i = 0; i < 6; i++)
                numbers[quad * 6 + i] = (ushort)(quad * 4 + i switch { 0 or 3 => 0, 1 => 1, 2 or 4 => 2, _ => 3 });
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        fixed (ushort* data = numbers) order = Rlgl.LoadVertexBufferElement(data, numbers.Length * sizeof(ushort), false);
        for (uint attribute = 0; attribute < 8; attribute++) Rlgl.EnableVertexAttribute(attribute);
        Rlgl.DisableVertexArray();
    }

    /// <summary>The four corners of the next quad, left top first and round, to be filled in.</summary>
    public Span<QuadVertex> Add()
    {
        var start = corners.Count;
        CollectionsMarshal.SetCount(corners, start + 4);
        return CollectionsMarshal.AsSpan(corners).Slice(start, 4);
    }

    /// <summary>Draws what was added since the last time over what the window shows.</summary>
    public void Draw(Vector2 window, uint letters, uint pictures)
    {
        if (corners.Count == 0) return;
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableBackfaceCulling(); // a flipped picture is still one
        Rlgl.EnableVertexArray(array);
        stream.Write(CollectionsMarshal.AsSpan(corners));
        shader.Use();
        shader.Set("window", window);
        shader.Set("letters", letters, slot: 1);
        shader.Set("pictures", pictures, slot: 2);
        for (var first = 0; first < corners.Count; first += QuadsPerCall * 4)
        {
            Describe(first * sizeof(QuadVertex));
            Rlgl.DrawVertexArrayElements(0, Math.Min(corners.Count - first, QuadsPerCall * 4) / 4 * 6, null);
            DrawCalls.Count++;
        }
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        corners.Clear();
    }

    public void Dispose()
    {
        shader.Dispose();
        stream.Dispose();
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(order);
    }

    static void Describe(int offset)
    {
        uint attribute = 0;
        Floats(3);
        Floats(2);
        Floats(2);
        Colour();
        Colour();
        Floats(4);
        Floats(4);
        Floats(2);

        void Floats(int count)
        {
            Rlgl.SetVertexAttribute(attribute++, count, VertexType.Float, false, sizeof(QuadVertex), offset);
            offset += count * sizeof(float);
        }

        void Colour()
        {
            Rlgl.SetVertexAttribute(attribute++, 4, VertexType.Byte, true, sizeof(QuadVertex), offset);
            offset += 4;
        }
    }
}
