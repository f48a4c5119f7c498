using Newtonsoft.Json;

namespace Dazidiro.Savegames;

public interface ISavegameConverter
{
    ISavegame ToStorable<T>(ISavegame<T> savegame);

    /// <summary>Writes the document now. The function packs it, on whatever thread, while the game plays on.</summary>
    Func<ISavegame> PrepareStorable<T>(ISavegame<T> savegame);

    /// <summary>Takes the document out of its file. What is no packed document stays as it is, for the next step to judge.</summary>
    SavegameJsonObject FromStorable(SavegameJsonObject savegameJsonObject);
}

public sealed class CompressedSavegameConverter(ISavegameJsonParser parser, ICompression compression) : ISavegameConverter
{
    // A file may carry notes that this version does not know.
    static readonly JsonSerializerSettings Lenient = new() { MissingMemberHandling = MissingMemberHandling.Ignore };

    public ISavegame ToStorable<T>(ISavegame<T> savegame) => PrepareStorable(savegame)();

    public Func<ISavegame> PrepareStorable<T>(ISavegame<T> savegame)
    {
        var document = parser.ToJson(savegame);
        var storable = new SavegameDto(savegame, null);
        return () =>
        {
            storable.Data = compression.Compress(document);
            return storable;
        };
    }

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
