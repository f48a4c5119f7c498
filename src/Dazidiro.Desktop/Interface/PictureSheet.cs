using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Desktop.Pictures;
using Raylib_cs;

namespace Dazidiro.Desktop.Interface;

/// <summary>Many pictures in one texture.</summary>
sealed unsafe class PictureSheet : IDisposable
{
    readonly int side;
    readonly Shelves shelves;
    readonly uint framebuffer = Rlgl.LoadFramebuffer();

    public PictureSheet(int side)
    {
        (this.side, shelves) = (side, new(side, side));
        Texture = Rlgl.LoadTexture(null, side, side, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(Texture, 0x2801, 0x2601);
        Rlgl.TextureParameters(Texture, 0x2800, 0x2601);
        Rlgl.FramebufferAttach(framebuffer, Texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Clear();
    }

    public uint Texture { get; }

    /// <summary>The place of the picture (left, top, right, bottom from 0 to 1), or null if there is no room left.</summary>
    public Vector4? Add(Bitmap picture)
    {
        if (Reserve(picture.Size) is not { } place) return null;
        fixed (byte* pixels = picture.Pixels) Rlgl.UpdateTexture(Texture, Pixel(place.X), Pixel(place.Y), picture.Size, picture.Size,
            PixelFormat.UncompressedR8G8B8A8, pixels);
        return place;
    }

    /// <summary>Room for a picture that is drawn later.</summary>
    public Vector4? Reserve(int size) => shelves.Place(size + 1, size + 1) is var (x, y) ? new Vector4(x, y, x + size, y + size) / side : null;

    public void Draw(Canvas picture, Vector4 place) => picture.CopyTo(framebuffer, Pixel(place.X), Pixel(place.Y));

    /// <summary>A picture of another sheet, in the room that was reserved for it.</summary>
    public void Copy(PictureSheet other, Vector4 from, Vector4 place) => Canvas.Copy(other.framebuffer, other.Pixel(from.X), other.Pixel(from.Y),
        framebuffer, Pixel(place.X), Pixel(place.Y), Pixel(place.Z - place.X));

    /// <summary>Nothing may lie in the gaps between the pictures, or it would show as a hairline at their edge.</summary>
    void Clear()
    {
        const int rows = 64;
        var empty = new byte[side * rows * 4];
        fixed (byte* pixels = empty)
            for (var y = 0; y < side; y += rows)
                Rlgl.UpdateTexture(Texture, 0, y, side, Math.Min(rows, side - y), PixelFormat.UncompressedR8G8B8A8, pixels);
    }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(framebuffer);
        Rlgl.UnloadTexture(Texture);
    }

    int Pixel(float place) => (int)MathF.Round(place * side);
}
