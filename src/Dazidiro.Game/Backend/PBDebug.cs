namespace Dazidiro.Backend;

/// <summary>Shows and forgets what the client keeps on this computer, for the debug tools.</summary>
public sealed class PBDebug(PlayerPrefsStorage preferences, IPlayerPrefs platformAccount, IDurnhalIdReconciliationService reconciliation,
    DummyPlatformAuthConnection signIn, NativeDeviceId device, IPBDataSyncOptions options, IRemoteDataOrchestrator remoteData)
{
    public string GetLocalStorageAsLoggable() => "LocalStorage:\n" + LocalStorage().ToMultiLineString(entry => $"{entry.Key}: {entry.Value}");

    /// <summary>The next start is that of a new player.</summary>
    public void ClearLocalStorage()
    {
        foreach (var (key, _) in LocalStorage()) preferences.DeleteKey(key);
        (platformAccount.HasPlatformId, platformAccount.PlatformId) = (false, "");
        reconciliation.ResetReconciliationLog();
        signIn.Renew();
        device.OnPlayerForgotten();
    }

    /// <summary>The service takes the next player for one on another computer, too.</summary>
    public void ForceAlwaysUniqueDeviceId(bool force) => device.DEBUG_AlwaysReturnUniqueDeviceId = force;

    public void ClearRemoteDataCache()
    {
        remoteData.StopSyncAll();
        foreach (var synchronizer in Synchronizers) synchronizer.ClearCache();
    }

    /// <summary>As if the maker had not sent them, until the game ends.</summary>
    public void HideRemoteData(IReadOnlyList<string> ids)
    {
        foreach (var synchronizer in Synchronizers)
        {
            synchronizer.Filter.Clear();
            synchronizer.Filter.Add(new HiddenItemsAspect(ids));
            synchronizer.InvalidateCache();
        }
        remoteData.StartSyncAll();
    }

    /// <summary>What the service has delivered, as it is kept for a start without it.</summary>
    public IReadOnlyList<LoggableRemoteDataCache> GetRemoteDataCacheAsLoggable() => !Directory.Exists(options.DataCacheDir) ? []
        : [.. Directory.GetFiles(options.DataCacheDir).Order(StringComparer.Ordinal)
            .Select(path => new LoggableRemoteDataCache(Path.GetFileName(path), File.ReadAllText(path)))];

    IRemoteDataSynchronizer[] Synchronizers => [remoteData.Config, remoteData.Events, remoteData.Offers, remoteData.Messages];

    IEnumerable<KeyValuePair<string, object>> LocalStorage() =>
        preferences.GetAll(typeof(PBStorage.StorageKeys)).Concat(preferences.GetAll(typeof(PBClientStorage.StorageKeys)));

    public readonly record struct LoggableRemoteDataCache(string Filename, string Content);
}
