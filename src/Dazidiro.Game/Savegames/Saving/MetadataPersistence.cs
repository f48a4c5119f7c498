/*
 * Reads and writes straight through to the MetaDataSavegame it was given and keeps no copy, so a
 * change made before a snapshot is part of that save. The creation time can only be read here, as
 * play time is measured from it.
 */
namespace Dazidiro.Savegames;

/// <summary>When the savegame was begun, and when and by which game it was last saved.</summary>
public interface IMetadataPersistence
{
    DateTime CreatedAtUtc { get; }
    DateTime UpdatedAtUtc { get; set; }
    string ClientVersion { get; set; }
    string ClientBuild { get; set; }
    /// <summary>
    /// In ticks of 100 nanoseconds; MetaDataModel sets it to the time between creation and last
    /// save.
    /// </summary>
    long PlayTimeTicks { get; set; }
}

public sealed class MetadataPersistence(MetaDataSavegame savegame) : IMetadataPersistence
{
    public DateTime CreatedAtUtc => savegame.CreatedAtUtc;
    public DateTime UpdatedAtUtc { get => savegame.UpdatedAtUtc; set => savegame.UpdatedAtUtc = value; }
    public string ClientVersion { get => savegame.ClientVersion; set => savegame.ClientVersion = value; }
    public string ClientBuild { get => savegame.ClientBuild; set => savegame.ClientBuild = value; }
    public long PlayTimeTicks { get => savegame.PlayTimeTicks; set => savegame.PlayTimeTicks = value; }
}
