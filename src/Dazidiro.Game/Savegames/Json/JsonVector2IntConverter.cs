/*
 * Teaches Newtonsoft.Json to store a GridPosition as an object with x and y. WriteJson and
 * ReadJson must agree on these names, or stored positions can no longer be read.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Savegames;

/// <summary>Saves a position as <c>{"x":3,"y":-2}</c>; null reads as the origin.</summary>
public sealed class JsonVector2IntConverter : JsonConverter
{
    public override bool CanConvert(Type objectType) => objectType == typeof(GridPosition);

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        if (value is not GridPosition(var x, var y))
        {
            writer.WriteNull();
            return;
        }
        writer.WriteStartObject();
        writer.WritePropertyName("x");
        writer.WriteValue(x);
        writer.WritePropertyName("y");
        writer.WriteValue(y);
        writer.WriteEndObject();
    }

    public override object ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null) return default(GridPosition);
        // Loading the whole object leaves the reader at its end, where the serializer goes on, and
        // lets x and y come in either order.
        var json = JObject.Load(reader);
        return new GridPosition(Member("x"), Member("y"));

        // An absent member does not count as 0: {"x":3} throws.
        int Member(string name) => json[name]?.Value<int>() ?? throw new JsonSerializationException($"A position without {name}: {json}");
    }
}
