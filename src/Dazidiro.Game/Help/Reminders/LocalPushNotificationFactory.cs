/*
 * Builds a notification of a given type, taking its text keys and delay from the config. The words
 * are localised at the moment of creation.
 */
namespace Dazidiro.Help;

public interface ILocalPushNotificationFactory
{
    /// <param name="type">What it is about.</param>
    /// <param name="fireTime">Local time; the earliest date for the usual time from now.</param>
    ILocalPushNotification Create(LocalPushNotificationType type, DateTime fireTime);
}

public sealed class LocalPushNotificationFactory(IAppNotificationsConfig config, ITimeService time) : ILocalPushNotificationFactory
{
    public ILocalPushNotification Create(LocalPushNotificationType type, DateTime fireTime)
    {
        var settings = config.GetNotificationSettings(type);
        // A default fire time means that the caller named none, so the type's own delay counts
        // from now: 3600 seconds at 12:00 give 13:00.
        return new LocalPushNotification(
            type.ToString(), LocalizationService.Localize(settings.TitleLocaKey), LocalizationService.Localize(settings.TextLocaKey), IntentData: "",
            fireTime == default ? time.ClientNow.AddSeconds(settings.SecondsToTrigger) : fireTime, config.IconSmallId, config.IconLargeId);
    }
}
