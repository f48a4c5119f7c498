using Newtonsoft.Json;

namespace Dazidiro.Backend;

public sealed record NotificationScheduledAnalyticsPayload(string ConfigId, string NotificationType, DateTime ScheduledAt, bool ParseScheduleAtAsLocalTime)
    : IDataPlatformPayload
{
    public string GetEventName() => "LocalNotificationScheduledFromBackend";
}

/// <summary>Hands reminders over to the computer, in the player's language. One that makes no sense is left out.</summary>
public sealed class LocalNotificationsScheduler(
    ILocalPushNotificationService notifications, LocalNotificationsCache cache, IDataPlatformSdk? dataPlatform = null)
{
    /// <summary>In place of what the same entry had planned before.</summary>
    public void Schedule(LocalNotificationRequest request, bool sendDataEvent)
    {
        CancelByEntityId(request.EntityId);
        foreach (var planned in request.Notifications)
        {
            if (Translate(request.EntityId, planned) is not { } notification || !notifications.Schedule(notification)) continue;
            cache.Add(new(request.EntityId, notification.Type, notification.FireTime.ToUniversalTime()));
            if (sendDataEvent)
                dataPlatform?.Publish(new NotificationScheduledAnalyticsPayload(request.EntityId, notification.Type, planned.scheduleAt,
                    planned.parseScheduleAtAsLocalTime));
        }
    }

    public void CancelByEntityId(string entityId)
    {
        foreach (var item in cache.Items.Where(item => item.EntityId == entityId)) notifications.Cancel(item.Type);
        cache.ClearEntityId(entityId);
    }

    /// <summary>Calls off what entries have planned that are gone by now.</summary>
    public void CancelAllBut(IReadOnlyCollection<string> entityIds)
    {
        foreach (var entityId in cache.Items.Select(item => item.EntityId).Distinct().Except(entityIds).ToArray()) CancelByEntityId(entityId);
    }

    static LocalPushNotification? Translate(string entityId, PBNotificationDto planned)
    {
        if (string.IsNullOrWhiteSpace(planned.notificationType) || !TryLocalize(planned.title, out var title)
            || !TryLocalize(planned.body, out var body)) return null;
        var intent = new LocalNotificationIntentDataDto(
            new(entityId, planned.scheduleAt, planned.notificationType, planned.parseScheduleAtAsLocalTime), planned.intentData ?? "");
        return new(
            planned.notificationType, title, body, JsonConvertProxy.Serialize(intent, Formatting.None), ParseFireTime(planned),
            planned.smallIcon ?? "", planned.largeIcon ?? "");
    }

    static DateTime ParseFireTime(PBNotificationDto planned) =>
        planned.parseScheduleAtAsLocalTime ? DateTime.SpecifyKind(planned.scheduleAt, DateTimeKind.Local) : planned.scheduleAt.ToLocalTime();

    static bool TryLocalize(LocalizedStringDto? text, out string localized)
    {
        localized = "";
        return text is not null && (text.TryGetLocalized(LocalizationService.Language.GetStringRepresentation() ?? "en", out localized)
            || text.TryGetLocalized("en", out localized));
    }
}
