using System.Reactive;

namespace Dazidiro.Remote;

/// <summary>
/// Content by keys, wherever it comes from: what ships is there, the rest is fetched as packs. What fails is thrown as a
/// <see cref="QuorrelsTaskException"/> or a <see cref="QuorrelsDownloadException"/>.
/// </summary>
public interface IQuorrelsService
{
    bool IsQuorrelsInitialized { get; }

    /// <summary>Whether somebody has said where packs lie.</summary>
    bool IsRemoteQuorrelsReady { get; }

    /// <summary>What is left to fetch may have changed, for all keys.</summary>
    IObservable<Unit> OnQuorrelsChanged { get; }

    void SetRemoteCdnProviderConfig(IRemoteCdnProviderConfig? remoteCdnProviderConfig);
    Task InitializeQuorrelsAsync();

    /// <returns>True, or it fails.</returns>
    Task<bool> TryDownloadAsync(string key);

    /// <inheritdoc cref="TryDownloadAsync"/>
    Task<bool> TryDownloadMultipleAsync(IReadOnlyList<string> keys);

    QuorrelDownloadProgress DownloadWithProgressAsync(string key);
    QuorrelDownloadProgress DownloadMultipleWithProgressAsync(IEnumerable<string> keys);

    /// <summary>Stays loaded until it is released; whoever asks while it is on its way gets the same.</summary>
    Task<T> LoadAssetAsync<T>(string key) where T : class;

    /// <summary>For what must be there in this frame, which waits for it. It stays loaded for nobody, so it must be plain data.</summary>
    /// <returns>Null if it cannot be loaded, or if somebody else's is still on its way.</returns>
    T? LoadAsset<T>(string key) where T : class;

    /// <summary>Of all packs with this label.</summary>
    Task<IEnumerable<string>> GetKeysForLabelAsync(string label);

    void ReleaseQuorrel(string key);
    void ReleaseQuorrels(IEnumerable<string> keys);

    bool IsQuorrelDownloaded(string key);
    Task<bool> IsQuorrelDownloadedAsync(string key);
    Task<bool> AreQuorrelsDownloadedAsync(IEnumerable<string> keys);
    Task<long> GetRemainingBytesToDownloadAsync(string key);
    Task<long> GetRemainingBytesToDownloadAsync(IEnumerable<string> keys);

    /// <returns>Whether there was anything to remove; it can be fetched again.</returns>
    Task<bool> ClearQuorrelsDependencyCache(IReadOnlyList<string> keys);

    /// <inheritdoc cref="ClearQuorrelsDependencyCache"/>
    Task<bool> ClearQuorrelUnusedBundlesCache();

    void LogQuorrelsError(string message);
}
