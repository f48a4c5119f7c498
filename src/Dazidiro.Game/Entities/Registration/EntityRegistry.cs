namespace Dazidiro.Entities;

public interface IEntityRegistry
{
    /// <summary>After the world was asked to take the entity and its stored values were given back to it.</summary>
    event Action<IEntity>? OnEntityAdded;
    event Action<IEntity>? OnEntityDisabled;
    void AddEntity(IEntity entity);
    void DisableEntity(IEntity entity);
}

/// <summary>Keeps entities of one kind at hand; it listens to the registry from <see cref="Initialize"/> on.</summary>
public interface IArchetypeRegistry
{
    void Initialize(IEntityRegistry registry);
}

/// <summary>
/// The way into the world. Requests are carried out a batch a frame, after the world has applied its own queue, so a
/// level with many entities spreads the work of its start.
/// </summary>
public sealed class EntityRegistry : IEntityRegistry, IUpdateable
{
    readonly IEntityRegistrationConfig config;
    readonly EntityWorldRegistry worldRegistry;
    readonly EntityStateModel stateModel;
    readonly EntityRegistrationQueue eventQueue;
    readonly HashSet<IEntity> registeredEntities = [];

    public EntityRegistry(IEntityRegistrationConfig config, EntityWorldRegistry worldRegistry, EntityStateModel stateModel,
        EntityRegistrationQueue eventQueue, IEnumerable<IArchetypeRegistry> archetypes)
    {
        this.config = config;
        this.worldRegistry = worldRegistry;
        this.stateModel = stateModel;
        this.eventQueue = eventQueue;
        worldRegistry.Ticker.Add(TickType.LateUpdate, this);
        foreach (var archetype in archetypes) archetype.Initialize(this);
    }

    public event Action<IEntity>? OnEntityAdded;
    public event Action<IEntity>? OnEntityDisabled;

    public IWorld World => worldRegistry.World;

    public void AddEntity(IEntity entity) => eventQueue.Enqueue(new(EntityRegistrationEventType.Add, entity));
    public void DisableEntity(IEntity entity) => eventQueue.Enqueue(new(EntityRegistrationEventType.Disable, entity));

    public void OnUpdate(float elapsedSeconds)
    {
        AutoProfilerMarker.Begin("EntityRegistry.Update");
        for (var i = 0; i < config.EntityEventProcessBatchSize && eventQueue.HasNext; i++)
        {
            var (type, entity) = eventQueue.Dequeue();
            if (type == EntityRegistrationEventType.Add) Enter(entity);
            else Leave(entity);
        }
        AutoProfilerMarker.End();
    }

    void Enter(IEntity entity)
    {
        if (!registeredEntities.Add(entity)) return;
        stateModel.OnEntityEnabled(entity);
        World.Add(entity);
        OnEntityAdded?.Invoke(entity);
    }

    void Leave(IEntity entity)
    {
        if (!registeredEntities.Remove(entity)) return;
        stateModel.OnEntityDisabled(entity);
        World.Remove(entity);
        OnEntityDisabled?.Invoke(entity);
    }
}
