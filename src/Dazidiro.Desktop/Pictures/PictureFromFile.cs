/*
 * Decodes a picture file through Raylib, fits its longer side to the square, pads the rest with
 * clear pixels and returns it with alpha multiplied in.
 */
using Raylib_cs;

namespace Dazidiro.Desktop.Pictures;

/// <summary>A picture that somebody sent, put in the middle of a square.</summary>
static unsafe class PictureFromFile
{
    /// <returns>Null if it cannot be read.</returns>
    public static Bitmap? Load(string path, int size)
    {
        var image = Raylib.LoadImage(path);
        if (image.Data is null) return null;
        try
        {
            Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8A8);
            var scale = (float)size / Math.Max(image.Width, image.Height);
            // For size 192, 400 by 100 becomes 192 by 48; a very thin picture still keeps one
            // pixel.
            Raylib.ImageResize(ref image, Math.Max(1, (int)(image.Width * scale)), Math.Max(1, (int)(image.Height * scale)));
            Raylib.ImageAlphaPremultiply(ref image);
            Raylib.ImageResizeCanvas(ref image, size, size, (size - image.Width) / 2, (size - image.Height) / 2, Color.Blank);
            // Copied out, because the image's own memory is freed below.
            return new(new ReadOnlySpan<byte>(image.Data, size * size * 4).ToArray(), size);
        }
        finally
        {
            Raylib.UnloadImage(image);
        }
    }
}
