/*
 * Keeps a server date running. Each frame Update polls the connection and either takes over a
 * finished answer or moves the stored date on by the frame's delta time. Requests go out on
 * construction, after an app pause, when the update interval has passed, on demand and when a
 * block is lifted. SetNow puts in another date and blocks the connection.
 */
namespace Dazidiro.Common;

public sealed class ServerTimeProvider : IServerTimeProvider, ICheatServerTimeUpdater
{
    readonly IServerTimeStorage storage;
    readonly IServerTimeConnection connection;
    readonly IServerTimeConfig config;
    readonly IRealTimeTimeProvider time;
    readonly IServerTimeLogger logger;
    readonly ReactiveProperty<ServerTimeConnectionStatus> connectionStatus = new(ServerTimeConnectionStatus.None);
    /// <summary>
    /// Frame time in seconds since a request last finished. A failure resets it too, so Update
    /// waits a whole interval before it tries again.
    /// </summary>
    float timeSinceUpdate;
    bool blockServerConnection;

    public ServerTimeProvider(
        IServerTimeStorage storage, IServerTimeConnection connection, IServerTimeConfig config, IRealTimeTimeProvider time, IServerTimeLogger logger,
        IDispatcher dispatcher, IDisposer disposer)
    {
        this.storage = storage;
        this.connection = connection;
        this.config = config;
        this.time = time;
        this.logger = logger;
        connectionStatus.AddTo(disposer);
        dispatcher.EveryUpdate.Subscribe(Update).AddTo(disposer);
        dispatcher.OnAppPauseLeave().Subscribe(Send).AddTo(disposer);
        Send();
    }

    public IReadOnlyReactiveProperty<DateTime> NowUtc => storage.NowUtc;
    public IReadOnlyReactiveProperty<DateTime> LastSyncedServerTimeUtc => storage.LastSyncedServerTimeUtc;
    public IReadOnlyReactiveProperty<ServerTimeConnectionStatus> ConnectionStatus => connectionStatus;

    public bool BlockServerConnection
    {
        get => blockServerConnection;
        set
        {
            blockServerConnection = value;
            if (value) connection.Clear();
            else Send();
        }
    }

    public void ForceGetServerTimeRequest()
    {
        if (!blockServerConnection) connection.SendWebRequest();
    }

    public void SetNow(DateTime dateTime)
    {
        storage.UpdateServerTime(dateTime, forceSave: true);
        // Set through the property, which also drops a running request; its answer would otherwise
        // replace the date just set.
        BlockServerConnection = true;
    }

    void Send()
    {
        if (!blockServerConnection) connection.TrySendOrScheduleWebRequest();
    }

    void Update()
    {
        var status = connectionStatus.Value = connection.GetStatus();
        if (status is ServerTimeConnectionStatus.Success or ServerTimeConnectionStatus.Error)
        {
            // The answer has to be read before Clear, which throws it away.
            var isSynced = Take(status);
            connection.Clear();
            timeSinceUpdate = 0;
            // The answer is already this frame's date, so delta time must not be added. After a
            // failure the old date runs on below.
            if (isSynced) return;
        }
        storage.UpdateServerTime(NowUtc.Value.AddSeconds(time.DeltaTime), forceSave: false);
        timeSinceUpdate += time.DeltaTime;
        // A request still under way is left alone, however long the interval has been over, since
        // sending would cancel it.
        if (status == ServerTimeConnectionStatus.None && timeSinceUpdate >= config.UpdateIntervalInSeconds) Send();
    }

    bool Take(ServerTimeConnectionStatus status)
    {
        if (status == ServerTimeConnectionStatus.Error)
        {
            logger.LogConnectionError(connection);
            return false;
        }
        if (connection.GetDateResponseHeader() is not { } now)
        {
            logger.LogParsingError(connection);
            return false;
        }
        storage.UpdateServerTime(now.UtcDateTime, forceSave: true);
        storage.UpdateLastSyncedServerTime(now.UtcDateTime);
        logger.LogReceivedResponse(connection);
        return true;
    }
}
