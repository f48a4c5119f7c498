using Dazidiro.Entities;
using Dazidiro.Simulation;

namespace Dazidiro.City;

/// <summary>What the city asks of a truck beside its work.</summary>
interface ICityCleanupTruckProxyModel
{
    /// <summary>It drives there, whatever it carries, until it leaves the street.</summary>
    void OverrideDirection(NavigationDirection direction);

    /// <summary>One that has broken down leaves the street and can come back.</summary>
    void SetIsEnabled(bool enabled);
    void Leave();
}

/// <summary>A truck that only the heap wears and that drives through all others; nothing of it is stored.</summary>
sealed class CityCleanupTruckProxyModel : ICityCleanupTruckProxyModel
{
    readonly MonoEntity entity;
    readonly IEntityRegistry registry;
    readonly IMonoEntityDestroyer destroyer;
    readonly LifecycleComponent lifecycle;
    readonly NavigationIntentComponent intent;

    public CityCleanupTruckProxyModel(MonoEntity entity, IEntityRegistry registry, IMonoEntityDestroyer destroyer)
    {
        this.entity = entity;
        this.registry = registry;
        this.destroyer = destroyer;
        lifecycle = entity.Get<LifecycleComponent>();
        intent = entity.Get<NavigationIntentComponent>();
        entity.Get<DurabilityComponent>().AllowDamage = false; // loading does not wear it, only the heap does
        entity.Get<NavigationAgentComponent>().CollisionDetectionThreshold = 0;
        entity.Remove(entity.Get<PersistenceComponent>());
        (lifecycle.DestroyGameObjectOnComplete, lifecycle.DestroyPersistenceOnComplete, lifecycle.DisableGameObjectOnComplete) = (false, false, true);
    }

    public void OverrideDirection(NavigationDirection direction) => (intent.IsOverriden, intent.OverrideDirection) = (true, direction);

    public void SetIsEnabled(bool enabled)
    {
        lifecycle.ShouldComplete = !enabled;
        if (enabled)
        {
            lifecycle.IsCompleted = false;
            entity.Get<CapacitanceComponent>().Amount = 0;
            entity.StartAt(intent.Gate);
            entity.Node.Active = true;
            registry.AddEntity(entity);
            return;
        }
        (intent.IsOverriden, intent.Direction) = (false, NavigationDirection.Any);
        var agent = entity.Get<NavigationAgentComponent>();
        agent.ActualSpeed = 0;
        agent.IsStopped = false;
    }

    public void Leave() => destroyer.Destroy(entity);
}
