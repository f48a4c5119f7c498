/*
 * Registers the reminder code in two contexts: the root has config, storage, permission and the
 * service that talks to the system, and the game context adds the scheduler and the event
 * reminders, which build on these.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Help;

/// <summary>Root context.</summary>
public sealed class PushNotificationInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Instance(ConfigFile.Read<LocalPushNotificationConfig>());
        binder.Instance(ConfigFile.Read<AppNotificationsConfig>());
        binder.Bind<DefaultLocalPushNotificationsStorage>();
        binder.Bind<LocalPushNotificationPersistence>();
        binder.Bind<LocalPushNotificationsPermissionModel>();
        binder.Bind<ReminderClick>();
        binder.Bind<LocalPushNotificationConnectionFactory>();
        binder.Bind<LocalPushNotificationService>();
        binder.Bind<LocalPushNotificationFactory>();
        // Its whole work is the subscription made in its constructor, so it must be created
        // without waiting until something asks for it.
        binder.Bind<LocalPushNotificationsAnalyticsService>().Eager();
    }
}

/// <summary>Game context.</summary>
public sealed class AppNotificationsInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<EventReminders>();
        binder.Bind<ReminderNotificationScheduler>();
    }
}
