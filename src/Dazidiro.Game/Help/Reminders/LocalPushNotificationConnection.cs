using System.Collections;
using System.Reactive.Linq;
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
/// Notifications of a desktop. They need no permission, go by themselves, and don't tell who has tapped them. Where the
/// system shows none, or nobody plays, they only stand in the game's own list.
/// </summary>
public sealed class DesktopLocalPushNotificationConnection(ISystemNotifications? system, string sender) : ILocalPushNotificationConnection
{
    public IObservable<LocalPushNotificationIntent> NotificationReceived => Observable.Never<LocalPushNotificationIntent>();
    public IReadOnlyReactiveProperty<bool> Initialized { get; } = new ReactiveProperty<bool>(true);

    public string Schedule(ILocalPushNotification notification)
    {
        var id = Guid.NewGuid().ToString("N")[..16];
        system?.Schedule(new(id, sender, notification.Title, notification.Text, notification.FireTime.ToUniversalTime()));
        return id;
    }

    public void Cancel(string id) => system?.Cancel(id);
    public void CancelAllDisplayed() { }
    public IOptional<LocalPushNotificationIntent> GetLastNotificationIntent() => Optional.Empty<LocalPushNotificationIntent>();

    public IEnumerator RequestAuthorization()
    {
        yield break;
    }
}

public interface ILocalPushNotificationConnectionFactory
{
    ILocalPushNotificationConnection Create();
}

public sealed class LocalPushNotificationConnectionFactory(
    ISystemNotifications system, ILocalPushNotificationConfig config, UnattendedSession? unattended = null) : ILocalPushNotificationConnectionFactory
{
    public ILocalPushNotificationConnection Create() =>
        new DesktopLocalPushNotificationConnection(unattended is null && system.IsAvailable ? system : null, config.ChannelName);
}
