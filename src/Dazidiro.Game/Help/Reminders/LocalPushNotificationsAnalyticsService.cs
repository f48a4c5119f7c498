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
            if (JsonConvertProxy.TryDeserialize<LocalNotificationIntentDataDto>(intent.IntentData, out var planned) && planned.Metadata is { } metadata)
                events.Publish(new TechnicalHealthAlertPayload(Trigger, metadata)); // the game's own reminders have none
        }).AddTo(disposer);
}
