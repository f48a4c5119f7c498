/*
 * Writes the tree from SchemaAnalyser as a JSON schema. GenerateSchema is the way in from a type;
 * it analyses, packs and turns recursion into a reported failure. Pack chooses a method by value
 * type, and the methods for objects and lists call Pack again for what they hold. Marks that suit
 * any kind are added in Pack after that choice, the others in the method for their kind.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Common;

/// <summary>
/// Describes a record type as a JSON schema for the content editor, with what the attributes of its members add. The game
/// itself never asks, only whoever writes content: see <see cref="SchemaList"/>.
/// </summary>
public static class SchemaSerializer
{
    /// <returns>False when a type holds itself, which a schema can't say.</returns>
    public static bool GenerateSchema(Type type, out string result)
    {
        // Recursion is the one failure that ends in false. A wrongly declared alternative, for
        // example, still throws to the caller.
        try
        {
            result = Serialize(SchemaAnalyser.Analyse(type, type.Name, new HashSet<Type>()));
            return true;
        }
        catch (RecursiveTypeException e)
        {
            MainThread.Report(new InvalidOperationException($"Recursive Type Is Not Supported!\nType Graph Bottom Up:\n{e.Message}\n\n\n"));
            result = "";
            return false;
        }
    }

    public static string Serialize(ObjectSchema schema) => Pack(schema).ToString(Formatting.Indented);

    public static JObject Pack(ObjectSchema schema)
    {
        // Null is masked out because it does not change how a value is described. PackObject reads
        // it from the member to sort names into optional and required.
        var packed = (schema.ValueType & ~ValueType.Null) switch
        {
            ValueType.Object => PackObject(schema),
            ValueType.Array => PackArray(schema),
            ValueType.Enum => PackEnum(schema.Type),
            ValueType.DateTime => new() { ["type"] = "string", ["format"] = "date-time", ["isDate"] = true },
            ValueType.JsonNode => [],
            var kind => PackPrimitive(schema, kind),
        };
        if (schema.Find<TitleAttribute>() is { } title) packed.TryAdd("title", title.Title);
        if (schema.Find<DescriptionAttribute>() is { } description) packed["description"] = description.Description;
        if (schema.Has<IsAssetAttribute>()) packed["isAsset"] = true;
        if (schema.Has<PombrookEntitiesAttribute>()) packed["isEntityLinking"] = true;
        return packed;
    }

    static JObject PackObject(ObjectSchema schema)
    {
        // The order of these three checks matters. A dictionary has no analysed members to list,
        // and a type marked as a choice stays one even where the member is marked as a localised
        // text.
        if (schema.Type.IsDictionary()) return new() { ["type"] = "object" };
        if (schema.Type.IsDefined(typeof(OneOfAttribute), inherit: true)) return new() { ["oneOf"] = new JArray(schema.Properties.Select(PackAlternative)) };
        if (schema.Has<IsLocaAttribute>()) return new() { ["type"] = "object", ["isLoca"] = true };

        var (order, properties, optional, required) = (new JArray(), new JObject(), new JArray(), new JArray());
        foreach (var property in schema.Properties)
        {
            // A JsonProperty attribute without a name gives null and falls through to the next
            // source, down to the member's own name.
            var name = property.Find<JsonPropertyAttribute>()?.PropertyName ?? property.Find<JsonPropertyNameAttribute>()?.PropertyName ?? property.Name;
            // Add throws on a name that is already there, so two members written under the same
            // name fail instead of one replacing the other.
            properties.Add(name, Pack(property));
            // Keeps the analyser's order, fields before properties, as an array, since the members
            // of a JSON object have no order to rely on.
            order.Add(name);
            (property.ValueType.HasFlag(ValueType.Null) ? optional : required).Add(name);
        }
        var packed = new JObject { ["type"] = "object", ["order"] = order, ["properties"] = properties, ["additionalProperties"] = false };
        // An empty list is left out altogether, so a record without nullable members has no
        // "optional" entry.
        if (optional.Count > 0) packed["optional"] = optional;
        if (required.Count > 0) packed["required"] = required;
        return packed;
    }

    static JObject PackAlternative(ObjectSchema alternative)
    {
        var packed = Pack(alternative);
        // Without a key attribute the alternative is described like any other member, with no
        // narrowed key.
        if (alternative.Find<OneOfKeyAttribute>() is not { } key) return packed;
        // KeyName is the member's name in its class. Single throws unless exactly one member of
        // the alternative has it.
        var keyType = alternative.Properties.Single(property => property.Name == key.KeyName).Type;
        var name = Enum.GetName(keyType, key.EnumValue) ?? throw new ArgumentException($"{keyType} has no value {key.EnumValue}");
        // Narrows the key to the one value that selects this alternative: for the value b, an enum
        // of a, b, c becomes just b, and b is also the title. Replacing is harmless to the other
        // alternatives, as each was packed into its own tree.
        if (packed["properties"]?[key.KeyName]?["enum"] is { } values) values.Replace(new JArray(name));
        packed.Add("title", name);
        return packed;
    }

    static JObject PackArray(ObjectSchema schema)
    {
        // A list has exactly one schema below it, that of its elements. The marks for entities and
        // items stand on the list member but are written to the elements; an entity mark takes
        // precedence over an item mark.
        var items = Pack(schema.Properties[0]);
        if (schema.Find<PombrookEntitiesAttribute>() is { } entities)
        {
            // Compares with string[] itself, so a List<string> gets "x-entity".
            items[schema.Type == typeof(string[]) ? "x-entity-uuid" : "x-entity"] = true;
            items["allowedEntityTypes"] = new JArray(entities.Entities.Select(entity => $"{entity}"));
            if (entities.Properties.Length > 0) items["entityProperties"] = new JArray(entities.Properties.Select(property => $"{property}"));
        }
        else if (schema.Has<IsItemAttribute>()) items["isItem"] = true;
        var packed = new JObject { ["type"] = "array", ["items"] = items };
        if (schema.Has<IsSegmentPickerAttribute>()) packed["isSegmentPicker"] = true;
        return packed;
    }

    /// <summary>
    /// Enum.GetNames sorts by unsigned value, not by declaration. The ignore mark sits on the
    /// static field behind each name, hence the lookup by name.
    /// </summary>
    static JObject PackEnum(Type type) => new()
    {
        ["type"] = "string",
        ["enum"] = new JArray(Enum.GetNames(type).Where(name => !type.GetField(name)!.IsDefined(typeof(IgnoreInSchemaAttribute), inherit: false))),
    };

    static JObject PackPrimitive(ObjectSchema schema, ValueType kind)
    {
        // ToJsonValueType throws on combined flags, so kind has to arrive without Null.
        var packed = new JObject { ["type"] = kind.ToJsonValueType() };
        if (kind == ValueType.Integer && schema.Has<IsItemIdAttribute>()) packed["x-isItemId"] = true;
        // Bounds on a string or a boolean are passed over without an error.
        if (kind is not (ValueType.Integer or ValueType.Number)) return packed;
        if (schema.Find<MinimumAttribute>() is { } minimum) packed["minimum"] = Bound(minimum.Minimum);
        if (schema.Find<MaximumAttribute>() is { } maximum) packed["maximum"] = Bound(maximum.Maximum);
        return packed;

        // Integer members get whole bounds, written as 10 and not 10.0. Math.Round takes halves to
        // the even neighbour, so 2.5 becomes 2 and 3.5 becomes 4.
        JToken Bound(double value) => kind == ValueType.Integer ? new JValue((int)Math.Round(value)) : new JValue(value);
    }
}
