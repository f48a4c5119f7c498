namespace Dazidiro.Savegames;

public sealed class ServerTimedDurationCollectionSavegame : CollectionSavegame<ServerTimedDurationSavegame>;

public sealed class ServerTimedDurationSavegame
{
    public string PackageId = "";
    public DateTime StartTimeUtc;
}
