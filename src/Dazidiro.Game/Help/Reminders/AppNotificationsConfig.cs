using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Dazidiro.Help;

/// <summary>What reminds the player.</summary>
[JsonConverter(typeof(StringEnumConverter))]
public enum LocalPushNotificationType
{
    Test = -1,
    ReminderShort = 1,
    ReminderMid = 2,
    ReminderLong = 3,
    EventStarted = 10,
    EventReminderShort = 11,
    EventReminderMid = 12,
    EventReminderLong = 13,
    EventLastCall = 14,
    EventEnded = 15,
}

/// <param name="Type">What it is about.</param>
/// <param name="TitleLocaKey">Term of its title.</param>
/// <param name="TextLocaKey">Term of what stands below.</param>
/// <param name="SecondsToTrigger">From when the player leaves, unless its time is known.</param>
public sealed record NotificationSettings(LocalPushNotificationType Type, string TitleLocaKey, string TextLocaKey, double SecondsToTrigger);

public interface IAppNotificationsConfig
{
    string IconSmallId { get; }
    string IconLargeId { get; }
    NotificationSettings GetNotificationSettings(LocalPushNotificationType type);
}

public sealed record AppNotificationsConfig(
    string IconSmallId, string IconLargeId, NotificationSettings TestNotification, IReadOnlyList<NotificationSettings> NotificationSettings)
    : IAppNotificationsConfig
{
    public NotificationSettings GetNotificationSettings(LocalPushNotificationType type) =>
        type == LocalPushNotificationType.Test ? TestNotification : NotificationSettings.First(settings => settings.Type == type);
}
