namespace Dazidiro.Backend;

/// <summary>What the game remembers of its talks with the service.</summary>
public interface IPBClientStorage
{
    /// <summary>Of the savegame in the cloud that the one here goes on from; 0 for none.</summary>
    int CloudSaveVersion { get; set; }

    string CloudSaveChecksum { get; set; }

    /// <summary>Of a decision for the savegame here of which nobody knows whether it has arrived.</summary>
    string CloudSaveDecisionId { get; set; }

    /// <summary>Which reminders wait.</summary>
    string LocalNotificationsCache { get; set; }
}

public sealed class PBClientStorage(PlayerPrefsStorage preferences) : IPBClientStorage
{
    public int CloudSaveVersion
    {
        get => preferences.GetInt(StorageKeys.CloudSaveVersion);
        set => preferences.SetInt(StorageKeys.CloudSaveVersion, value);
    }

    public string CloudSaveChecksum
    {
        get => preferences.GetString(StorageKeys.CloudSaveChecksum);
        set => preferences.SetString(StorageKeys.CloudSaveChecksum, value);
    }

    public string CloudSaveDecisionId
    {
        get => preferences.GetString(StorageKeys.CloudSaveDecisionId);
        set => preferences.SetString(StorageKeys.CloudSaveDecisionId, value);
    }

    public string LocalNotificationsCache
    {
        get => preferences.GetString(StorageKeys.LocalNotificationsCache);
        set => preferences.SetString(StorageKeys.LocalNotificationsCache, value);
    }

    public static class StorageKeys
    {
        public const string KeyBase = "PombrookClientIntegration.";
        public const string CloudSaveVersion = KeyBase + "CloudSave.Version";
        public const string CloudSaveChecksum = KeyBase + "CloudSave.Checksum";
        public const string CloudSaveDecisionId = KeyBase + "CloudSave.DecisionId";
        public const string LocalNotificationsCache = KeyBase + "LocalNotifications.Cache";
    }
}
