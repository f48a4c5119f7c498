/*
 * Follows the entity registry and keeps observable lists of stations by their tag, of trucks, and
 * of workers by the type of their station. Initialize only hooks up the events, so it has to run
 * before the entities that it should list are added. Station lists only grow, while the live lists
 * also let go of an entity when it is disabled.
 */
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

// Lists of the entities of a kind, in the order in which they entered the world. An entity that is already there is part
// of Entities: follow them with Entities.ObserveAdd(true).

public interface IStationArchetypeRegistry<TTag> where TTag : class, IStationTag
{
    IReadOnlyReactiveCollection<IEntity> Entities { get; }
}

public interface ITruckArchetypeRegistry
{
    IReadOnlyReactiveCollection<IEntity> Entities { get; }
}

/// <summary>Stations stay listed for as long as the level lives.</summary>
public sealed class StationArchetypeRegistry<TTag>(IDisposer disposer) : IStationArchetypeRegistry<TTag>, IArchetypeRegistry where TTag : class, IStationTag
{
    readonly ReactiveCollection<IEntity> entities = new ReactiveCollection<IEntity>().AddTo(disposer);

    public IReadOnlyReactiveCollection<IEntity> Entities => entities;

    /// <summary>
    /// Being disabled does not take a station off the list, so an entity that is added again would
    /// be listed twice without the check.
    /// </summary>
    public void Initialize(IEntityRegistry registry) => registry.OnEntityAdded += entity =>
    {
        if (entity.Has<TTag>() && !entities.Contains(entity)) entities.Add(entity);
    };
}

/// <summary>Keeps entities while they are in the world.</summary>
public abstract class LiveArchetypeRegistry(IDisposer disposer) : IArchetypeRegistry
{
    readonly ReactiveCollection<IEntity> entities = new ReactiveCollection<IEntity>().AddTo(disposer);

    public IReadOnlyReactiveCollection<IEntity> Entities => entities;

    public void Initialize(IEntityRegistry registry)
    {
        registry.OnEntityAdded += entity =>
        {
            // Not checked for duplicates: an entity that comes back has to have been disabled, and
            // so removed, before.
            if (Admits(entity)) entities.Add(entity);
        };
        registry.OnEntityDisabled += entity =>
        {
            // The same test decides on leaving as on entering. What Admits looks at must still be
            // there and unchanged by then, or the entity stays listed.
            if (Admits(entity)) entities.Remove(entity);
        };
    }

    protected abstract bool Admits(IEntity entity);
}

public sealed class TruckArchetypeRegistry(IDisposer disposer) : LiveArchetypeRegistry(disposer), ITruckArchetypeRegistry
{
    protected override bool Admits(IEntity entity) => entity.Has<TruckTag>();
}

public interface IRecycleWorkerArchetypeRegistry
{
    IReadOnlyReactiveCollection<IEntity> Entities { get; }
}

public interface IDropOffWorkerArchetypeRegistry
{
    IReadOnlyReactiveCollection<IEntity> Entities { get; }
}

/// <summary>
/// The station type is read only when a worker is added or disabled; a change in between does not
/// move him to the other list.
/// </summary>
public sealed class RecycleWorkerArchetypeRegistry(IDisposer disposer) : LiveArchetypeRegistry(disposer), IRecycleWorkerArchetypeRegistry
{
    protected override bool Admits(IEntity entity) => entity.TryGet<WorkerAgentComponent>(out var worker) && worker.StationType == StationType.Recycle;
}

public sealed class DropOffWorkerArchetypeRegistry(IDisposer disposer) : LiveArchetypeRegistry(disposer), IDropOffWorkerArchetypeRegistry
{
    protected override bool Admits(IEntity entity) => entity.TryGet<WorkerAgentComponent>(out var worker) && worker.StationType == StationType.DropOff;
}
