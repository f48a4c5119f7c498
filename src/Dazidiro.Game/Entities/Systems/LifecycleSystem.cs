/*
 * Compares the wanted state of each LifecycleComponent with the state last carried out, and acts
 * only on a difference. An ending goes through Complete, where the component's flags choose the
 * steps; a return only switches the node back on. The wanted state is then recorded, so a change
 * is not carried out twice.
 */
namespace Dazidiro.Entities;

/// <summary>Carries out the end of an entity, and its return when a pool has reset it.</summary>
public sealed class LifecycleSystem(IMonoEntityDestroyer destroyer, EntityStateModel stateModel, IEntityRegistry registry) : PerEntitySystem
{
    public override Type[] Filter { get; } = [typeof(LifecycleComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var lifecycle = entity.Get<LifecycleComponent>();
        // Equal means nothing to do: both false is alive, both true already ended.
        if (lifecycle.ShouldComplete == lifecycle.IsCompleted) return;
        if (lifecycle.ShouldComplete) Complete(entity, lifecycle);
        else if (lifecycle.DisableGameObjectOnComplete) SetActive(entity, true);
        lifecycle.IsCompleted = lifecycle.ShouldComplete;
    }

    void Complete(IEntity entity, LifecycleComponent lifecycle)
    {
        if (lifecycle.DestroyGameObjectOnComplete) destroyer.Destroy(entity);
        if (lifecycle.DisableGameObjectOnComplete) SetActive(entity, false);
        if (lifecycle.UnregisterEntityOnComplete) registry.DisableEntity(entity);
        // The flag requires a PoolingComponent, because Get throws without one; a missing parent
        // pool is skipped.
        if (lifecycle.ReturnToPoolOnComplete) entity.Get<PoolingComponent>().ParentPool?.Return(entity);
        if (lifecycle.DestroyPersistenceOnComplete) stateModel.ResetEntityPersistence(entity);
    }

    static void SetActive(IEntity entity, bool active)
    {
        if (entity is MonoEntity standing) standing.Node.Active = active;
    }
}
