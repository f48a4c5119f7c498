namespace Dazidiro.Common;

/// <summary>A reminder that reaches the player while the game is closed.</summary>
public interface ILocalPushNotification
{
    /// <summary>Of each type at most one waits.</summary>
    string Type { get; }
    string Title { get; }
    string Text { get; }

    /// <summary>Comes back when the game is opened from it.</summary>
    string IntentData { get; }

    /// <summary>Local time.</summary>
    DateTime FireTime { get; }
}

/// <inheritdoc cref="ILocalPushNotification"/>
public sealed record LocalPushNotification(string Type, string Title, string Text, string IntentData, DateTime FireTime, string SmallIcon = "",
    string LargeIcon = "") : ILocalPushNotification;
