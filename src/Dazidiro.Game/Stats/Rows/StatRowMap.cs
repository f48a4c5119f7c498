using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Dazidiro.Stats;

/// <summary>
/// Writes a value into the field of a row that is named after its category or stat, or tagged with it. Rows are plain values
/// of doubles, so a field is found by its place inside the row, and writing costs one lookup.
/// </summary>
public static class StatRowMap<TRow> where TRow : struct, IStatRow
{
    static readonly Dictionary<StatCategory, nint> CategoryFieldMap = [];
    static readonly Dictionary<StatName, nint> StatNameFieldMap = [];

    static StatRowMap()
    {
        foreach (var field in typeof(TRow).GetFields())
        {
            var offset = Marshal.OffsetOf<TRow>(field.Name);
            var tag = field.GetCustomAttribute<StatRowMapAttribute>();
            if ((tag?.StatCategory ?? StatRowSchemaMap.GetStatCategory(field.Name)) is >= 0 and var category) CategoryFieldMap.Add(category, offset);
            if ((tag?.StatName ?? StatRowSchemaMap.GetStatName(field.Name)) is >= 0 and var statName) StatNameFieldMap.Add(statName, offset);
        }
    }

    public static void Write(ref TRow row, StatCategory category, double value) =>
        Field(ref row, CategoryFieldMap.TryGetValue(category, out var offset) ? offset : throw Missing(category)) = value;

    public static void Write(ref TRow row, StatName statName, double value) =>
        Field(ref row, StatNameFieldMap.TryGetValue(statName, out var offset) ? offset : throw Missing(statName)) = value;

    static ref double Field(ref TRow row, nint offset) => ref Unsafe.As<byte, double>(ref Unsafe.AddByteOffset(ref Unsafe.As<TRow, byte>(ref row), offset));

    static KeyNotFoundException Missing<T>(T key) => new($"{typeof(TRow).FullName} has no field for {typeof(T).Name} {key}");
}
