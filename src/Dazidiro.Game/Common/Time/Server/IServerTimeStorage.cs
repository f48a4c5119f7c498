namespace Dazidiro.Common;

/// <summary>The server's time as it is known, kept so that a restarted game goes on from there.</summary>
public interface IServerTimeStorage
{
    IReadOnlyReactiveProperty<DateTime> NowUtc { get; }
    IReadOnlyReactiveProperty<DateTime> LastSyncedServerTimeUtc { get; }

    /// <param name="time">UTC.</param>
    /// <param name="forceSave">Now, not only within the next second.</param>
    void UpdateServerTime(DateTime time, bool forceSave);
    void UpdateLastSyncedServerTime(DateTime time);
}
