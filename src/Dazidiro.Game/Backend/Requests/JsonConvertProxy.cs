using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;

namespace Dazidiro.Backend;

/// <summary>How the service and its client write JSON.</summary>
public static class JsonConvertProxy
{
    static readonly JsonSerializerSettings Settings = new()
    {
        DateParseHandling = DateParseHandling.None, // a text that looks like a date stays as it is
        DateTimeZoneHandling = DateTimeZoneHandling.Utc,
        ObjectCreationHandling = ObjectCreationHandling.Replace,
        MetadataPropertyHandling = MetadataPropertyHandling.Ignore, // a member may be called $type, and hold anything
        ContractResolver = new RecordsWithoutHoles(),
    };

    public static JsonSerializer Serializer { get; } = JsonSerializer.Create(Settings);

    public static string Serialize(object value, Formatting formatting) => JsonConvert.SerializeObject(value, formatting, Settings);

    /// <exception cref="JsonException">The text is something else, or nothing.</exception>
    public static T Deserialize<T>(string value) where T : class =>
        JsonConvert.DeserializeObject<T>(value, Settings) ?? throw new JsonSerializationException("There is nothing in it");

    /// <returns>Not for a text that is something else, or nothing.</returns>
    public static bool TryDeserialize<T>(string? value, [NotNullWhen(true)] out T? read) where T : class
    {
        try
        {
            read = string.IsNullOrEmpty(value) ? null : JsonConvert.DeserializeObject<T>(value, Settings);
        }
        catch (Exception e) when (IsBadText(e))
        {
            read = null;
        }
        return read is not null;
    }

    /// <summary>Whether it was the text that made reading fail, with whatever the many converters throw.</summary>
    public static bool IsBadText(Exception e) => e is JsonException or FormatException or OverflowException or ArgumentException or InvalidCastException;
}
