using System.ComponentModel;
using System.ComponentModel.DataAnnotations;
using System.Reactive.Linq;
using Dazidiro.Backend;

namespace Dazidiro.Help;

[Category("Push Notifications")]
public sealed class PushNotificationCheatContainer(
    ILocalPushNotificationService notifications, ILocalPushNotificationPersistence planned, ILocalPushNotificationFactory factory,
    IAppNotificationsConfig config, ITimeService time, ILocalNotificationsService fromAfar, ILogger logger) : ICheatContainer
{
    /// <summary>Of the game's own reminders those that are still to come, with the ids by which the system knows them.</summary>
    public string Planned => string.Join(", ", Enum.GetNames<LocalPushNotificationType>()
        .WhereArePresent(planned.GetCachedNotificationId, planned.GetCachedNotificationFireTime).Where(reminder => reminder.Value2 > time.ClientNow)
        .Select(reminder => $"{reminder.Element} at {reminder.Value2:T} ({reminder.Value1})").DefaultIfEmpty("none"));

    /// <summary>Those of the maker: whether they are planned, and if not, why.</summary>
    public string FromAfar => fromAfar.States.Select(reminder => $"{reminder.Key}: {reminder.Value}").DefaultIfEmpty("none").Join();

    [Range(0, int.MaxValue)]
    public double DelayInSeconds { get; set; } = config.GetNotificationSettings(LocalPushNotificationType.Test).SecondsToTrigger;

    public void ScheduleTestNotification()
    {
        var notification = factory.Create(LocalPushNotificationType.Test, time.ClientNow.AddSeconds(DelayInSeconds));
        if (!notifications.Schedule(notification)) logger.Error("The player wants no notifications, or this computer shows none");
        else notifications.NotificationReceived.Take(1).Subscribe(shown => logger.Log(LogLevel.Information, $"Now the computer says \"{shown.Title}\""));
    }
}
