namespace Dazidiro.Engine.Composition;

/// <summary>Asks for what was bound under this id.</summary>
[AttributeUsage(AttributeTargets.Parameter)]
public sealed class IdAttribute(object key) : Attribute
{
    public object Key { get; } = key;
}

/// <summary>On a collection: only what the context itself binds, without its parents' part.</summary>
[AttributeUsage(AttributeTargets.Parameter)]
public sealed class LocalAttribute : Attribute;
