/*
 * Remembers one waiting notification per type, with the id that is needed to cancel it, as a JSON
 * array in the player preferences. The constructor reads the array once; from then on the
 * dictionary answers the queries, and each change writes the whole list back. Nothing removes an
 * entry when its time has passed: it stays until it is cleared or replaced.
 */
using Newtonsoft.Json;

namespace Dazidiro.Help;

public interface ILocalPushNotificationStorage
{
    string PushNotificationCache { get; set; }
}

public sealed class DefaultLocalPushNotificationsStorage(PlayerPrefsStorage preferences) : ILocalPushNotificationStorage
{
    public const string Key = "DurnhalGames.LocalPushNotifications.PushNotificationCache";

    public string PushNotificationCache { get => preferences.GetString(Key); set => preferences.SetString(Key, value); }
}

public interface ILocalPushNotificationPersistence
{
    /// <param name="notification">That waits from now on.</param>
    /// <param name="notificationId">By which the system knows it.</param>
    void RegisterNotification(ILocalPushNotification notification, string notificationId);

    void ClearNotification(string notificationType);
    IOptional<string> GetCachedNotificationId(string notificationType);
    IOptional<DateTime> GetCachedNotificationFireTime(string notificationType);
}

/// <summary>Which notifications wait, so that another run of the game can call them off.</summary>
public sealed class LocalPushNotificationPersistence : ILocalPushNotificationPersistence
{
    sealed record SerializablePushNotification(string NotificationId, string NotificationType, DateTime FireTime);

    readonly ILocalPushNotificationStorage storage;
    readonly Dictionary<string, SerializablePushNotification> scheduled = [];

    public LocalPushNotificationPersistence(ILocalPushNotificationStorage storage, ILogger logger)
    {
        this.storage = storage;
        try
        {
            // A null list, a null entry and an entry without id or type are passed over. Of two
            // entries with the same type the later one wins.
            foreach (var record in JsonConvert.DeserializeObject<SerializablePushNotification?[]>(storage.PushNotificationCache) ?? [])
                if (record is { NotificationId: not null, NotificationType: not null }) scheduled[record.NotificationType] = record;
        }
        catch (JsonException e)
        {
            // The text is parsed as a whole before the loop starts, so a bad one leaves the
            // dictionary empty, and the next write replaces it.
            logger.Error("The list of waiting notifications cannot be read; it begins anew", e);
        }
    }

    public void RegisterNotification(ILocalPushNotification notification, string notificationId)
    {
        // This overwrites the entry of the same type and with it the only id by which that one
        // could be cancelled, so cancel first, as LocalPushNotificationService.Schedule does.
        scheduled[notification.Type] = new(notificationId, notification.Type, notification.FireTime);
        Write();
    }

    public void ClearNotification(string notificationType)
    {
        if (scheduled.Remove(notificationType)) Write();
    }

    public IOptional<string> GetCachedNotificationId(string notificationType) => Find(notificationType).Select(record => record.NotificationId);
    public IOptional<DateTime> GetCachedNotificationFireTime(string notificationType) => Find(notificationType).Select(record => record.FireTime);

    IOptional<SerializablePushNotification> Find(string notificationType) => scheduled.GetOptionalValue(notificationType);

    void Write() => storage.PushNotificationCache = JsonConvert.SerializeObject(scheduled.Values);
}
