using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Common;

/// <summary>
/// Describes a record type as a JSON schema for the content editor: public fields, then public properties, with what
/// their attributes add. The game itself never asks, only who writes content: see <see cref="SchemaList"/>.
/// </summary>
public static class SchemaSerializer
{
    const BindingFlags PublicMembers = BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static | BindingFlags.FlattenHierarchy;

    /// <returns>False when a type holds itself, which a schema can't say.</returns>
    public static bool GenerateSchema(Type type, out string result)
    {
        try
        {
            result = Pack(type, null, []).ToString(Formatting.Indented);
            return true;
        }
        catch (RecursiveTypeException e)
        {
            MainThread.Report(new InvalidOperationException($"Recursive Type Is Not Supported!\nType Graph Bottom Up:\n{e.Message}\n\n\n"));
            result = "";
            return false;
        }
    }

    /// <param name="member">Where the type was met; null for the root and for the elements of a list.</param>
    /// <param name="path">The types around this one.</param>
    static JObject Pack(Type type, MemberInfo? member, HashSet<Type> path)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        var schema = LeafOf(type, member) ?? Nested();
        if (member?.GetCustomAttribute<TitleAttribute>() is { } title) schema.TryAdd("title", title.Title);
        if (member?.GetCustomAttribute<DescriptionAttribute>() is { } description) schema["description"] = description.Description;
        if (Has<IsAssetAttribute>(member)) schema["isAsset"] = true;
        if (Has<PombrookEntitiesAttribute>(member)) schema["isEntityLinking"] = true;
        return schema;

        JObject Nested()
        {
            var inside = new HashSet<Type>(path) { type };
            if (ElementOf(type) is { } element) return PackArray(type, element, member, inside);
            if (IsDictionary(type)) return new() { ["type"] = "object" }; // whatever its keys are
            if (type.IsDefined(typeof(OneOfAttribute))) return new() { ["oneOf"] = new JArray(MembersOf(type, inside).Select(PackAlternative)) };
            return Has<IsLocaAttribute>(member) ? new() { ["type"] = "object", ["isLoca"] = true } : PackObject(type, inside);
        }
    }

    static JObject? LeafOf(Type type, MemberInfo? member)
    {
        if (type.IsEnum) return new() { ["type"] = "string",
            ["enum"] = new JArray(Enum.GetNames(type).Where(name => !Has<IgnoreInSchemaAttribute>(type.GetField(name)))) };
        if (type == typeof(DateTime)) return new() { ["type"] = "string", ["format"] = "date-time", ["isDate"] = true };
        if (type == typeof(string)) return new() { ["type"] = "string" };
        if (type.IsAssignableTo(typeof(JToken))) return []; // anything
        if (type == typeof(bool)) return new() { ["type"] = "boolean" };

        var isInteger = type == typeof(int) || type == typeof(long);
        if (!isInteger && type != typeof(float) && type != typeof(double)) return null;
        var number = new JObject { ["type"] = isInteger ? "integer" : "number" };
        if (isInteger && Has<IsItemIdAttribute>(member)) number["x-isItemId"] = true;
        if (member?.GetCustomAttribute<MinimumAttribute>() is { } minimum) number["minimum"] = Bound(minimum.Minimum);
        if (member?.GetCustomAttribute<MaximumAttribute>() is { } maximum) number["maximum"] = Bound(maximum.Maximum);
        return number;

        JToken Bound(double value) => isInteger ? new JValue((int)Math.Round(value)) : new JValue(value);
    }

    static JObject PackObject(Type type, HashSet<Type> path)
    {
        var (order, properties, optional, required) = (new JArray(), new JObject(), new JArray(), new JArray());
        foreach (var (member, schema) in MembersOf(type, path))
        {
            var name = NameOf(member);
            properties.Add(name, schema);
            order.Add(name);
            (CanBeNull(member) ? optional : required).Add(name);
        }
        var packed = new JObject { ["type"] = "object", ["order"] = order, ["properties"] = properties, ["additionalProperties"] = false };
        if (optional.Count > 0) packed["optional"] = optional;
        if (required.Count > 0) packed["required"] = required;
        return packed;
    }

    static JObject PackArray(Type type, Type element, MemberInfo? member, HashSet<Type> path)
    {
        var items = Pack(element, null, path);
        if (member?.GetCustomAttribute<PombrookEntitiesAttribute>() is { } entities)
        {
            items[type == typeof(string[]) ? "x-entity-uuid" : "x-entity"] = true;
            items["allowedEntityTypes"] = new JArray(entities.Entities.Select(entity => $"{entity}"));
            if (entities.Properties.Length > 0) items["entityProperties"] = new JArray(entities.Properties.Select(property => $"{property}"));
        }
        else if (Has<IsItemAttribute>(member)) items["isItem"] = true;
        var packed = new JObject { ["type"] = "array", ["items"] = items };
        if (Has<IsSegmentPickerAttribute>(member)) packed["isSegmentPicker"] = true;
        return packed;
    }

    static JObject PackAlternative((MemberInfo Member, JObject Schema) alternative)
    {
        if (alternative.Member.GetCustomAttribute<OneOfKeyAttribute>() is not { } key) return alternative.Schema;
        var keyMember = TypeOf(alternative.Member).GetMember(key.KeyName, PublicMembers).Single();
        var name = Enum.GetName(TypeOf(keyMember), key.EnumValue) ?? throw new ArgumentException($"{keyMember} has no value {key.EnumValue}");
        if (alternative.Schema["properties"]?[key.KeyName]?["enum"] is { } values) values.Replace(new JArray(name));
        alternative.Schema.Add("title", name);
        return alternative.Schema;
    }

    static IEnumerable<(MemberInfo Member, JObject Schema)> MembersOf(Type type, HashSet<Type> path)
    {
        foreach (var member in type.GetFields(PublicMembers).Concat<MemberInfo>(type.GetProperties(PublicMembers)))
        {
            if (Has<IgnoreInSchemaAttribute>(member) || Has<JsonIgnoreAttribute>(member)) continue;
            var here = $"\n{type.FullName}: {type.Name}";
            if (path.Contains(TypeOf(member))) throw new RecursiveTypeException($"{TypeOf(member).FullName}: {member.Name}{here}");
            JObject schema;
            try
            {
                schema = Pack(TypeOf(member), member, path);
            }
            catch (RecursiveTypeException e)
            {
                throw new RecursiveTypeException(e.Message + here);
            }
            yield return (member, schema);
        }
    }

    static Type TypeOf(MemberInfo member) => member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType;

    static Type? ElementOf(Type type) => type.IsArray ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() is var list && (list == typeof(List<>) || list == typeof(IReadOnlyList<>))
            ? type.GetGenericArguments()[0] : null;

    static bool IsDictionary(Type type) =>
        type.IsGenericType && type.GetGenericTypeDefinition() is var map && (map == typeof(Dictionary<,>) || map == typeof(IReadOnlyDictionary<,>));

    static string NameOf(MemberInfo member) =>
        member.GetCustomAttribute<JsonPropertyAttribute>()?.PropertyName ?? member.GetCustomAttribute<JsonPropertyNameAttribute>()?.PropertyName ?? member.Name;

    static bool CanBeNull(MemberInfo member)
    {
        var context = new NullabilityInfoContext();
        var info = member is FieldInfo field ? context.Create(field) : context.Create((PropertyInfo)member);
        return info.ReadState == NullabilityState.Nullable;
    }

    static bool Has<T>(MemberInfo? member) where T : Attribute => member?.IsDefined(typeof(T)) == true;
}

/// <summary>Lists the types that hold each other, innermost first.</summary>
public sealed class RecursiveTypeException(string message) : InvalidOperationException(message);
