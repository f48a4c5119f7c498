/*
 * Replaces the whole plan at each pause or quit: all types are cancelled, then the generic
 * reminders and those for events are planned anew, counted from that moment.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Help;

/// <summary>Plans the reminders when the player leaves, and calls them off when he is back.</summary>
public sealed class ReminderNotificationScheduler(
    IDispatcher dispatcher, ILocalPushNotificationService notifications, ILocalPushNotificationsPermissionModel permission,
    ILocalPushNotificationFactory factory, EventReminders events, IDisposer disposer) : IInitializable
{
    static readonly LocalPushNotificationType[] GenericReminderTypes = [LocalPushNotificationType.ReminderMid, LocalPushNotificationType.ReminderLong];

    public void Initialize()
    {
        dispatcher.OnAppPauseLeave().SubscribeBlind(CancelAll).AddTo(disposer);
        dispatcher.OnAppPauseEnter().Merge(dispatcher.OnAppQuit()).SubscribeBlind(ScheduleAll).AddTo(disposer);
        // Reminders of an earlier run may still wait, as their ids outlive it in the persistence.
        CancelAll();
    }

    void CancelAll()
    {
        EnumHelper<LocalPushNotificationType>.ForEach(type => notifications.Cancel(type.ToString()));
    }

    void ScheduleAll()
    {
        // Cancelling comes before the look at the switch, so that turning notifications off also
        // removes what was planned before.
        CancelAll();
        if (!permission.IsEnabled.Value) return;
        // The default time lets the factory use the delay that the config has for the type.
        foreach (var type in GenericReminderTypes) notifications.Schedule(factory.Create(type, default));
        events.Schedule();
    }
}
