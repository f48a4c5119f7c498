/*
 * Sorts .NET types into the few kinds a schema knows. ToValueType gives one kind, with Null added
 * for a nullable value type, and ToJsonValueType turns a single kind into its schema word. Callers
 * mask out Null before they ask for the word.
 */
using Newtonsoft.Json.Linq;

namespace Dazidiro.Common;

/// <summary>
/// Flags serve to put Null beside one kind; two kinds together have no meaning here.
/// </summary>
[Flags]
public enum ValueType
{
    /// <summary>Beside another: it may be missing.</summary>
    Null = 1,
    /// <summary>
    /// The schema word is made from the member's name, Object becoming "object", so renaming such a
    /// member changes the output.
    /// </summary>
    Object = 4,
    Integer = 8,
    Number = 16,
    Boolean = 32,
    String = 64,
    Array = 128,
    Enum = 256,
    DateTime = 512,

    /// <summary>Anything.</summary>
    JsonNode = 2048,
}

public static class ValueTypeMap
{
    public static ValueType ToValueType(this Type type)
    {
        // Covers int? and the like. For reference types SchemaAnalyser adds Null from the
        // annotation.
        if (Nullable.GetUnderlyingType(type) is { } underlying) return underlying.ToValueType() | ValueType.Null;
        if (type == typeof(int) || type == typeof(long)) return ValueType.Integer;
        if (type == typeof(float) || type == typeof(double)) return ValueType.Number;
        if (type == typeof(bool)) return ValueType.Boolean;
        if (type == typeof(string)) return ValueType.String;
        if (type.IsArray || type.IsSubclassOfRawGeneric(typeof(List<>)) || type.IsSubclassOfRawGeneric(typeof(IReadOnlyList<>))) return ValueType.Array;
        if (type.IsEnum) return ValueType.Enum;
        if (type == typeof(DateTime)) return ValueType.DateTime;
        // Whatever was not recognised above counts as an object, decimal and Guid included.
        return type.IsAssignableTo(typeof(JToken)) ? ValueType.JsonNode : ValueType.Object;
    }

    /// <summary>Its name in a schema.</summary>
    public static string ToJsonValueType(this ValueType valueType) => valueType switch
    {
        ValueType.Enum or ValueType.DateTime or ValueType.JsonNode => "string",
        _ when valueType.HasMultipleFlags() || !valueType.HasAnyFlag() => throw new ArgumentOutOfRangeException(nameof(valueType), valueType, null),
        _ => valueType.ToString().FirstCharToLower(),
    };
}
