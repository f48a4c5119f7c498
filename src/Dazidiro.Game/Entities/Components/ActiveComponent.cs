namespace Dazidiro.Entities;

/// <summary>Off: the entity is there, but nothing happens to it.</summary>
public sealed class ActiveComponent : IEntityComponent
{
    public bool IsActive { get; set; }
}
