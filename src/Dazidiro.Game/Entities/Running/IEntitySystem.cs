namespace Dazidiro.Entities;

public enum TickType
{
    Update = 0,
    FixedUpdate = 1,
    LateUpdate = 2,
}

public interface IUpdateable
{
    void OnUpdate(float elapsedSeconds);
}

/// <summary>A rule of the simulation: it runs over all entities that have every component of its filter.</summary>
public interface IEntitySystem
{
    TickType UpdateType { get; }
    int ExecutionOrder { get; }

    /// <summary>Always the same array: the world keeps its answer under it.</summary>
    Type[] Filter { get; }

    /// <summary>Set by the runner before every update.</summary>
    float TimeScale { get; set; }
    void Update(float elapsedSeconds, HashSet<IEntity> entities);
}

public abstract class EntitySystem : IEntitySystem
{
    public virtual float TimeScale { get; set; }
    public virtual TickType UpdateType => TickType.Update;
    public virtual int ExecutionOrder => 0;
    public abstract Type[] Filter { get; }
    public abstract void Update(float elapsedSeconds, HashSet<IEntity> entities);
}
