using System.Collections;

namespace Dazidiro.Common;

/// <summary>A notification that has been shown.</summary>
public sealed record LocalPushNotificationIntent(string Id, string Channel, string Title, string Text, string IntentData);

public interface ILocalPushNotificationService
{
    /// <summary>What is shown while the game runs.</summary>
    IObservable<LocalPushNotificationIntent> NotificationReceived { get; }

    /// <summary>The player has come by one.</summary>
    IObservable<LocalPushNotificationIntent> AppOpenFromNotification { get; }

    /// <summary>In place of one of the same type.</summary>
    /// <returns>False if the player wants none, or its time has passed.</returns>
    bool Schedule(ILocalPushNotification notification);

    void Cancel(string type);

    /// <summary>Asks the system, where it wants to be asked. Nothing can be scheduled before.</summary>
    IEnumerator RequestNotificationAuthorization();

    /// <summary>By which the game was opened.</summary>
    IOptional<LocalPushNotificationIntent> GetLastNotificationIntent();
}

public interface ILocalPushNotificationsPermissionModel
{
    /// <summary>Whether this computer shows any.</summary>
    bool IsAvailable { get; }

    /// <summary>Whether the player wants any.</summary>
    IReadOnlyReactiveProperty<bool> IsEnabled { get; }

    void SetIsEnabled(bool value);
}
