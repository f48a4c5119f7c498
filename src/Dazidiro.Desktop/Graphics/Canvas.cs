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
    public void CopyTo(Canvas other) => Copy(other.id, Colours.Length > 0 ? ColourBits | DepthBits : DepthBits);

    /// <summary>The first colour, to a window of the same size.</summary>
    public void CopyToWindow() => Copy(0, ColourBits);

    public void Dispose()
    {
        foreach (var colour in Colours) Rlgl.UnloadTexture(colour);
        Rlgl.UnloadFramebuffer(id); // and the depth with it
    }

    void Copy(uint target, int bits)
    {
        Rlgl.BindFramebuffer(ReadFrom, id);
        Rlgl.BindFramebuffer(WriteTo, target);
        BlitFramebuffer(0, 0, width, height, 0, 0, width, height, bits);
        Rlgl.DisableFramebuffer();
    }

    // The binding of this one lost its parameters.
    [LibraryImport("raylib", EntryPoint = "rlBlitFramebuffer")]
    private static partial void BlitFramebuffer(int fromX, int fromY, int fromWidth, int fromHeight, int toX, int toY, int toWidth, int toHeight, int buffers);
}
