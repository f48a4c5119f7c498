using System.Collections;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Engine.Systems;

namespace Dazidiro.Help;

/// <summary>Whoever shows notifications while the game is closed.</summary>
public interface ILocalPushNotificationConnection
{
    /// <returns>The id by which it can be called off.</returns>
    string Schedule(ILocalPushNotification notification);

    void Cancel(string id);
    void CancelAllDisplayed();
    IObservable<LocalPushNotificationIntent> NotificationReceived { get; }

    /// <summary>The system allows it.</summary>
    IReadOnlyReactiveProperty<bool> Initialized { get; }

    IOptional<LocalPushNotificationIntent> GetLastNotificationIntent();
    IEnumerator RequestAuthorization();
}

/// <summary>
/// Notifications of a desktop, which always allows them. Where the system shows none, or nobody plays, they only stand in
/// the game's own list.
/// </summary>
public sealed class DesktopLocalPushNotificationConnection(
    ISystemNotifications? system, ILocalPushNotificationConfig config, ReminderClick click) : ILocalPushNotificationConnection
{
    readonly ReactiveProperty<bool> initialized = new(false);
    readonly Subject<LocalPushNotificationIntent> notificationReceived = new();
    readonly Dictionary<string, IDisposable> toCome = [];

    public IObservable<LocalPushNotificationIntent> NotificationReceived => notificationReceived;
    public IReadOnlyReactiveProperty<bool> Initialized => initialized;

    public string Schedule(ILocalPushNotification notification)
    {
        var (id, time) = (Guid.NewGuid().ToString("N")[..16], notification.FireTime.ToUniversalTime());
        var intent = new LocalPushNotificationIntent(id, config.ChannelId, notification.Title, notification.Text, notification.IntentData);
        system?.Schedule(new(id, new(config.ChannelName, config.ChannelDescription, config.CategoryIdentifier), intent.Title, intent.Text, time,
            click.CommandFor(intent)));
        toCome[id] = Observable.Timer(new DateTimeOffset(time), MainThread.UnscaledScheduler).SubscribeBlind(() => notificationReceived.OnNext(intent));
        return id;
    }

    public void Cancel(string id)
    {
        if (toCome.Remove(id, out var timer)) timer.Dispose();
        system?.Cancel(id);
    }

    /// <summary>Whoever has come by one leaves, or has come back by himself.</summary>
    public void CancelAllDisplayed()
    {
        click.Forget();
        system?.ClearShown();
    }

    public IOptional<LocalPushNotificationIntent> GetLastNotificationIntent() => click.Read();

    public IEnumerator RequestAuthorization()
    {
        initialized.Value = true;
        yield break;
    }
}

public interface ILocalPushNotificationConnectionFactory
{
    ILocalPushNotificationConnection Create();
}

public sealed class LocalPushNotificationConnectionFactory(
    ISystemNotifications system, ILocalPushNotificationConfig config, ReminderClick click, UnattendedSession? unattended = null)
    : ILocalPushNotificationConnectionFactory
{
    public ILocalPushNotificationConnection Create() =>
        new DesktopLocalPushNotificationConnection(unattended is null && system.IsAvailable ? system : null, config, click);
}
