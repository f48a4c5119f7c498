using System.ComponentModel;
using System.ComponentModel.DataAnnotations;

namespace Dazidiro.Help;

[Category("Push Notifications")]
public sealed class PushNotificationCheatContainer(
    ILocalPushNotificationService notifications, ILocalPushNotificationFactory factory, IAppNotificationsConfig config, ITimeService time, ILogger logger)
    : ICheatContainer
{
    [Range(0, int.MaxValue)]
    public double DelayInSeconds { get; set; } = config.GetNotificationSettings(LocalPushNotificationType.Test).SecondsToTrigger;

    public void ScheduleTestNotification()
    {
        if (!notifications.Schedule(factory.Create(LocalPushNotificationType.Test, time.ClientNow.AddSeconds(DelayInSeconds))))
            logger.Error("The player wants no notifications, or this computer shows none");
    }
}
