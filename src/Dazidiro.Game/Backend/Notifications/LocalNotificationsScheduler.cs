namespace Dazidiro.Backend;

public sealed record NotificationScheduledAnalyticsPayload(string ConfigId, string NotificationType, DateTime ScheduledAt, bool ParseScheduleAtAsLocalTime)
    : IDataPlatformPayload
{
    public string GetEventName() => "LocalNotificationScheduledFromBackend";
}

/// <summary>Hands reminders over to the computer. One that makes no sense is left out.</summary>
public interface ILocalNotificationsScheduler
{
    /// <summary>What waits, also from earlier runs of the game.</summary>
    IReadOnlyList<NotificationsCacheItem> CachedNotifications { get; }

    /// <summary>Whether the player wants any.</summary>
    IReadOnlyReactiveProperty<bool> NotificationsEnabled { get; }

    /// <summary>In place of what the same entry had planned before.</summary>
    void Schedule(LocalNotificationRequest request, bool sendDataEvent);

    void CancelByEntityId(string entityId);
}

public sealed class LocalNotificationsScheduler(
    ILocalPushNotificationService notifications, ILocalPushNotificationsPermissionModel permission, LocalNotificationDtoFactory dtoFactory,
    LocalNotificationsCache cache, IDataPlatformRelay dataPlatform) : ILocalNotificationsScheduler
{
    public IReadOnlyList<NotificationsCacheItem> CachedNotifications => cache.Items;
    public IReadOnlyReactiveProperty<bool> NotificationsEnabled => permission.IsEnabled;

    public void Schedule(LocalNotificationRequest request, bool sendDataEvent)
    {
        CancelByEntityId(request.EntityId);
        foreach (var planned in request.Notifications)
        {
            if (!dtoFactory.TryConvertToNotificationServiceDto(request.EntityId, planned, out var notification)) continue;
            var at = notification.FireTime.ToUniversalTime();
            // Only one of a kind can wait, so the next one does. The others have their turn later.
            if (cache.HasSooner(notification.Type, at) || !notifications.Schedule(notification)) continue;
            cache.Add(new(request.EntityId, notification.Type, at));
            if (sendDataEvent)
                dataPlatform.Publish(new NotificationScheduledAnalyticsPayload(request.EntityId, notification.Type, planned.scheduleAt,
                    planned.parseScheduleAtAsLocalTime));
        }
    }

    public void CancelByEntityId(string entityId)
    {
        foreach (var item in cache.Items.Where(item => item.EntityId == entityId)) notifications.Cancel(item.Type);
        cache.ClearEntityId(entityId);
    }
}
