namespace Dazidiro.Common;

/// <summary>What is known of a record, or of one of its members.</summary>
/// <param name="Name">The member's in its class; the type's own at the root, empty for the elements of a list.</param>
/// <param name="Properties">The members of an object; for a list the one schema of its elements.</param>
/// <param name="Attributes">What stands on the member.</param>
public sealed record ObjectSchema(
    string Name, ValueType ValueType, Type Type, IReadOnlyList<ObjectSchema> Properties, IReadOnlyList<Attribute> Attributes)
{
    public T? Find<T>() where T : Attribute => Attributes.OfType<T>().FirstOrDefault();

    public bool Has<T>() where T : Attribute => Find<T>() is not null;
}
