/*
 * Takes a truck's entity off the street when it breaks down and brings it back later, by setting
 * flags on the entity's own components. The constructor prepares those components once,
 * SetIsEnabled moves the entity between the two states, and Leave hands it over to be destroyed.
 */
using Dazidiro.Entities;
using Dazidiro.Simulation;

namespace Dazidiro.City;

/// <summary>The truck's entity. One that has broken down leaves the street and can come back; nothing of it is stored.</summary>
sealed class CityCleanupTruckProxy
{
    readonly IEntityRegistry registry;
    readonly IMonoEntityDestroyer destroyer;
    readonly LifecycleComponent lifecycle;
    readonly NavigationIntentComponent intent;

    public CityCleanupTruckProxy(MonoEntity entity, IEntityRegistry registry, IMonoEntityDestroyer destroyer)
    {
        Entity = entity;
        this.registry = registry;
        this.destroyer = destroyer;
        lifecycle = entity.Get<LifecycleComponent>();
        intent = entity.Get<NavigationIntentComponent>();
        entity.Get<DurabilityComponent>().AllowDamage = false; // loading does not wear it, only the heap does
        entity.Get<NavigationAgentComponent>().CollisionDetectionThreshold = 0;
        entity.Remove(entity.Get<PersistenceComponent>());
        (lifecycle.DestroyGameObjectOnComplete, lifecycle.DestroyPersistenceOnComplete, lifecycle.DisableGameObjectOnComplete) = (false, false, true);
    }

    public MonoEntity Entity { get; }

    /// <summary>
    /// The override holds until SetIsEnabled(false) clears it, so a truck that returns chooses its
    /// way afresh.
    /// </summary>
    public void OverrideDirection(NavigationDirection direction) => (intent.IsOverriden, intent.OverrideDirection) = (true, direction);

    public void SetIsEnabled(bool enabled)
    {
        lifecycle.ShouldComplete = !enabled;
        if (enabled)
        {
            // Completion has to be taken back before the entity is registered again. The load is
            // emptied too, so the truck starts at its gate with nothing on board.
            lifecycle.IsCompleted = false;
            Entity.Get<CapacitanceComponent>().Amount = 0;
            Entity.StartAt(intent.Gate);
            Entity.Node.Active = true;
            registry.AddEntity(Entity);
            return;
        }
        (intent.IsOverriden, intent.Direction) = (false, NavigationDirection.Any);
        // The agent keeps its state while the truck is away, so neither the old speed nor a halt
        // may be left in it for the return.
        var agent = Entity.Get<NavigationAgentComponent>();
        agent.ActualSpeed = 0;
        agent.IsStopped = false;
    }

    public void Leave() => destroyer.Destroy(Entity);
}
