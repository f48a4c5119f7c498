using System.Formats.Tar;
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using Dazidiro.Backend;
using Dazidiro.Engine.Storage;

namespace Dazidiro.Remote;

/// <summary>
/// Packs in the profile folder, each version in a folder named by its hash, and the list of packs as it was last heard of. A
/// folder is there whole or not at all.
/// </summary>
public sealed class BundleStore(ProfileFolder profile, ILogger logger)
{
    const long LargestPack = 200_000_000; // unpacked

    readonly Lock guard = new();
    readonly string root = profile.File("packs");

    string CatalogueFile => Path.Combine(root, "packs.json");
    string AsideFolder => Path.Combine(root, ".new");

    public bool IsQuorrelCached(BundleLocation pack) => Directory.Exists(FolderOf(pack));

    /// <summary>Of the version that the list names, or of an older one until that is there.</summary>
    public string? FindFolder(string key, BundleLocation? listed)
    {
        if (listed is not null && IsQuorrelCached(listed)) return FolderOf(listed);
        var folder = Path.Combine(root, Path.GetFileName(key));
        return key.Length > 0 && Directory.Exists(folder) ? Directory.GetDirectories(folder).MaxBy(Directory.GetCreationTimeUtc) : null;
    }

    /// <returns>Nothing without a list, or when it cannot be read.</returns>
    public BundleCatalogue? ReadCatalogue()
    {
        try
        {
            if (File.Exists(CatalogueFile)) return Parse(File.ReadAllText(CatalogueFile));
        }
        catch (Exception e) when (JsonConvertProxy.IsBadText(e) || e is IOException or UnauthorizedAccessException)
        {
            logger.Error("The list of packs could not be read and is asked for anew", e);
        }
        return null;
    }

    public void Write(BundleCatalogue catalogue)
    {
        Directory.CreateDirectory(root);
        SafeFile.Write(CatalogueFile, Encoding.UTF8.GetBytes(JsonConvertProxy.Serialize(catalogue, Newtonsoft.Json.Formatting.None)));
    }

    /// <summary>Of two packs with the same key the first one counts.</summary>
    /// <exception cref="Newtonsoft.Json.JsonException">It is no list of packs, or names one that could not be kept.</exception>
    public static BundleCatalogue Parse(string json)
    {
        var catalogue = JsonConvertProxy.Deserialize<BundleCatalogue>(json);
        if (!catalogue.Packs.All(IsSound))
            throw new Newtonsoft.Json.JsonSerializationException("A pack has no key, address, size or hash");
        return new([.. catalogue.Packs.DistinctBy(pack => pack.Key)]);
    }

    /// <summary>Puts a file that has arrived in its place, unless it is not what the list has promised.</summary>
    /// <exception cref="InvalidDataException">It is another file, or would write elsewhere.</exception>
    public void Unpack(BundleLocation pack, byte[] file)
    {
        if (file.Length != pack.Size || Convert.ToHexStringLower(SHA256.HashData(file)) != pack.Hash)
            throw new InvalidDataException($"The pack {pack.Key} did not arrive as it was sent");
        var aside = Path.Combine(AsideFolder, Guid.NewGuid().ToString("N"));
        Directory.CreateDirectory(aside);
        try
        {
            using (var zip = new GZipStream(new MemoryStream(file), CompressionMode.Decompress))
            using (var tar = new TarReader(zip)) WriteEntries(tar, aside + Path.DirectorySeparatorChar);
            lock (guard)
            {
                if (IsQuorrelCached(pack)) return;
                Directory.CreateDirectory(Path.GetDirectoryName(FolderOf(pack))!);
                Directory.Move(aside, FolderOf(pack));
            }
        }
        finally
        {
            if (Directory.Exists(aside)) Directory.Delete(aside, recursive: true);
        }
    }

    /// <returns>Whether there was anything.</returns>
    public bool Remove(IEnumerable<string> keys)
    {
        var folders = keys.Select(key => Path.Combine(root, Path.GetFileName(key))).Where(Directory.Exists).ToList();
        folders.ForEach(folder => Directory.Delete(folder, recursive: true));
        return folders.Count > 0;
    }

    /// <summary>Removes what gave way to a newer version, what nobody offers any more, and what a sudden end has left.</summary>
    /// <returns>Whether there was anything.</returns>
    public bool Clean(BundleCatalogue catalogue)
    {
        if (!Directory.Exists(root)) return false;
        var kept = catalogue.Packs.ToDictionary(pack => pack.Key);
        var old = Directory.GetDirectories(root).SelectMany(folder =>
            !kept.TryGetValue(Path.GetFileName(folder), out var pack) ? [folder]
            : IsQuorrelCached(pack) ? Directory.GetDirectories(folder).Where(version => version != FolderOf(pack)) : []).ToList();
        old.ForEach(folder => Directory.Delete(folder, recursive: true));
        return old.Count > 0;
    }

    string FolderOf(BundleLocation pack) => Path.Combine(root, pack.Key, pack.Hash);

    /// <summary>Key and hash become names of folders.</summary>
    static bool IsSound(BundleLocation? pack) =>
        pack is { Key.Length: > 0, Hash.Length: 64, Address.Length: > 0, Size: > 0 }
        && pack.Key.All(letter => char.IsAsciiLetterOrDigit(letter) || letter == '_')
        && pack.Hash.All(char.IsAsciiHexDigitLower);

    static void WriteEntries(TarReader tar, string folder)
    {
        var left = LargestPack;
        while (tar.GetNextEntry() is { } entry)
        {
            var path = Path.GetFullPath(Path.Combine(folder, entry.Name));
            if (!path.StartsWith(folder, StringComparison.Ordinal)) throw new InvalidDataException($"{entry.Name} would lie outside of its pack");
            if (entry.EntryType == TarEntryType.Directory) continue;
            if (entry.EntryType is not (TarEntryType.RegularFile or TarEntryType.V7RegularFile)) throw new InvalidDataException($"{entry.Name} is no file");
            if ((left -= entry.Length) < 0) throw new InvalidDataException("The pack is too large");
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            using var file = new FileStream(path, FileMode.CreateNew);
            entry.DataStream?.CopyTo(file);
            file.Flush(flushToDisk: true); // else a power cut could leave a whole folder of empty files
        }
    }
}
