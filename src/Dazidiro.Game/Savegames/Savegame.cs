/*
 * Holds a player's data together with its id, version, metadata and reset history. The sealed
 * class fixes the data type to SavegameData and passes its arguments on in another order than it
 * takes them.
 */
namespace Dazidiro.Savegames;

/// <summary>The whole state of a player, as one document.</summary>
public class Savegame<T>(string id, int version, MetaDataSavegame? metaDataSavegame, ResetHistorySavegame? resetHistorySavegame, T data) : ISavegame<T>
{
    public string Id { get; set; } = id;
    public int Version { get; set; } = version;
    /// <summary>
    /// Null is allowed for the metadata and the reset history; each then starts as an empty record.
    /// </summary>
    public MetaDataSavegame MetaDataSavegame { get; set; } = metaDataSavegame ?? new();
    public ResetHistorySavegame ResetHistorySavegame { get; set; } = resetHistorySavegame ?? new();
    public T Data { get; set; } = data;
}

public sealed class Savegame(string id, int version, SavegameData data, MetaDataSavegame? metaDataSavegame, ResetHistorySavegame? resetHistorySavegame)
    : Savegame<SavegameData>(id, version, metaDataSavegame, resetHistorySavegame, data);
