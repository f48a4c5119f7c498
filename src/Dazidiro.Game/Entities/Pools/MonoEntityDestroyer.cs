namespace Dazidiro.Entities;

public interface IMonoEntityDestroyer
{
    /// <summary>Takes the entity out of the world, and its node out of the scene once no system can meet it any more.</summary>
    void Destroy(IEntity entity);
}

public sealed class MonoEntityDestroyer : IMonoEntityDestroyer
{
    readonly List<IEntity> awaitingEntities = [];
    readonly IEntityRegistry registry;
    readonly EntityWorldRegistry worldRegistry;

    public MonoEntityDestroyer(IEntityRegistry registry, EntityWorldRegistry worldRegistry, IDisposer disposer)
    {
        this.registry = registry;
        this.worldRegistry = worldRegistry;
        MainThread.EveryUpdate.Subscribe(_ => DestroyWhoLeft()).AddTo(disposer);
    }

    public void Destroy(IEntity entity)
    {
        awaitingEntities.Add(entity);
        registry.DisableEntity(entity);
    }

    void DestroyWhoLeft()
    {
        for (var i = awaitingEntities.Count - 1; i >= 0; i--)
        {
            if (worldRegistry.World.All.Contains(awaitingEntities[i])) continue;
            if (awaitingEntities[i] is MonoEntity entity) entity.Destroy();
            awaitingEntities.RemoveAt(i);
        }
    }
}
