using Newtonsoft.Json;

namespace Dazidiro.Savegames;

/// <summary>What stands in a file: the header for everybody to read, and the whole document, packed.</summary>
public sealed class SavegameDto : ISavegame
{
    [JsonConstructor]
    public SavegameDto() { }

    public SavegameDto(ISavegame savegame, string? data)
    {
        Id = savegame.Id;
        Version = savegame.Version;
        MetaDataSavegame = savegame.MetaDataSavegame;
        ResetHistorySavegame = savegame.ResetHistorySavegame;
        Data = data;
    }

    public string Id { get; set; } = "";
    public int Version { get; set; }
    public MetaDataSavegame MetaDataSavegame { get; set; } = new();
    public ResetHistorySavegame ResetHistorySavegame { get; set; } = new();

    /// <summary>Made by <see cref="ICompression"/>.</summary>
    public string? Data { get; set; }
}
