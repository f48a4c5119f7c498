using System.Formats.Tar;
using System.IO.Compression;
using Newtonsoft.Json;

namespace Dazidiro.Shop;

/// <summary>Unpacks pictures that are sent as phones take them: an archive with the blocks of a texture and a note of its size.</summary>
public static class RemoteTextureDecompressor
{
    const string BlocksExtension = ".pkm", NoteExtension = ".json";
    const int MostBytes = PictureFile.MaxSide * PictureFile.MaxSide; // a pixel takes one
    const int MostBytesOfArchive = 4 * MostBytes; // the same picture may lie in it for other devices

    /// <returns>The same picture as a PNG.</returns>
    /// <exception cref="InvalidDataException">It is no such archive.</exception>
    public static byte[] Decompress(byte[] rawArchive)
    {
        var files = Unpack(rawArchive);
        if (!files.TryGetValue(NoteExtension, out var note))
            throw new InvalidDataException($"Incorrect compressed texture package format, {NoteExtension} not found");
        if (!files.TryGetValue(BlocksExtension, out var blocks))
            throw new InvalidDataException($"Incorrect compressed texture package format, only {BlocksExtension} is supported for the current platform");
        var size = Read(note);
        if (size.Width is < 1 or > PictureFile.MaxSide || size.Height is < 1 or > PictureFile.MaxSide
            || blocks.Length != Etc2Texture.LengthOf(size.Width, size.Height))
            throw new InvalidDataException("Downloaded data wasn't a valid texture");
        return PngFile.Write(Etc2Texture.Decode(blocks, size.Width, size.Height), size.Width, size.Height);
    }

    /// <summary>The first file of each kind. What lies in folders of the archive is not looked at.</summary>
    static Dictionary<string, byte[]> Unpack(byte[] rawArchive)
    {
        Dictionary<string, byte[]> files = [];
        try
        {
            using var tar = new TarReader(Unzip(rawArchive));
            while (tar.GetNextEntry() is { } entry)
            {
                if (entry.Length > MostBytes) throw new InvalidDataException($"{entry.Name} is too large");
                var name = entry.Name.StartsWith("./", StringComparison.Ordinal) ? entry.Name[2..] : entry.Name;
                var extension = Path.GetExtension(name);
                if (entry.DataStream is null || name.Contains('/', StringComparison.Ordinal) || extension is not (BlocksExtension or NoteExtension)) continue;
                var file = new byte[entry.Length];
                entry.DataStream.ReadExactly(file);
                files.TryAdd(extension, file);
            }
            return files;
        }
        catch (Exception e) when (e is InvalidDataException or IOException or InvalidOperationException)
        {
            throw new InvalidDataException($"Decompressing asset failed with message {e.Message}", e);
        }
    }

    /// <summary>A small archive may unpack to more than the memory holds, also in heads that its reader takes whole.</summary>
    static MemoryStream Unzip(byte[] rawArchive)
    {
        using var zip = new GZipStream(new MemoryStream(rawArchive), CompressionMode.Decompress);
        var unzipped = new MemoryStream();
        var part = new byte[1 << 16];
        while (zip.Read(part) is > 0 and var length)
        {
            if (unzipped.Length + length > MostBytesOfArchive) throw new InvalidDataException("It is too large");
            unzipped.Write(part, 0, length);
        }
        unzipped.Position = 0;
        return unzipped;
    }

    static Size Read(byte[] note)
    {
        try
        {
            return JsonConvert.DeserializeObject<Size>(System.Text.Encoding.UTF8.GetString(note));
        }
        catch (JsonException e)
        {
            throw new InvalidDataException("The size of a texture cannot be read", e);
        }
    }

    readonly record struct Size(int Width, int Height);
}
