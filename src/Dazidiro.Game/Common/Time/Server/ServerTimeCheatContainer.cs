using System.ComponentModel;
using System.Globalization;

namespace Dazidiro.Common;

/// <summary>The date by which the game's own service goes, where a server tells it.</summary>
[Category("Time")]
public sealed class ServerTimeCheatContainer(IServerTimeProvider server, ICheatServerTimeUpdater updater, ILogger logger) : ICheatContainer
{
    /// <summary>Another date stays until the server is asked again.</summary>
    [Sort(10)]
    public string ServerUtcNow
    {
        get => $"{server.NowUtc.Value:yyyy-MM-dd HH:mm:ss}";
        set
        {
            if (DateTime.TryParse(value, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var date))
                updater.SetNow(date);
            else logger.Error("{0} is no date such as 2030-12-31 12:00", value);
        }
    }

    [Sort(11)]
    public string LastAnswer => $"{server.LastSyncedServerTimeUtc.Value:yyyy-MM-dd HH:mm:ss}"
        + (updater.BlockServerConnection ? ", not asked any more" : server.ConnectionStatus.Value == ServerTimeConnectionStatus.InProgress ? ", asking" : "");

    [Sort(12)]
    public void AskServer()
    {
        updater.BlockServerConnection = false;
        server.ForceGetServerTimeRequest();
    }
}
