/*
 * Walks an object graph by reflection and throws where it meets a null that the declared type
 * rules out; it sets nothing. Refuse ends at strings, looks into collections, and calls itself on
 * the member values of other objects. Visited objects are not remembered, so the graph must have
 * no cycles.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Dazidiro.Savegames;

/// <summary>Finds what a spoiled text has as null, though its type promises that it is there.</summary>
static class MissingRecords
{
    static readonly ConcurrentDictionary<Type, Member[]> MembersOf = [];

    /// <exception cref="InvalidDataException">Says what is missing.</exception>
    public static void Refuse(object record)
    {
        switch (record)
        {
            case string:
                return;
            // Has to stand before IEnumerable: a dictionary enumerates as key-value pairs, which
            // are value types, and the walk would end at the first.
            case IDictionary dictionary:
                Refuse(dictionary.Values, record);
                return;
            case IEnumerable items:
                Refuse(items, record);
                return;
        }
        foreach (var member in MembersOf.GetOrAdd(record.GetType(), FindMembers))
        {
            if (member.Get(record) is { } value) Refuse(value);
            else if (!member.MayBeMissing) throw new InvalidDataException($"{record.GetType().Name} without {member.Name}");
        }
    }

    static void Refuse(IEnumerable items, object collection)
    {
        foreach (var item in items)
        {
            if (item is null) throw new InvalidDataException($"{collection.GetType()} with a hole");
            if (item is System.ValueType or string) return; // so are all others
            Refuse(item);
        }
    }

    static Member[] FindMembers(Type type)
    {
        // The context is not thread-safe, and GetOrAdd may run this on several threads at once, so
        // each call makes its own.
        var nullability = new NullabilityInfoContext();
        // Only public members of reference types are kept. Where a type has no nullable
        // annotations the state is Unknown, which counts as a promise.
        return
        [
            .. type.GetFields().Where(field => !field.FieldType.IsValueType)
                .Select(field => new Member(field.Name, field.GetValue, nullability.Create(field).ReadState == NullabilityState.Nullable)),
            .. type.GetProperties().Where(property => !property.PropertyType.IsValueType)
                .Select(property => new Member(property.Name, property.GetValue, nullability.Create(property).ReadState == NullabilityState.Nullable)),
        ];
    }

    sealed record Member(string Name, Func<object, object?> Get, bool MayBeMissing);
}
