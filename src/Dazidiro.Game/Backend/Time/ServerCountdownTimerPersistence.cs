using Dazidiro.Savegames;

namespace Dazidiro.Backend;

/// <summary>Where a countdown notes its end.</summary>
public interface IServerCountdownTimerPersistence
{
    DateTime EndTime { get; set; }

    /// <summary>Whether the time was certain when the end was set.</summary>
    bool EndTimeIsValid { get; set; }
}

public sealed class InMemoryServerCountdownTimerPersistence : IServerCountdownTimerPersistence
{
    public DateTime EndTime { get; set; }
    public bool EndTimeIsValid { get; set; }
}

public sealed class ServerCountdownTimerPersistence(ServerCountdownTimerSavegame savegame) : IServerCountdownTimerPersistence
{
    public DateTime EndTime { get => savegame.EndTime; set => savegame.EndTime = value; }
    public bool EndTimeIsValid { get => savegame.EndTimeIsValid; set => savegame.EndTimeIsValid = value; }
}
