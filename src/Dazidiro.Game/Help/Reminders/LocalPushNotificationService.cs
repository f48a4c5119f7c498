/*
 * Stands between the game and the system's notifications: the connection plans, cancels and
 * reports them, while the persistence keeps the id for each type, so that callers need to know
 * only the type. Initialize ties the request for permission to the player's switch and the look
 * for an opening notification to each return to the game. Until the connection is initialised,
 * Schedule refuses and no last intent is given.
 */
using System.Collections;
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Help;

/// <summary>Hands notifications to the system, at most one of each type, as long as the player wants any.</summary>
public sealed class LocalPushNotificationService(
    ILocalPushNotificationsPermissionModel permission, ILocalPushNotificationConnectionFactory connections, ITimeService time, IDispatcher dispatcher,
    ILocalPushNotificationPersistence persistence, ILocalPushNotificationConfig config, IDisposer disposer) : ILocalPushNotificationService, IInitializable
{
    readonly ILocalPushNotificationConnection connection = connections.Create();
    readonly Subject<LocalPushNotificationIntent> appOpenFromNotification = new Subject<LocalPushNotificationIntent>().AddTo(disposer);

    public IReadOnlyReactiveProperty<bool> Initialized => connection.Initialized;
    public IObservable<LocalPushNotificationIntent> NotificationReceived => connection.NotificationReceived;
    public IObservable<LocalPushNotificationIntent> AppOpenFromNotification => appOpenFromNotification;

    public void Initialize()
    {
        // The switch gives its present value first. Skipping it means that only a later change to
        // on asks for permission; with RequestPermissionOnStartup a switch that is already on asks
        // at once.
        permission.IsEnabled.Skip(config.RequestPermissionOnStartup ? 0 : 1).IfTrue()
            .SubscribeBlind(() => dispatcher.StartRoutine(RequestNotificationAuthorization())).AddTo(disposer);
        // Whoever is back is told by what, before it goes with all that is shown.
        dispatcher.OnAppPauseLeave().StartWith(Unit.Default).SubscribeBlind(() => GetLastNotificationIntent().IfPresent(appOpenFromNotification.OnNext))
            .AddTo(disposer);
        dispatcher.OnAppPause().Where(_ => Initialized.Value).SubscribeBlind(connection.CancelAllDisplayed).AddTo(disposer);
    }

    public bool Schedule(ILocalPushNotification notification)
    {
        // A refusal comes before Cancel, so an earlier notification of this type stays planned. A
        // fire time equal to now still passes.
        if (!Initialized.Value || !permission.IsEnabled.Value || notification.FireTime < time.ClientNow) return false;
        // The old id must be used before RegisterNotification overwrites it, or two of one type
        // would wait.
        Cancel(notification.Type);
        persistence.RegisterNotification(notification, connection.Schedule(notification));
        return true;
    }

    public void Cancel(string type) => persistence.GetCachedNotificationId(type).IfPresent(id =>
    {
        connection.Cancel(id);
        persistence.ClearNotification(type);
    });

    public IEnumerator RequestNotificationAuthorization() => connection.RequestAuthorization();

    public IOptional<LocalPushNotificationIntent> GetLastNotificationIntent() =>
        Initialized.Value ? connection.GetLastNotificationIntent() : Optional.Empty<LocalPushNotificationIntent>();
}
