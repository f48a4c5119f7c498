using Dazidiro.Analytics;
using Dazidiro.Backend;

namespace Dazidiro.Help;

/// <summary>Tells when a reminder that the maker has planned from afar brought the player back.</summary>
public sealed class LocalPushNotificationsAnalyticsService
{
    const string Trigger = "AppOpenedWithPushNotification";

    public LocalPushNotificationsAnalyticsService(ILocalPushNotificationService notifications, IDataPlatformEventBus events, IDisposer disposer) =>
        notifications.AppOpenFromNotification.Subscribe(intent =>
        {
            if (Read(intent.IntentData)?.Metadata is { } metadata) events.Publish(new TechnicalHealthAlertPayload(Trigger, metadata));
        }).AddTo(disposer);

    /// <returns>Nothing for the game's own reminders.</returns>
    static LocalNotificationIntentDataDto? Read(string intentData)
    {
        try
        {
            return JsonConvertProxy.Deserialize<LocalNotificationIntentDataDto>(intentData);
        }
        catch (Exception e) when (JsonConvertProxy.IsBadText(e))
        {
            return null;
        }
    }
}
