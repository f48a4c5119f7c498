/*
 * Builds a tree of ObjectSchema from a type by reflection. Analyse classifies a type and goes into
 * list elements and object members; MembersOf calls it again for each member and adds what only
 * the member knows, its nullability and attributes. The set of enclosing types travels down with
 * the calls and stops endless recursion. When a type turns up inside itself, the exception
 * collects one line per level on its way out.
 */
using System.Reflection;
using Newtonsoft.Json;

namespace Dazidiro.Common;

/// <summary>Walks through a record type: public fields, then public properties, with what they hold.</summary>
public static class SchemaAnalyser
{
    /// <summary>
    /// Static members count as well, inherited ones included. A static member of the record's own
    /// type is therefore taken for recursion unless it is marked to be ignored.
    /// </summary>
    const BindingFlags PublicMembers = BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static | BindingFlags.FlattenHierarchy;

    /// <param name="type">Of the record or the member.</param>
    /// <param name="name">What the schema is called.</param>
    /// <param name="seenTypes">Those around this one.</param>
    /// <exception cref="RecursiveTypeException">A type holds itself.</exception>
    public static ObjectSchema Analyse(Type type, string name, IReadOnlySet<Type> seenTypes)
    {
        // Must come before the next line, which strips Nullable: int? has to yield Integer with
        // Null here, yet int as its type.
        var valueType = type.ToValueType();
        type = Nullable.GetUnderlyingType(type) ?? type;
        var schema = new ObjectSchema(name, valueType, type, [], []);
        // A copy for this branch alone. Two sibling members may share a type; only a type nested
        // in itself is an error.
        var inside = new HashSet<Type>(seenTypes) { type };
        // An array knows its element type, and List<int> gives int as its generic argument. The
        // element gets an empty name and no attributes, since those stand on the list member.
        return (valueType & ~ValueType.Null) switch
        {
            ValueType.Array => schema with { Properties = [Analyse(type.GetElementType() ?? type.GetGenericArguments()[0], "", inside)] },
            ValueType.Object when !type.IsDictionary() => schema with { Properties = [.. MembersOf(type, inside)] },
            _ => schema,
        };
    }

    /// <summary>An object whose members have whatever names.</summary>
    public static bool IsDictionary(this Type type) =>
        type.IsSubclassOfRawGeneric(typeof(Dictionary<,>)) || type.IsSubclassOfRawGeneric(typeof(IReadOnlyDictionary<,>));

    /// <summary>
    /// Runs lazily, but Analyse spreads the result into a list at once, so an exception from a
    /// deeper level passes through the catch below at each level.
    /// </summary>
    static IEnumerable<ObjectSchema> MembersOf(Type type, HashSet<Type> seenTypes)
    {
        foreach (var member in type.GetFields(PublicMembers).Concat<MemberInfo>(type.GetProperties(PublicMembers)))
        {
            if (member.IsDefined(typeof(IgnoreInSchemaAttribute)) || member.IsDefined(typeof(JsonIgnoreAttribute))) continue;
            var (memberType, canBeNull) = TypeOf(member);
            var here = $"\n{type.FullName}: {type.Name}";
            // List elements are not checked here, so a Node with a List<Node> is caught one round
            // later, when that list type turns up inside itself.
            if (seenTypes.Contains(memberType)) throw new RecursiveTypeException($"{memberType.FullName}: {member.Name}{here}");
            ObjectSchema schema;
            try
            {
                schema = Analyse(memberType, member.Name, seenTypes);
            }
            catch (RecursiveTypeException e)
            {
                throw new RecursiveTypeException(e.Message + here);
            }
            yield return schema with
            {
                ValueType = canBeNull ? schema.ValueType | ValueType.Null : schema.ValueType,
                Attributes = [.. member.GetCustomAttributes(inherit: false).Cast<Attribute>()],
            };
        }
    }

    /// <summary>
    /// string and string? are the same Type at run time, so the annotation is read from the member.
    /// Code without annotations gives Unknown, which counts as not nullable.
    /// </summary>
    static (Type Type, bool CanBeNull) TypeOf(MemberInfo member)
    {
        var context = new NullabilityInfoContext();
        var info = member is FieldInfo field ? context.Create(field) : context.Create((PropertyInfo)member);
        return (info.Type, info.ReadState == NullabilityState.Nullable);
    }
}

/// <summary>Lists the types that hold each other, innermost first.</summary>
public sealed class RecursiveTypeException(string message) : InvalidOperationException(message);
