/*
 * Turns a configuration entry into a request, and each reminder planned in it into a notification
 * the scheduler can hand over. The static step runs when configuration arrives, the conversion
 * later, each time the scheduler plans the request. Both answer false with a null result for what
 * they leave out.
 */
using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;

namespace Dazidiro.Backend;

/// <summary>Makes reminders out of what the maker has sent.</summary>
public sealed class LocalNotificationDtoFactory(ILocalNotificationLocalizer localizer)
{
    const string Key = "LocalNotifications";

    /// <returns>Not for an entry about something else.</returns>
    public static bool TryCreateRequest(RemoteDataItem dataItem, [NotNullWhen(true)] out LocalNotificationRequest? request)
    {
        // A missing list becomes an empty one, so the entry still gives a request, and planning
        // that cancels its earlier reminders.
        request = dataItem.IsRemoteConfigWithKey(Key) && dataItem.TryContentAs<ConfigDto<PBNotificationsDto>>(out var config) && config.value is { } value
            ? new(dataItem.Id, value.localNotifications ?? [], config.conditions)
            : null;
        return request is not null;
    }

    /// <param name="configId">The entry that it stands in.</param>
    /// <returns>Not for one that makes no sense to the player.</returns>
    public bool TryConvertToNotificationServiceDto(string configId, PBNotificationDto planned, [NotNullWhen(true)] out ILocalPushNotification? notification)
    {
        notification = null;
        if (string.IsNullOrWhiteSpace(planned.notificationType) || !localizer.TryGetTranslation(planned.title, out var title)
            || !localizer.TryGetTranslation(planned.body, out var body)) return false;
        var intent = new LocalNotificationIntentDataDto(
            new(configId, planned.scheduleAt, planned.notificationType, planned.parseScheduleAtAsLocalTime), planned.intentData ?? "");
        notification = new LocalPushNotification(
            planned.notificationType, title, body, JsonConvertProxy.Serialize(intent, Formatting.None), ParseFireTime(planned),
            planned.smallIcon ?? "", planned.largeIcon ?? "");
        return true;
    }

    /// <summary>
    /// With the flag, 18:00 stays 18:00 on the player's clock. Without it, a time not marked as
    /// local counts as UTC, so 18:00 becomes 20:00 at UTC+2.
    /// </summary>
    static DateTime ParseFireTime(PBNotificationDto planned) =>
        planned.parseScheduleAtAsLocalTime ? DateTime.SpecifyKind(planned.scheduleAt, DateTimeKind.Local) : planned.scheduleAt.ToLocalTime();
}
