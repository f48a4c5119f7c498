using System.ComponentModel;

namespace Dazidiro.Backend;

public enum ServerConnectionOverride
{
    None = 0,
    Connected = 1,
    Disconnected = 2,
}

/// <summary>What offers for a limited time believe of the service.</summary>
[Category("Pombrook")]
public sealed class ServerConnectionCheatContainer(
    ICheatServerConnectionAvailabilityModel connection, IServerTimeBroadcastService time) : ICheatContainer
{
    ServerConnectionOverride answer;

    /// <summary>Offers rely on it for some minutes.</summary>
    [Sort(2)] public string LastServerTime => $"{time.LastServerTime.Value:u}";

    [Sort(2)]
    public ServerConnectionOverride ServerConnection
    {
        get => answer;
        set
        {
            answer = value;
            connection.OverrideIsConnected = value == ServerConnectionOverride.None ? null : value == ServerConnectionOverride.Connected;
        }
    }
}
