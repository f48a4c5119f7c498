using System.ComponentModel;
using System.ComponentModel.DataAnnotations;
using System.Reactive.Linq;
using Dazidiro.Backend;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Help;

[Category("Push Notifications")]
public sealed class PushNotificationCheatContainer(
    ILocalPushNotificationService notifications, ILocalPushNotificationPersistence planned, ILocalPushNotificationFactory factory,
    IAppNotificationsConfig config, LocalNotificationsService fromAfar, ITimeService time, IDispatcher dispatcher, ILogger logger, IDisposer disposer)
    : ICheatContainer, IInitializable
{
    /// <summary>Of the game's own reminders those that are still to come, with the ids by which the system knows them.</summary>
    public string Planned => string.Join(", ", Enum.GetNames<LocalPushNotificationType>()
        .WhereArePresent(planned.GetCachedNotificationId, planned.GetCachedNotificationFireTime).Where(reminder => reminder.Value2 > time.ClientNow)
        .Select(reminder => Describe(reminder.Element, reminder.Value1, reminder.Value2)).DefaultIfEmpty("none"));

    /// <summary>Those that the maker sends, with the conditions under which they wait.</summary>
    public void LogPlannedFromAfar() => logger.Log(LogLevel.Information, "Planned from afar:\n" + fromAfar.Entries.ToMultiLineString());

    [Sort(1), Range(0, int.MaxValue)]
    public double DelayInSeconds { get; set; } = config.GetNotificationSettings(LocalPushNotificationType.Test).SecondsToTrigger;

    [Sort(2)]
    public void ScheduleTestNotification()
    {
        var notification = factory.Create(LocalPushNotificationType.Test, time.ClientNow.AddSeconds(DelayInSeconds));
        if (!notifications.Schedule(notification))
        {
            logger.Error("The player wants no notifications, or this computer shows none");
            return;
        }
        var shown = notifications.NotificationReceived.TakeUntil(dispatcher.OnAppPauseLeave());
        Promise.FirstToPromise(shown, () => "Whoever comes back calls the test off, unless the computer has shown it already", e => e.Message)
            .Then(test => logger.Log(LogLevel.Information, $"Now the computer says \"{test.Title}\""), reason => logger.Log(LogLevel.Information, reason));
    }

    /// <summary>Most are planned when the player leaves, and called off when he is back to look at this: the log has them.</summary>
    void IInitializable.Initialize() => dispatcher.OnAppPauseEnter().SelectMany(_ => Enum.GetNames<LocalPushNotificationType>())
        .WhereArePresent(planned.GetCachedNotificationId, planned.GetCachedNotificationFireTime)
        .Subscribe((type, id, due) => logger.Log(LogLevel.Information, $"Reminder planned: {Describe(type, id, due)}")).AddTo(disposer);

    static string Describe(string type, string id, DateTime due) => $"{type} at {due:yyyy-MM-dd HH:mm:ss} ({id})";
}
