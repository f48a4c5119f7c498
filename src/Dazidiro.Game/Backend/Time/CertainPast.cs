namespace Dazidiro.Backend;

/// <summary>What no correction of a clock brings back, so nothing need be kept for that case any more.</summary>
public sealed class CertainPast(IServerTimeService serverTime, BackendConnection connection)
{
    /// <summary>The service within the process goes by the computer's date, of which even the year may be wrong.</summary>
    readonly TimeSpan doubt = TimeSpan.FromDays(connection.Setting is null ? 366 : 0);

    /// <summary>Nothing as long as the service has not told its date.</summary>
    public bool Includes(DateTime moment) => serverTime.LastServerTime - moment > doubt;
}
