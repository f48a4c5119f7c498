namespace Dazidiro.Savegames;

public sealed class ServerTimedDurationCollectionSavegame : CollectionSavegame<ServerTimedDurationSavegame>;

public sealed class ServerTimedDurationSavegame
{
    public string PackageId = "";
    public DateTime StartTimeUtc;

    /// <summary>When it ends, as the offer said when it was last there.</summary>
    public ServerCountdownTimerSavegame Countdown = new();
}
