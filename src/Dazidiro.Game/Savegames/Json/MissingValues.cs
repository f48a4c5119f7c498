/*
 * Walks an object graph by reflection and mends it in place: a null text becomes an empty one
 * where the type promises a text, while other nulls that the type rules out throw. Mend chooses by
 * the kind of object and calls itself on what it finds inside. An exception can come after some
 * texts were already changed. The graph must have no cycles.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Dazidiro.Savegames;

/// <summary>What a savegame has as null, though its type promises that it is there.</summary>
static class MissingValues
{
    static readonly ConcurrentDictionary<Type, Member[]> MembersOf = [];

    /// <summary>A missing text is an empty one. Nothing can stand for a record or a list.</summary>
    /// <exception cref="InvalidDataException">Says what is missing.</exception>
    public static void Mend(object record)
    {
        switch (record)
        {
            case string:
                return;
            // Texts come before the general case, which would throw at a null. Nullable
            // annotations on items do not exist at run time, so ["a", null] becomes ["a", ""] for
            // a list of string? too.
            case IList<string?> texts:
                for (var i = 0; i < texts.Count; i++) texts[i] ??= "";
                return;
            case ISet<string?> texts:
                // If the set already holds an empty text, Add changes nothing and the null is
                // simply gone.
                if (texts.Remove(null)) texts.Add("");
                return;
            // Only the values are looked at, and a null among them throws, even where they are
            // texts.
            case IDictionary dictionary:
                Mend(dictionary.Values, record);
                return;
            case IEnumerable items:
                Mend(items, record);
                return;
        }
        foreach (var member in MembersOf.GetOrAdd(record.GetType(), FindMembers))
        {
            // With null in each, a string? stays null, a string becomes "", and a list throws.
            if (member.Get(record) is { } value) Mend(value);
            else if (member.MayBeMissing) continue;
            else if (member.IsText) member.Set(record, "");
            else throw new InvalidDataException($"{record.GetType().Name} without {member.Name}");
        }
    }

    static void Mend(IEnumerable items, object collection)
    {
        foreach (var item in items)
        {
            if (item is null) throw new InvalidDataException($"{collection.GetType()} with a hole");
            if (item is System.ValueType) return; // so are all others
            Mend(item);
        }
    }

    static Member[] FindMembers(Type type)
    {
        var nullability = new NullabilityInfoContext();
        return
        [
            .. type.GetFields().Where(field => !field.FieldType.IsValueType)
                .Select(field => new Member(field.Name, field.FieldType, field.GetValue, field.SetValue, nullability.Create(field))),
            .. type.GetProperties().Where(property => !property.PropertyType.IsValueType)
                .Select(property => new Member(property.Name, property.PropertyType, property.GetValue, property.SetValue, nullability.Create(property))),
        ];
    }

    /// <summary>
    /// Set is called only for a promised text that is null; such a property needs a setter, or
    /// reflection throws.
    /// </summary>
    sealed record Member(string Name, Type Type, Func<object, object?> Get, Action<object, object?> Set, NullabilityInfo Nullability)
    {
        public bool MayBeMissing { get; } = Nullability.ReadState == NullabilityState.Nullable;
        public bool IsText => Type == typeof(string);
    }
}
