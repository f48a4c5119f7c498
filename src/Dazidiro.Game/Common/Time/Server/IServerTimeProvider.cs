namespace Dazidiro.Common;

/// <summary>A clock that no change of the computer's date can move. Between the answers of a server it measures the time itself.</summary>
public interface IServerTimeProvider
{
    /// <summary>UTC, a new value in every frame.</summary>
    IReadOnlyReactiveProperty<DateTime> NowUtc { get; }
    IReadOnlyReactiveProperty<DateTime> LastSyncedServerTimeUtc { get; }
    IReadOnlyReactiveProperty<ServerTimeConnectionStatus> ConnectionStatus { get; }

    /// <summary>Asks now, even if there seems to be no network.</summary>
    void ForceGetServerTimeRequest();
}

public interface ICheatServerTimeUpdater
{
    bool BlockServerConnection { get; set; }

    /// <summary>Also blocks the connection, so that the time stays.</summary>
    void SetNow(DateTime dateTime);
}

public enum ServerTimeConnectionStatus
{
    None = 0,
    InProgress = 1,
    Success = 2,
    Error = 3,
}

public interface IServerTimeConfig
{
    int UpdateIntervalInSeconds { get; }
    int WebRequestTimeoutInSeconds { get; }
    string EndpointUrl { get; }
}

/// <param name="EndpointUrl">Any page: its answer is dated. Without one nobody is asked.</param>
public sealed record ServerTimeConfig(string EndpointUrl, int UpdateIntervalInSeconds = 60, int WebRequestTimeoutInSeconds = 3) : IServerTimeConfig;
