using Dazidiro.Engine.Storage;
using Raylib_cs;

namespace Dazidiro.Desktop.Pictures;

/// <summary>Pictures that were taken before, as files in the profile folder. Another build of the game has other models, so it starts afresh.</summary>
sealed unsafe class PictureCache
{
    readonly string folder;

    public PictureCache(ProfileFolder profile, ILogger logger)
    {
        var all = profile.File("pictures");
        folder = Path.Combine(all, typeof(PictureCache).Module.ModuleVersionId.ToString("N"));
        try
        {
            if (Directory.Exists(all) && !Directory.Exists(folder)) Directory.Delete(all, recursive: true);
            Directory.CreateDirectory(folder);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            logger.Error("Pictures cannot be kept in {0}", e, all);
        }
    }

    public Bitmap? Load(string key, int size)
    {
        if (!File.Exists(FileOf(key))) return null;
        var image = Raylib.LoadImage(FileOf(key));
        try
        {
            return image.Data is not null && image.Width == size && image.Height == size && image.Format == PixelFormat.UncompressedR8G8B8A8
                ? new(new ReadOnlySpan<byte>(image.Data, size * size * 4).ToArray(), size) : null;
        }
        finally
        {
            Raylib.UnloadImage(image);
        }
    }

    public void Save(string key, Bitmap picture)
    {
        fixed (byte* pixels = picture.Pixels)
            Raylib.ExportImage(new() { Data = pixels, Width = picture.Size, Height = picture.Size, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 },
                FileOf(key));
    }

    string FileOf(string key) => Path.Combine(folder, Uri.EscapeDataString(key) + ".png");
}
