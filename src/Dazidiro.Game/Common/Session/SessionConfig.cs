namespace Dazidiro.Common;

public interface ISessionConfig
{
    /// <summary>Whoever was away for so long starts a new session.</summary>
    int MinInactiveTimeForNewSessionStartSeconds { get; }
    int SessionTimerRefreshIntervalSeconds { get; }
}

public sealed record SessionConfig(int MinInactiveTimeForNewSessionStartSeconds, int SessionTimerRefreshIntervalSeconds) : ISessionConfig;
