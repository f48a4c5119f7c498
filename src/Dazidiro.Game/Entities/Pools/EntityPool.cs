namespace Dazidiro.Entities;

public interface IEntityPool
{
    IEntity Get();
    void Return(IEntity entity);
}

/// <summary>
/// Entities of one template that come and go often. What an entity does on its way out and back in, its
/// <see cref="LifecycleComponent"/> says; the pool only keeps it and resets its components. It stays in the world meanwhile.
/// </summary>
public sealed class VirtualEntityPool(IEntityTemplate template, IDynamicEntityResolver entities, IMonoEntityDestroyer destroyer) : IEntityPool
{
    const int MostKept = 10_000;

    readonly HashList<IEntity> kept = new();
    readonly Lazy<IEntity> entityPrefab = new(template.Create);

    public IEntity Get()
    {
        var entity = kept.Count > 0 ? kept[kept.Count - 1] : Create();
        kept.Remove(entity);
        foreach (var component in entity.Components)
            if (component is IEntityPoolResettable resettable) resettable.OnReset();
        foreach (var component in entity.Components)
            if (component is IEntityPoolResettableFromReference resettable) resettable.OnReset(entityPrefab.Value);
        return entity;
    }

    public void Return(IEntity entity)
    {
        if (kept.Contains(entity)) throw new InvalidOperationException($"{entity} is in its pool already");
        if (kept.Count >= MostKept)
        {
            destroyer.Destroy(entity);
            return;
        }
        kept.Add(entity);
    }

    MonoEntity Create()
    {
        MonoEntity entity = null!;
        entities.Resolve(template.Address, setupCallback: created => entity = created);
        entity.Get<PoolingComponent>().ParentPool = this;
        return entity;
    }
}

public interface IEntityPoolCollection
{
    void GetEntity(string address, Action<IEntity> onGet);
}

/// <summary>A pool for each template, made when it is first asked for.</summary>
public sealed class EntityPoolCollection(
    IEnumerable<IEntityTemplate> templates, IDynamicEntityResolver entities, IMonoEntityDestroyer destroyer, ILogger logger) : IEntityPoolCollection
{
    readonly Dictionary<string, IEntityPool> pools =
        templates.ToDictionary(template => template.Address, template => (IEntityPool)new VirtualEntityPool(template, entities, destroyer));

    public void GetEntity(string address, Action<IEntity> onGet)
    {
        if (pools.TryGetValue(address, out var pool)) onGet(pool.Get());
        else logger.Error("Failed to load [{0}] for dynamic pooling.", address);
    }
}
