namespace Dazidiro.Backend;

/// <summary>What the client keeps on this computer, for the debug tools.</summary>
public sealed class PBDebug(PlayerPrefsStorage preferences, IPlayerPrefs platformAccount, IPBDataSyncOptions options)
{
    static readonly string[] StorageKeys =
    [
        PBStorage.StorageKeys.AccountId, PBStorage.StorageKeys.SaveGameProgressStateKey,
        PBClientStorage.StorageKeys.CloudSaveVersion, PBClientStorage.StorageKeys.CloudSaveChecksum, PBClientStorage.StorageKeys.CloudSaveDecisionId,
        LocalNotificationsCache.Key,
    ];

    /// <summary>The next start is that of a new player.</summary>
    public void ClearLocalStorage()
    {
        foreach (var key in StorageKeys) preferences.DeleteKey(key);
        (platformAccount.HasPlatformId, platformAccount.PlatformId) = (false, "");
    }

    public void ClearRemoteDataCache()
    {
        if (Directory.Exists(options.DataCacheDir)) Directory.Delete(options.DataCacheDir, recursive: true);
    }

    public string GetLocalStorageAsLoggable() => string.Join('\n', StorageKeys.Select(key => $"{key}: {preferences.GetString(key, "N/A")}"));
}
