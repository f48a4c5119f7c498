using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Dazidiro.Desktop.Graphics;

/// <summary>Flat things of every kind, collected back to front and drawn in a handful of calls.</summary>
sealed unsafe class QuadBatch : IDisposable
{
    const int QuadsPerCall = 16384; // as many as 16-bit corner numbers reach

    // In the order in which they mostly lie over each other.
    readonly ShaderProgram[] shaders = [new("Quad"), new("Quad", "PICTURE"), new("Quad", "PICTURE"), new("Quad", "LETTER")];
    readonly VertexStream<QuadVertex> stream = new();
    readonly DrawOrder order = new(kinds: 4);
    readonly List<List<QuadVertex>> layers = [];
    readonly List<QuadVertex> corners = [];
    readonly uint array, numbers;
    Vector2 window;

    public QuadBatch()
    {
        var all = new ushort[QuadsPerCall * 6];
        for (var quad = 0; quad < QuadsPerCall; quad++)
            for (var i = 0; i < 6; i++)
                all[quad * 6 + i] = (ushort)(quad * 4 + i switch { 0 or 3 => 0, 1 => 1, 2 or 4 => 2, _ => 3 });
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        fixed (ushort* data = all) numbers = Rlgl.LoadVertexBufferElement(data, all.Length * sizeof(ushort), false);
        for (uint attribute = 0; attribute < 7; attribute++) Rlgl.EnableVertexAttribute(attribute);
        Rlgl.DisableVertexArray();
    }

    public void Begin(Vector2 window)
    {
        this.window = window;
        order.Begin(window);
        foreach (var layer in layers) layer.Clear();
    }

    /// <summary>What a quad covers of the window.</summary>
    public static (Vector2 Min, Vector2 Max) Bounds(ReadOnlySpan<QuadVertex> quad)
    {
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (ref readonly var corner in quad)
        {
            min = Vector2.Min(min, new(corner.Place.X, corner.Place.Y));
            max = Vector2.Max(max, new(corner.Place.X, corner.Place.Y));
        }
        var clip = quad[0].Clip;
        return (Vector2.Max(min, new(clip.X, clip.Y)), Vector2.Min(max, new(clip.Z, clip.W)));
    }

    /// <summary>Its four corners: left top, left bottom, right bottom, right top.</summary>
    public void Add(ReadOnlySpan<QuadVertex> quad) => Add(quad, new(0, 0, window.X, window.Y));

    /// <summary>The same, unless it lies outside a part of the window: left, top, right, bottom.</summary>
    public void Add(ReadOnlySpan<QuadVertex> quad, Vector4 part)
    {
        var (min, max) = Bounds(quad);
        if (min.X >= max.X || min.Y >= max.Y || min.X >= part.Z || max.X <= part.X || min.Y >= part.W || max.Y <= part.Y) return;

        var layer = order.LayerOf(min, max, quad[0].Kind switch { QuadKind.LargePicture => 1, QuadKind.Picture => 2, QuadKind.Letter => 3, _ => 0 });
        while (layers.Count <= layer) layers.Add([]);
        layers[layer].AddRange(quad);
    }

    /// <summary>Draws what was added since the beginning over what the window shows.</summary>
    public void Draw(uint letters, uint pictures, uint largePictures)
    {
        corners.Clear();
        foreach (var layer in layers) corners.AddRange(CollectionsMarshal.AsSpan(layer));
        if (corners.Count == 0) return;

        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableBackfaceCulling(); // a flipped picture is still one
        Rlgl.EnableVertexArray(array);
        stream.Write(CollectionsMarshal.AsSpan(corners));
        var first = 0;
        for (var layer = 0; layer < layers.Count; first += layers[layer++].Count)
        {
            if (layers[layer].Count == 0) continue;
            var shader = shaders[layer % shaders.Length];
            shader.Use();
            shader.Set("window", window);
            if (shader != shaders[0]) shader.Set("ink", (layer % shaders.Length) switch { 1 => largePictures, 2 => pictures, _ => letters }, slot: 1);
            Draw(first, layers[layer].Count);
        }
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    public void Dispose()
    {
        foreach (var shader in shaders) shader.Dispose();
        stream.Dispose();
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(numbers);
    }

    static void Draw(int first, int count)
    {
        for (var done = 0; done < count; done += QuadsPerCall * 4)
        {
            QuadVertex.Describe(first + done);
            Rlgl.DrawVertexArrayElements(0, Math.Min(count - done, QuadsPerCall * 4) / 4 * 6, null);
            DrawCalls.Count++;
        }
    }
}
