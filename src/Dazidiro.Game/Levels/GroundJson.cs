/*
 * Reads ground points, vectors and scenery places from arrays of numbers, checking the length
 * before it builds the value. LevelFile hands it to the serializer for levels and their additions.
 */
using System.Numerics;
using Newtonsoft.Json;

namespace Dazidiro.Levels;

/// <summary>Points and places of the ground as short arrays: [x, z] and [x, z, facing, height, scale].</summary>
sealed class GroundJson : JsonConverter
{
    public override bool CanWrite => false;

    public override bool CanConvert(Type type) => type == typeof(Vector2) || type == typeof(Vector3) || type == typeof(SceneryPlace);

    public override object ReadJson(JsonReader reader, Type type, object? existing, JsonSerializer serializer)
    {
        var n = serializer.Deserialize<float[]>(reader) ?? [];
        var most = type == typeof(Vector2) ? 2 : type == typeof(Vector3) ? 3 : 5;
        // A Vector2 takes exactly 2 numbers, a Vector3 exactly 3, a place 2 to 5. A null in the
        // file became an empty array above and fails here, too.
        if (n.Length > most || n.Length < Math.Min(most, type == typeof(Vector3) ? 3 : 2))
            throw new JsonSerializationException($"'{reader.Path}' should be an array of {most} numbers, not {n.Length}");
        if (type == typeof(Vector2)) return new Vector2(n[0], n[1]);
        if (type == typeof(Vector3)) return new Vector3(n[0], n[1], n[2]);
        // What is left out counts as 0, but the scale as 1: [10, 20, 90] stands at (10, 20), faces
        // 90, at height 0 and in full size.
        return new SceneryPlace(new(n[0], n[1]), n.ElementAtOrDefault(2), n.ElementAtOrDefault(3), n.Length > 4 ? n[4] : 1);
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) => throw new NotSupportedException();
}
