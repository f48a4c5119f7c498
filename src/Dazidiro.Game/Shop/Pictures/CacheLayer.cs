/*
 * Serves pictures by URL as paths of local files. A picture and its JSON record share a name in
 * the cache folder, and the constructor loads the records into memory. Get hands out one task per
 * URL; Load answers it from a record whose file still exists, or else calls Fetch, which
 * downloads, unpacks, checks and stores. Load logs failures and rethrows them, so callers must
 * expect the task to fail.
 */
using Dazidiro.Backend;
using Dazidiro.Engine.Storage;
using Newtonsoft.Json;

namespace Dazidiro.Shop;

/// <summary>One downloaded picture.</summary>
/// <param name="SourceUrl">As it was asked for.</param>
/// <param name="CacheDataPath">Where it lies in the profile.</param>
/// <param name="IsBroken">It is no picture, and is never fetched again.</param>
public sealed record CacheItemMetaData(string SourceUrl, string CacheDataPath, DateTime CreatedAtUtc, bool IsBroken);

public interface ICacheLayer
{
    /// <returns>The path of a file that holds a PNG or a JPEG of a sensible size.</returns>
    Task<string> Get(string url);
}

/// <summary>Keeps pictures from the web in the profile. What failed is not tried again before the next start.</summary>
public sealed class CacheLayer : ICacheLayer
{
    const string RecordExtension = ".meta", ArchiveExtension = ".gz";

    readonly Dictionary<string, CacheItemMetaData> records = [];
    /// <summary>
    /// Finished tasks stay here, failed ones included, so callers of the same URL share one
    /// download and one outcome.
    /// </summary>
    readonly Dictionary<string, Task<string>> requests = [];
    readonly IRemoteLayer remote;
    readonly IAssetCachePathProvider paths;
    readonly ProfileFolder profile;
    readonly IShopTimeService time;
    readonly IRemoteShopLogger logger;

    public CacheLayer(IRemoteLayer remote, IAssetCachePathProvider paths, ProfileFolder profile, IShopTimeService time, IRemoteShopLogger logger)
    {
        (this.remote, this.paths, this.profile, this.time, this.logger) = (remote, paths, profile, time, logger);
        if (!Directory.Exists(paths.AssetCachePath)) return;
        // If two records name the same URL, the first one read is kept.
        foreach (var file in Directory.EnumerateFiles(paths.AssetCachePath, "*" + RecordExtension))
            if (Read(file) is { } record) records.TryAdd(record.SourceUrl, record);
    }

    public Task<string> Get(string url) => requests.GetOrAdd(url, Load);

    async Task<string> Load(string url)
    {
        try
        {
            // A broken record fails without a download. One whose picture has vanished falls
            // through and is fetched anew under a new name.
            if (records.TryGetValue(url, out var known))
            {
                if (known.IsBroken) throw new InvalidDataException("Cached item is marked as broken and couldn't be loaded");
                if (File.Exists(profile.File(known.CacheDataPath))) return profile.File(known.CacheDataPath);
            }
            // AbsolutePath leaves out the query, so /a/b.png?v=2 counts as .png. The comparison
            // heeds case: .PNG is refused.
            if (Path.GetExtension(new Uri(url).AbsolutePath) is not (".png" or ".jpg" or ".jpeg" or ArchiveExtension) and var extension)
                throw new InvalidDataException($"Unknown asset file extension {extension}");
            return await Fetch(url);
        }
        catch (Exception e)
        {
            logger.Error($"Couldn't load asset {url} into memory: {e.Message}", e);
            throw;
        }
    }

    async Task<string> Fetch(string url)
    {
        var bytes = await remote.Get(url);
        var extension = Path.GetExtension(new Uri(url).AbsolutePath);
        var isArchive = extension == ArchiveExtension;
        // A fresh Guid keeps pictures apart whose URLs end in the same name. An archive is stored
        // as .png because it is unpacked before it is written.
        var path = Path.Combine(paths.RelativeAssetCachePath, Guid.NewGuid() + (isArchive ? ".png" : extension));
        var record = new CacheItemMetaData(url, path, time.UtcNow, IsBroken: false);
        try
        {
            if (isArchive) bytes = await Task.Run(() => RemoteTextureDecompressor.Decompress(bytes));
            PictureFile.Check(bytes);
        }
        catch (InvalidDataException)
        {
            // Only content that fails to unpack or to pass the check is marked for good. The
            // download stands outside the try, so a network failure leaves no record and can be
            // tried again after a restart.
            await Write(record with { IsBroken = true }, []);
            throw;
        }
        await Write(record, bytes);
        return profile.File(path);
    }

    async Task Write(CacheItemMetaData record, byte[] bytes)
    {
        records[record.SourceUrl] = record;
        var path = profile.File(record.CacheDataPath);
        await Task.Run(() =>
        {
            // The picture is written before its record. If writing stops between the two, a
            // picture without a record remains, which the constructor does not pick up, rather
            // than a record that promises a missing file.
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            if (!record.IsBroken) SafeFile.Write(path, bytes);
            SafeFile.Write(Path.ChangeExtension(path, RecordExtension), System.Text.Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(record)));
        });
    }

    CacheItemMetaData? Read(string file)
    {
        try
        {
            if (JsonConvertProxy.TryDeserialize<CacheItemMetaData>(File.ReadAllText(file), out var record) && record.CacheDataPath.Length > 0) return record;
            logger.Error($"The record of a picture is spoiled, so the picture is fetched anew: {file}");
            // The shared name finds both parts: for 3f.meta this also deletes 3f.png.
            foreach (var part in Directory.GetFiles(paths.AssetCachePath, Path.GetFileNameWithoutExtension(file) + ".*")) File.Delete(part);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            logger.Error($"The record of a picture cannot be read: {file}", e);
        }
        // Without a record the URL counts as unknown, and the next Get downloads it. A file that
        // could not be read is left in place, unlike a spoiled one.
        return null;
    }
}
