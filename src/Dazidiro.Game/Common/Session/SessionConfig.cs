namespace Dazidiro.Common;

public interface ISessionConfig
{
    /// <summary>Who was away for so long starts a new session.</summary>
    int MinInactiveTimeForNewSessionStartSeconds { get; }
    int SessionTimerRefreshIntervalSeconds { get; }
}

public sealed record SessionConfig(int MinInactiveTimeForNewSessionStartSeconds, int SessionTimerRefreshIntervalSeconds) : ISessionConfig;
