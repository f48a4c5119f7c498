namespace Dazidiro.Common;

/// <summary>A reminder that reaches the player while the game is closed.</summary>
/// <param name="Type">Of each type at most one waits.</param>
/// <param name="IntentData">Comes back when the game is opened from it.</param>
/// <param name="FireTime">Local time.</param>
public sealed record LocalPushNotification(string Type, string Title, string Text, string IntentData, DateTime FireTime, string SmallIcon = "",
    string LargeIcon = "");

public interface ILocalPushNotificationService
{
    /// <summary>In place of one of the same type.</summary>
    /// <returns>False if the player wants none, or its time has passed.</returns>
    bool Schedule(LocalPushNotification notification);

    void Cancel(string type);
}

public interface ILocalPushNotificationsPermissionModel
{
    /// <summary>Whether the player wants any.</summary>
    IReadOnlyReactiveProperty<bool> IsEnabled { get; }

    void SetIsEnabled(bool value);
}
