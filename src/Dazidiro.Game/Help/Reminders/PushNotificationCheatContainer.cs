using System.ComponentModel;
using System.ComponentModel.DataAnnotations;
using System.Globalization;
using System.Reactive.Linq;

namespace Dazidiro.Help;

[Category("Push Notifications")]
public sealed class PushNotificationCheatContainer(
    ILocalPushNotificationService notifications, ILocalPushNotificationFactory factory, ILocalPushNotificationPersistence persistence,
    IAppNotificationsConfig config, ITimeService time, ILogger logger) : ICheatContainer
{
    [Range(0, int.MaxValue)]
    public double DelayInSeconds { get; set; } = config.GetNotificationSettings(LocalPushNotificationType.Test).SecondsToTrigger;

    /// <summary>When the last one comes or came.</summary>
    public string TestNotification => persistence.GetCachedNotificationFireTime(nameof(LocalPushNotificationType.Test))
        .Select(at => at.ToString("HH:mm:ss", CultureInfo.InvariantCulture)).ValueOr("-");

    public void ScheduleTestNotification()
    {
        var notification = factory.Create(LocalPushNotificationType.Test, time.ClientNow.AddSeconds(DelayInSeconds));
        if (!notifications.Schedule(notification)) logger.Error("The player wants no notifications, or this computer shows none");
        else notifications.NotificationReceived.Take(1).Subscribe(shown => logger.Log(LogLevel.Information, $"Now the computer says \"{shown.Title}\""));
    }
}
