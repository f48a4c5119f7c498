namespace Dazidiro.Entities;

public interface IPersistenceComponent : IEntityComponent
{
    /// <summary>Made while playing, not by the level.</summary>
    bool IsDynamicEntity { get; }

    /// <summary>The template that a dynamic entity came from.</summary>
    string PrefabAddress { get; }
    IReadOnlyList<PersistedValueIdentifier> PersistedValuesIds { get; }
    bool HasMember(Type type, string memberName);
}

/// <summary>Names which properties of which components of its entity are kept from one session to the next.</summary>
public sealed class PersistenceComponent(params (string TypeName, string MemberName)[] values) : IPersistenceComponent
{
    public bool IsDynamicEntity { get; init; }
    public string PrefabAddress { get; init; } = "";
    public IReadOnlyList<PersistedValueIdentifier> PersistedValuesIds { get; } =
        [.. values.Select(value => new PersistedValueIdentifier(value.TypeName, value.MemberName))];
    public bool HasMember(Type type, string memberName) => PersistedValuesIds.Contains(new(type.Name, memberName));
}
