namespace Dazidiro.App;

public interface IIdentificationComponent : IEntityComponent
{
    string Id { get; }
}

/// <summary>The name under which an entity's values are stored, such as "PickUp.0".</summary>
public sealed class IdentifierComponent(string id) : IIdentificationComponent
{
    public string Id => id;
}
