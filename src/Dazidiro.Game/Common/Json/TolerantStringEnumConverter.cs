using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Dazidiro.Common;

/// <summary>Saves values by name, so that they may be renumbered; a name that is gone reads as the zero member.</summary>
public sealed class TolerantStringEnumConverter<T> : StringEnumConverter where T : struct, Enum
{
    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        try
        {
            return base.ReadJson(reader, objectType, existingValue, serializer);
        }
        catch (JsonException)
        {
            MainThread.Report(new FormatException($"{reader.Value} can not be converted to type {typeof(T).FullName}, falling back to default {default(T)}"));
            return default(T);
        }
    }
}
