/*
 * Finds the entity of a station's interaction point by its id and announces such entities to
 * observers. Initialize hooks into the entity registry, and from then on each added entity with an
 * InteractionPointComponent goes into both the map and the observable collection.
 */
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

public interface IInteractionPointArchetypeRegistry
{
    IReadOnlyReactiveCollection<IEntity> Entities { get; }

    /// <summary>Null while the station is not in the world.</summary>
    IEntity? GetEntity(InteractionPointId id);
}

public sealed class InteractionPointArchetypeRegistry(IDisposer disposer) : IInteractionPointArchetypeRegistry, IArchetypeRegistry
{
    readonly Dictionary<InteractionPointId, IEntity> map = [];
    readonly ReactiveCollection<IEntity> entities = new ReactiveCollection<IEntity>().AddTo(disposer);

    public IReadOnlyReactiveCollection<IEntity> Entities => entities;
    public IEntity? GetEntity(InteractionPointId id) => map.GetValueOrDefault(id);

    public void Initialize(IEntityRegistry registry) => registry.OnEntityAdded += entity =>
    {
        // Skips an entity that is reported again; a different entity with an id already taken
        // makes Add throw.
        if (!entity.TryGet<InteractionPointComponent>(out var point) || map.GetValueOrDefault(point.InteractionPointId) == entity) return;
        map.Add(point.InteractionPointId, entity);
        entities.Add(entity);
    };
}
