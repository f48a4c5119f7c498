namespace Dazidiro.Engine.Systems;

/// <summary>Notes that the computer shows by itself at their time, also when the game is closed or the computer was off in between.</summary>
public interface ISystemNotifications
{
    /// <summary>False where the system has nobody who would do that.</summary>
    bool IsAvailable { get; }

    void Schedule(SystemNotification notification);

    /// <summary>Nothing happens if it has been shown already.</summary>
    void Cancel(string id);
}

/// <param name="Id">Letters, digits and hyphens, at most sixteen.</param>
/// <param name="Sender">Who says it.</param>
/// <param name="Title">One line.</param>
/// <param name="Text">Below it.</param>
/// <param name="TimeUtc">When it is shown.</param>
public sealed record SystemNotification(string Id, string Sender, string Title, string Text, DateTime TimeUtc);
