using System.ComponentModel;
using System.ComponentModel.DataAnnotations;
using Dazidiro.Savegames;

namespace Dazidiro.Cheats;

/// <summary>Puts the game's date forward or back. The computer's stays, and so does the one that the service tells.</summary>
[Category("Time")]
public sealed class GameTimeCheatContainer(
    IDebugTimeService time, IServerTimeService serverTime, IApplicationTimePersistence applicationTime) : ICheatContainer
{
    const double TenYears = 10 * 365.0 * 24 * 3600; // seconds

    double utcOffset, clientOffset;

    [Sort(0)] public string UtcNow => $"{time.UtcNow:yyyy-MM-dd HH:mm:ss}";
    [Sort(1)] public string ClientNow => $"{time.ClientNow:yyyy-MM-dd HH:mm:ss}";

    /// <summary>By which events, seasons and offers go, told in the time zone of this computer.</summary>
    [Sort(1)] public string ServerNow => $"{serverTime.LocalNow:yyyy-MM-dd HH:mm:ss}";

    [Sort(2), Range(-TenYears, TenYears)]
    public double UtcOffsetSeconds
    {
        get => utcOffset;
        set => time.SetUtcOffset(utcOffset = value);
    }

    [Sort(3), Range(-TenYears, TenYears)]
    public double ClientOffsetSeconds
    {
        get => clientOffset;
        set => time.SetClientOffset(clientOffset = value);
    }

    /// <summary>Right after the start that of the game before, by the computer's clock.</summary>
    [Sort(4)]
    public string LastSave => applicationTime.LastSavedTimeStamp is var saved && saved > time.Min
        ? $"{saved:yyyy-MM-dd HH:mm:ss}, {time.GetSecondsUntilNow(saved)} s ago" : "unknown";
}
