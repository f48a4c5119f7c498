using Newtonsoft.Json;

namespace Dazidiro.Savegames;

public sealed class ServerTimedDurationCollectionSavegame : CollectionSavegame<ServerTimedDurationSavegame>;

public sealed class ServerTimedDurationSavegame
{
    public string PackageId = "";
    public DateTime StartTimeUtc;

    /// <summary>When it ends, as the offer says. Counted anew at each start.</summary>
    [JsonIgnore]
    public ServerCountdownTimerSavegame Countdown = new();
}
