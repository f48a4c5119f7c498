using System.Reflection;

namespace Dazidiro.Foundation;

/// <summary>The fixed text of an enumeration member in files and messages, free of what the member is called in code.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StringRepresentationAttribute(string value) : Attribute
{
    public string Value => value;
}

public static class StringValueEnumExtensions
{
    /// <returns>The member's text, or null when it has none.</returns>
    public static string? GetStringRepresentation<T>(this T value) where T : struct, Enum =>
        Texts<T>.Of.TryGetValue(value, out var text)
            ? text
            : throw new ArgumentOutOfRangeException(nameof(value), value, $"{typeof(T).Name} has no such member");

    static class Texts<T> where T : struct, Enum
    {
        // Of several names for one value the first that has a text gives it.
        public static readonly Dictionary<T, string?> Of = typeof(T).GetFields(BindingFlags.Public | BindingFlags.Static)
            .GroupBy(field => (T)field.GetValue(null)!)
            .ToDictionary(
                names => names.Key,
                names => names.Select(field => field.GetCustomAttribute<StringRepresentationAttribute>()?.Value).FirstOrDefault(text => text is not null));
    }
}
