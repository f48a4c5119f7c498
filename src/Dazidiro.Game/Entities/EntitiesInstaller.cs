/*
 * Binds what the entities of one level need: the stores for their values, the registries and queue
 * through which they enter the world, the pools and the systems for lifecycle, lifetime and
 * timers.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Entities;

/// <summary>The entity framework of one level. <see cref="IEntitiesState"/> comes from the level's stored state.</summary>
public sealed class EntitiesInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<DynamicEntitiesPersistence>();
        binder.Bind<ComponentsPersistence>();
        binder.Bind<EntityStateModel>().Order(900).Eager();
        binder.Bind<EntityWorldRegistry>().Eager();
        binder.Bind<EntitySystemRegistry>().Eager();
        // Bound as a finished object, so whoever asks for the config gets this one.
        binder.Instance(new EntityRegistrationConfig());
        binder.Bind<EntityRegistrationQueue>();
        binder.Bind<EntityRegistry>().Eager();
        binder.Bind<MonoEntityDestroyer>();
        binder.Bind<EntityPoolCollection>();
        binder.Bind<DynamicEntityResolver>();
        binder.Bind<LifecycleSystem>();
        binder.Bind<LifetimeSystem>();
        binder.Bind<TimerUpdateSystem>();
    }
}
