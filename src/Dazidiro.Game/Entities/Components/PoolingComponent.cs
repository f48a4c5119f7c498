namespace Dazidiro.Entities;

/// <summary>Remembers the pool that an entity goes back to.</summary>
public sealed class PoolingComponent : IEntityComponent
{
    public IEntityPool? ParentPool { get; set; }
}
