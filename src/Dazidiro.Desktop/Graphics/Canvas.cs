using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Dazidiro.Desktop.Graphics;

/// <summary>A picture beside the window that can be drawn on, with a depth for each pixel and any number of colours.</summary>
sealed unsafe partial class Canvas : IDisposable
{
    const uint ReadFrom = 0x8CA8, WriteTo = 0x8CA9;
    const int ColourBits = 0x4000, DepthBits = 0x100;

    readonly uint id;
    readonly int width, height;

    public Canvas(int width, int height, int colours)
    {
        (this.width, this.height) = (width, height);
        id = Rlgl.LoadFramebuffer();
        Depth = Rlgl.LoadTextureDepth(width, height, false);
        Rlgl.FramebufferAttach(id, Depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        Colours = new uint[colours];
        for (var i = 0; i < colours; i++)
        {
            Colours[i] = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
            Rlgl.FramebufferAttach(id, Colours[i], FramebufferAttachType.ColorChannel0 + i, FramebufferAttachTextureType.Texture2D, 0);
        }
        Rlgl.EnableFramebuffer(id); // attaching has let go of it
        if (colours > 1) Rlgl.ActiveDrawBuffers(colours);
        Rlgl.DisableFramebuffer();
    }

    public uint Depth { get; }
    public uint[] Colours { get; }

    /// <summary>From here on everything is drawn on it.</summary>
    public void Begin(bool clear)
    {
        Rlgl.EnableFramebuffer(id);
        Rlgl.Viewport(0, 0, width, height);
        if (clear) Rlgl.ClearScreenBuffers();
    }

    public static void End() => Rlgl.DisableFramebuffer();

    /// <summary>The first colour and the depth, to one of the same size.</summary>
    public void CopyTo(Canvas other) => CopyTo(other, -Vector2.One, Vector2.One);

    /// <summary>Only a part, from left bottom to right top; the whole goes from -1 to 1.</summary>
    public void CopyTo(Canvas other, Vector2 min, Vector2 max) => Copy(other.id, Colours.Length > 0 ? ColourBits | DepthBits : DepthBits, min, max);

    /// <summary>The first colour, to a window of the same size.</summary>
    public void CopyToWindow() => Copy(0, ColourBits, -Vector2.One, Vector2.One);

    public void Dispose()
    {
        foreach (var colour in Colours) Rlgl.UnloadTexture(colour);
        Rlgl.UnloadFramebuffer(id); // and the depth with it
    }

    void Copy(uint target, int bits, Vector2 min, Vector2 max)
    {
        int left = Pixel(min.X, width), right = Pixel(max.X, width), bottom = Pixel(min.Y, height), top = Pixel(max.Y, height);
        Rlgl.BindFramebuffer(ReadFrom, id);
        Rlgl.BindFramebuffer(WriteTo, target);
        BlitFramebuffer(left, bottom, right, top, left, bottom, right, top, bits);
        Rlgl.DisableFramebuffer();
    }

    static int Pixel(float place, int count) => Math.Clamp((int)MathF.Round((place + 1) / 2 * count), 0, count);

    // The binding of this one lost its parameters.
    [LibraryImport("raylib", EntryPoint = "rlBlitFramebuffer")]
    private static partial void BlitFramebuffer(int fromLeft, int fromBottom, int fromRight, int fromTop, int toLeft, int toBottom, int toRight, int toTop, int buffers);
}
