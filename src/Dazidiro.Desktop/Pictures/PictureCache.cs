using System.IO.Compression;
using Dazidiro.Engine.Storage;

namespace Dazidiro.Desktop.Pictures;

/// <summary>
/// Pictures that were taken before, as files in the profile folder. Another build of the game has other models, so it starts
/// afresh. It works beside the main thread.
/// </summary>
sealed class PictureCache
{
    const long RoomForTheGame = 10_000_000; // pictures never take the last of a disk, as savegames need it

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
        catch (Exception e) when (IsOfDisk(e))
        {
            logger.Error("Pictures cannot be kept in {0}", e, all);
        }
    }

    public bool Has(string key) => File.Exists(FileOf(key));

    public Bitmap? Load(string key, int size)
    {
        if (!Has(key)) return null;
        try
        {
            using var file = new ZLibStream(File.OpenRead(FileOf(key)), CompressionMode.Decompress);
            var pixels = new byte[size * size * 4];
            file.ReadExactly(pixels);
            return new(pixels, size);
        }
        catch (Exception e) when (IsOfDisk(e) || e is InvalidDataException)
        {
            return null;
        }
    }

    /// <summary>A picture that finds no room on the disk is taken again next time.</summary>
    public void Save(string key, Bitmap picture)
    {
        var part = FileOf(key) + ".part";
        try
        {
            if (new DriveInfo(folder).AvailableFreeSpace < RoomForTheGame) return;
            using (var file = new ZLibStream(File.Create(part), CompressionLevel.Fastest)) file.Write(picture.Pixels);
            File.Move(part, FileOf(key), overwrite: true);
        }
        catch (Exception e) when (IsOfDisk(e) || e is ArgumentException) // Windows cannot tell the room on a share without a letter
        {
        }
    }

    static bool IsOfDisk(Exception e) => e is IOException or UnauthorizedAccessException;

    string FileOf(string key) => Path.Combine(folder, Uri.EscapeDataString(key));
}
