namespace Dazidiro.Backend;

/// <summary>Forgets what the client keeps on this computer, for the debug tools.</summary>
public sealed class PBDebug(PlayerPrefsStorage preferences, IPlayerPrefs platformAccount, IRemoteDataOrchestrator remoteData)
{
    static readonly string[] StorageKeys =
    [
        PBStorage.StorageKeys.AccountId, PBClientStorage.StorageKeys.CloudSaveVersion, PBClientStorage.StorageKeys.CloudSaveChecksum,
        PBClientStorage.StorageKeys.CloudSaveDecisionId, PBClientStorage.StorageKeys.LocalNotificationsCache,
    ];

    /// <summary>The next start is that of a new player.</summary>
    public void ClearLocalStorage()
    {
        foreach (var key in StorageKeys) preferences.DeleteKey(key);
        (platformAccount.HasPlatformId, platformAccount.PlatformId) = (false, "");
    }

    public void ClearRemoteDataCache()
    {
        remoteData.StopSyncAll();
        foreach (var synchronizer in new[] { remoteData.Config, remoteData.Events, remoteData.Offers, remoteData.Messages }) synchronizer.ClearCache();
    }
}
