/*
 * Turns the numbers of owner types, stat names and categories back into the names of their
 * constants, found by reflection. Each of the three maps is built on first use and then kept.
 * Names and categories are keyed by owner type first, because one number can mean different things
 * for different owners. A number without a name comes out as digits instead of failing.
 */
using System.Reflection;

namespace Dazidiro.Stats;

/// <summary>Names for the numbers of a key, taken from the vocabulary. For messages and tools.</summary>
public static class StatLabels
{
    static readonly Lazy<Dictionary<StatOwnerType, string>> Owners = new(() => Constants<StatOwnerType>(typeof(StatOwner)));
    static readonly Lazy<Dictionary<StatOwnerType, Dictionary<StatName, string>>> Names = new(CreateMapCache<StatNameSchemaAttribute, StatName>);
    static readonly Lazy<Dictionary<StatOwnerType, Dictionary<StatCategory, string>>> Categories =
        new(CreateMapCache<StatCategorySchemaAttribute, StatCategory>);

    public static string GetStatOwnerLabel(StatOwnerType statOwnerType) => Owners.Value.GetValueOrDefault(statOwnerType) ?? statOwnerType.ToString();

    public static string GetStatNameLabel(StatOwnerType statOwnerType, StatName statName) => Label(Names.Value, statOwnerType, statName);

    public static string GetStatCategoryLabel(StatOwnerType statOwnerType, StatCategory category) => Label(Categories.Value, statOwnerType, category);

    internal static IReadOnlyDictionary<StatOwnerType, string> AllOwners => Owners.Value;
    internal static IReadOnlyDictionary<StatName, string>? NamesOf(StatOwnerType owner) => Names.Value.GetValueOrDefault(owner);
    internal static IReadOnlyDictionary<StatCategory, string>? CategoriesOf(StatOwnerType owner) => Categories.Value.GetValueOrDefault(owner);

    /// <summary>
    /// Any is the only declared member of both enums, so -1 gives "Any" at once. Otherwise the
    /// owner's own labels alone are searched: category 5 of a truck gives "5", though Shared calls
    /// it Weight.
    /// </summary>
    static string Label<T>(Dictionary<StatOwnerType, Dictionary<T, string>> labels, StatOwnerType owner, T value) where T : struct, Enum =>
        !Enum.IsDefined(value) && labels.TryGetValue(owner, out var ofOwner) && ofOwner.TryGetValue(value, out var label) ? label : value.ToString();

    static Dictionary<StatOwnerType, Dictionary<T, string>> CreateMapCache<TTag, T>() where TTag : StatSchemaAttribute where T : notnull
    {
        var labels = new Dictionary<StatOwnerType, Dictionary<T, string>>();
        Type[] tables = [.. typeof(StatNames).GetNestedTypes(), .. typeof(StatCategories).GetNestedTypes()];
        // Goes two levels deep: Station itself, then Recycle and Garage inside it.
        foreach (var table in tables.SelectMany(table => table.GetNestedTypes().Prepend(table)))
        foreach (var tag in table.GetCustomAttributes<TTag>())
        {
            var ofOwner = labels.AddOrGet(tag.OwnerType);
            // Add throws if two tables give one owner the same number, so a nested table must not
            // repeat its parent's constants for a shared owner.
            foreach (var (value, name) in Constants<T>(table)) ofOwner.Add(value, name);
        }
        return labels;
    }

    static Dictionary<T, string> Constants<T>(Type table) where T : notnull =>
        table.GetFields(BindingFlags.Public | BindingFlags.Static).Where(field => field.FieldType == typeof(T))
            .ToDictionary(field => (T)field.GetValue(null)!, field => field.Name);
}
