using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.LocalBackend;

/// <summary>The service's own files.</summary>
static class StoredJson
{
    static readonly JsonSerializerSettings Settings = new()
    {
        DateParseHandling = DateParseHandling.None, // what looks like a date in a text stays as it is
        DateTimeZoneHandling = DateTimeZoneHandling.Utc,
        Formatting = Formatting.Indented,
        NullValueHandling = NullValueHandling.Ignore,
        ObjectCreationHandling = ObjectCreationHandling.Replace,
    };

    /// <returns>Nothing without a file, or when it cannot be read; then it is kept under another name.</returns>
    public static T? Read<T>(string path, ILogger? logger) where T : class
    {
        if (!File.Exists(path)) return null;
        try
        {
            var stored = JsonConvert.DeserializeObject<JToken>(File.ReadAllText(path), Settings) as JContainer ?? throw new JsonException("It is empty.");
            if (stored.Descendants().Any(part => part.Type == JTokenType.Null)) throw new JsonException("It has a hole."); // nobody writes null
            return stored.ToObject<T>(JsonSerializer.Create(Settings));
        }
        catch (JsonException e)
        {
            logger?.Error($"Service: {path} cannot be read and is kept as {SafeFile.SetAside(path)}", e);
            return null;
        }
    }

    public static void Write<T>(string path, T value) => SafeFile.Write(path, Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(value, Settings)));
}
