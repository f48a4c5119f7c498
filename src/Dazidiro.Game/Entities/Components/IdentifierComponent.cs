namespace Dazidiro.Entities;

public interface IIdentificationComponent : IEntityComponent
{
    string Id { get; }
}

/// <summary>The name under which an entity's values are stored, such as "PickUp.0". It must stand before the entity enters the world.</summary>
public sealed class IdentifierComponent(string id = "") : IIdentificationComponent
{
    public string Id { get; set; } = id;

    /// <summary>For an entity of which there may be others with the same name.</summary>
    public void GenerateUniqueId(string name) => Id = $"{name}.{Guid.NewGuid()}";
}
