/*
 * Turns values into JSON and back with one settings object, taken from the provider at
 * construction.
 */
using Newtonsoft.Json;

namespace Dazidiro.Savegames;

public sealed class SavegameJsonParser(IJsonSerializerSettingsProvider settingsProvider) : ISavegameJsonParser
{
    readonly JsonSerializerSettings settings = settingsProvider.GetSettings();

    /// <summary>
    /// Without the cast this overload would call itself without end.
    /// </summary>
    public string ToJson(ISavegame savegame) => ToJson((object)savegame);

    public string ToJson(object value) => JsonConvert.SerializeObject(value, settings);

    /// <summary>
    /// The JSON text null deserializes to null and is refused here.
    /// </summary>
    public T FromJson<T>(string json) =>
        JsonConvert.DeserializeObject<T>(json, settings) ?? throw new JsonSerializationException($"No {typeof(T).Name} in the text");
}
