namespace Dazidiro.Savegames;

/// <summary>A countdown on the service's clock.</summary>
public sealed class ServerCountdownTimerSavegame
{
    public DateTime EndTime;

    /// <summary>Whether the time was certain when the end was set.</summary>
    public bool EndTimeIsValid;
}
