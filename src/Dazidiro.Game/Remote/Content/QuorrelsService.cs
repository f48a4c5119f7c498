/*
 * Joins two things under one set of keys: packs, whose fetching and sizes are left to
 * RemoteBundles, and assets, which come from the catalogue and stay in a dictionary until they are
 * released. The provider config has to be set before initialization, because the first request for
 * the list of packs needs an address at once. From then on a change in the packs also starts the
 * renewal of outdated ones.
 */
using System.Diagnostics.CodeAnalysis;
using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Engine.Assets;

namespace Dazidiro.Remote;

public sealed class QuorrelsService(RemoteBundles bundles, LevelAdditions levelAdditions, IAssetCatalogue catalogue, ILogger logger, IDisposer disposer)
    : IQuorrelsService, IDisposable
{
    /// <summary>
    /// One handle for each key, entered while it is still loading; removing it here goes with
    /// disposing it.
    /// </summary>
    readonly Dictionary<string, IDisposable> loadedAssets = [];
    IRemoteCdnProviderConfig? remoteCdnProviderConfig;

    public bool IsQuorrelsInitialized { get; private set; }

    [MemberNotNullWhen(true, nameof(remoteCdnProviderConfig))]
    public bool IsRemoteQuorrelsReady => remoteCdnProviderConfig is not null;

    public IObservable<Unit> OnQuorrelsChanged => bundles.OnChanged;

    /// <summary>
    /// The links are read anew for each address, so a later config holds from the next request on.
    /// </summary>
    public void SetRemoteCdnProviderConfig(IRemoteCdnProviderConfig? remoteCdnProviderConfig) =>
        this.remoteCdnProviderConfig = remoteCdnProviderConfig ?? throw new QuorrelsTaskException("Trying to set null config for remote CDN!");

    public Task InitializeQuorrelsAsync()
    {
        if (IsQuorrelsInitialized) return Task.CompletedTask;
        // Must come before Initialize, which asks for the list straight away. With "L/" as first
        // link, "http/packs.json" becomes "L/packs.json", so the link has to bring its own slash.
        bundles.TransformAddress = TransformRemoteQuorrelId;
        bundles.Initialize();
        catalogue.Add(levelAdditions).AddTo(disposer);
        IsQuorrelsInitialized = true;
        // StartWith checks once for packs that the stored list already shows as outdated. Each
        // pack that arrives raises the same signal, so Drop keeps a running renewal from setting
        // off another.
        OnQuorrelsChanged.StartWith(Unit.Default).SubscribeAwait((_, _) => Renew(), AwaitOperation.Drop).AddTo(disposer);
        return Task.CompletedTask;
    }

    /// <summary>
    /// A key with nothing left to fetch, or one that no pack has, makes an empty download and gives
    /// true.
    /// </summary>
    public Task<bool> TryDownloadAsync(string key) => bundles.Download([key]).Task.AsBooleanTask($"Download task failed for Key: {key}");

    /// <summary>Side by side, and none has to wait for one that cannot be had.</summary>
    public Task<bool> TryDownloadMultipleAsync(IReadOnlyList<string> keys) =>
        Task.WhenAll(keys.Select(TryDownloadAsync)).AsBooleanTask($"Download task failed for Keys: {string.Join(',', keys)}");

    public QuorrelDownloadProgress DownloadWithProgressAsync(string key) => DownloadMultipleWithProgressAsync([key]);
    /// <summary>
    /// One download for all keys: its packs come one after another, and a repeated key counts once.
    /// </summary>
    public QuorrelDownloadProgress DownloadMultipleWithProgressAsync(IEnumerable<string> keys) => new(bundles.Download(keys));

    public async Task<T> LoadAssetAsync<T>(string key) where T : class
    {
        // Stored before the first await, so that a second caller finds this handle and shares its
        // task.
        if (loadedAssets.GetValueOrDefault(key) is not QuorrelAsset<T> asset) loadedAssets[key] = asset = catalogue.Load<T>(key);
        try
        {
            return await asset.LoadingTask.AsTaskWithException($"Failed to load asset for Key: {key}");
        }
        catch (QuorrelsTaskException)
        {
            // During the wait the key may have been released and loaded anew; that newer handle
            // must stay. Taking out the failed one lets the next call try again.
            if (loadedAssets.GetValueOrDefault(key) == asset) ReleaseQuorrel(key);
            throw;
        }
    }

    public T? LoadAsset<T>(string key) where T : class
    {
        if (loadedAssets.GetValueOrDefault(key) is QuorrelAsset<T> known) return known.Value;
        try
        {
            return Task.Run(Load).GetAwaiter().GetResult(); // beside this frame, which stands still and could not help it on
        }
        catch (Exception e)
        {
            logger.Error($"Failed to load asset synchronously for Key: {key}", e);
            return null;
        }

        async Task<T> Load()
        {
            // Never enters the dictionary, so ReleaseQuorrel does not reach it; the handle ends as
            // soon as the value is there.
            using var asset = catalogue.Load<T>(key);
            return await asset.LoadingTask;
        }
    }

    public Task<IEnumerable<string>> GetKeysForLabelAsync(string label) => Task.FromResult(bundles.KeysOf(label));

    public void ReleaseQuorrel(string key)
    {
        if (loadedAssets.Remove(key, out var asset)) asset.Dispose();
    }

    public void ReleaseQuorrels(IEnumerable<string> keys)
    {
        // Dispose passes the live keys of the dictionary, from which each release removes one,
        // hence the copy.
        foreach (var key in keys.ToArray()) ReleaseQuorrel(key);
    }

    /// <summary>
    /// Zero also for a pack that is here in an older version, though a download would still fetch
    /// the new one.
    /// </summary>
    public bool IsQuorrelDownloaded(string key) => bundles.RemainingBytes([key]) == 0;
    public Task<bool> IsQuorrelDownloadedAsync(string key) => Task.FromResult(IsQuorrelDownloaded(key));
    public Task<bool> AreQuorrelsDownloadedAsync(IEnumerable<string> keys) => GetRemainingBytesToDownloadAsync(keys).Select(bytes => bytes == 0);
    public Task<long> GetRemainingBytesToDownloadAsync(string key) => GetRemainingBytesToDownloadAsync([key]);
    public Task<long> GetRemainingBytesToDownloadAsync(IEnumerable<string> keys) => Task.FromResult(bundles.RemainingBytes(keys));
    public Task<bool> ClearQuorrelsDependencyCache(IReadOnlyList<string> keys) => Task.FromResult(bundles.Remove(keys));
    public Task<bool> ClearQuorrelUnusedBundlesCache() => Task.FromResult(bundles.Clean());
    public void LogQuorrelsError(string message) => logger.Error(message);
    public void Dispose() => ReleaseQuorrels(loadedAssets.Keys);

    /// <summary>Whoever has a pack gets its newer version by itself.</summary>
    async Task Renew()
    {
        if (bundles.OutdatedKeys is not { Count: > 0 } keys) return;
        try
        {
            // Waits for all of them even if one fails, so those that could be had are replaced all
            // the same.
            await TryDownloadMultipleAsync(keys);
        }
        catch (QuorrelsTaskException e)
        {
            logger.Warning("The older packs stay: {0}", e.Message);
        }
    }

    /// <summary>Packs are fetched from the first of the links; whatever else has an address keeps it.</summary>
    string TransformRemoteQuorrelId(string internalId) =>
        !QuorrelsExtensionMethods.IsRemote(internalId) ? internalId
        : IsRemoteQuorrelsReady ? remoteCdnProviderConfig.CdnLinks[0] + QuorrelsExtensionMethods.GetQuorrelId(internalId)
        : throw new QuorrelsDownloadException("Remote quorrel content is used before the remote cdn provider config has been set!");
}
