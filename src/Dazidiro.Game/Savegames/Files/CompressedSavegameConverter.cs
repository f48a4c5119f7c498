using Newtonsoft.Json;

namespace Dazidiro.Savegames;

/// <summary>Between the document of a savegame and the file that it travels in.</summary>
public interface ISavegameConverter
{
    ISavegame ToStorable<T>(ISavegame<T> savegame);

    /// <summary>Takes the document out of its file. What is no packed document stays as it is, for the next step to judge.</summary>
    SavegameJsonObject FromStorable(SavegameJsonObject savegameJsonObject);
}

public sealed class CompressedSavegameConverter(ISavegameJsonParser parser, ICompression compression) : ISavegameConverter
{
    // A file may carry notes that this version does not know.
    static readonly JsonSerializerSettings Lenient = new() { MissingMemberHandling = MissingMemberHandling.Ignore };

    public ISavegame ToStorable<T>(ISavegame<T> savegame) => new SavegameDto(savegame, compression.Compress(parser.ToJson(savegame)));

    public SavegameJsonObject FromStorable(SavegameJsonObject savegameJsonObject)
    {
        try
        {
            var data = JsonConvert.DeserializeObject<SavegameDto>(savegameJsonObject.JsonString, Lenient)?.Data;
            return string.IsNullOrWhiteSpace(data) ? savegameJsonObject : savegameJsonObject with { JsonString = compression.Decompress(data) };
        }
        catch (Exception e) when (e is JsonException or FormatException or InvalidDataException)
        {
            return savegameJsonObject;
        }
    }
}
