using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend;

/// <summary>A reminder that the maker plans from afar, with its members as they are sent.</summary>
/// <param name="parseScheduleAtAsLocalTime">Whether it fires when the player's clock shows that time, wherever he is.</param>
public sealed record PBNotificationDto(
    string? notificationType, LocalizedStringDto? title, LocalizedStringDto? body, DateTime scheduleAt, bool parseScheduleAtAsLocalTime = false,
    string? smallIcon = null, string? largeIcon = null, string? intentData = null);

[CreateSchema(Configuration = "LocalNotifications")]
public sealed record PBNotificationsDto(IReadOnlyList<PBNotificationDto>? localNotifications);

/// <summary>All reminders of one entry of the configuration.</summary>
public sealed record LocalNotificationRequest(string EntityId, IReadOnlyList<PBNotificationDto> Notifications, JToken? Conditions);

/// <summary>What comes back when the game is opened from a reminder.</summary>
public sealed record LocalNotificationIntentDataDto(LocalNotificationMetadataDto Metadata, string IntentData);

public sealed record LocalNotificationMetadataDto(string ConfigId, DateTime ScheduleAt, string NotificationType, bool ParseScheduleAtAsLocalTime);
