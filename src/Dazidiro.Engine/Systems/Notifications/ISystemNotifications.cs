namespace Dazidiro.Engine.Systems;

/// <summary>Notes that the computer shows by itself at their time, also when the game is closed or the computer was off in between.</summary>
public interface ISystemNotifications
{
    /// <summary>False where the system has nobody who would do that.</summary>
    bool IsAvailable { get; }

    void Schedule(SystemNotification notification);

    /// <summary>Nothing happens if it has been shown and has gone.</summary>
    void Cancel(string id);

    /// <summary>Takes away what has been shown and still stands there.</summary>
    void ClearShown();
}

/// <param name="Id">Letters, digits and hyphens, at most sixteen.</param>
/// <param name="Channel">Who says it.</param>
/// <param name="Title">One line.</param>
/// <param name="Text">Below it.</param>
/// <param name="TimeUtc">When it is shown.</param>
/// <param name="Command">What a click on it starts: a program and its words.</param>
public sealed record SystemNotification(
    string Id, NotificationChannel Channel, string Title, string Text, DateTime TimeUtc, IReadOnlyList<string> Command);

/// <param name="Name">The game's.</param>
/// <param name="Description">What it has to say there.</param>
/// <param name="Category">Of the same, for whoever sorts notes.</param>
public sealed record NotificationChannel(string Name, string Description, string Category);
