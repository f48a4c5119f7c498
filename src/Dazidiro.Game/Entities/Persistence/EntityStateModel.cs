/*
 * Passes the comings and goings of entities on to two stores: one remembers which entities to make
 * again, the other holds their component values. EntityRegistry calls in just before an entity
 * joins or leaves the world, and WriteData has both stores write their blocks. Entities without an
 * IPersistenceComponent pass by untouched.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Entities;

/// <summary>Gives entities their stored values when they enter the world and takes them back before every save.</summary>
public sealed class EntityStateModel(IDynamicEntitiesPersistence dynamicEntities, IComponentsPersistence components) : IInitializable, ISavegameDataProvider
{
    const string InitializeProfilerMarker = "EntityStateModel.Initialize";
    const string ProfilerMarkerEntities = "EntityStateModel.Entities", ProfilerMarkerComponents = "EntityStateModel.Components";

    public void Initialize()
    {
        AutoProfilerMarker.Begin(InitializeProfilerMarker);
        // Entities made again here only queue up for the world, so the component store is
        // initialized before OnEntityEnabled reaches it with one of them.
        dynamicEntities.Initialize();
        components.Initialize();
        AutoProfilerMarker.End();
    }

    public void WriteData()
    {
        AutoProfilerMarker.Begin(ProfilerMarkerEntities);
        dynamicEntities.Save();
        AutoProfilerMarker.End();
        AutoProfilerMarker.Begin(ProfilerMarkerComponents);
        components.Save();
        AutoProfilerMarker.End();
    }

    public void OnEntityEnabled(IEntity entity)
    {
        if (!entity.Has<IPersistenceComponent>()) return;
        // An entity that came back from the block is listed already; Add ignores it the second
        // time.
        dynamicEntities.Add(entity);
        components.OnEnabled(entity);
    }

    public void OnEntityDisabled(IEntity entity)
    {
        if (!entity.Has<IPersistenceComponent>()) return;
        dynamicEntities.Remove(entity);
        components.OnDisabled(entity);
    }

    /// <summary>
    /// Strikes a dynamic entity off the list, so that the next save does not bring it back, but
    /// leaves it in the world.
    /// </summary>
    public void ResetEntityPersistence(IEntity entity)
    {
        if (!entity.Has<IPersistenceComponent>()) return;
        dynamicEntities.Remove(entity);
        components.OnDestroyed(entity);
    }
}
