namespace Dazidiro.Savegames;

public sealed class MetaDataSavegame
{
    public DateTime CreatedAtUtc;

    /// <summary>The last save; the smallest time before the first one.</summary>
    public DateTime UpdatedAtUtc;

    public string ClientVersionCreatedAt = "";
    public string ClientBuildCreatedAt = "";
    public string ClientVersion = "";
    public string ClientBuild = "";

    /// <summary>Calendar time since the savegame was created.</summary>
    public long PlayTimeTicks;
}
