/*
 * Adds the step to each entity's age and asks for its end through ShouldComplete, which
 * LifecycleSystem carries out.
 */
namespace Dazidiro.Entities;

public sealed class LifetimeSystem : PerEntitySystem
{
    public override Type[] Filter { get; } = [typeof(LifecycleComponent), typeof(LifetimeComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var lifecycle = entity.Get<LifecycleComponent>();
        if (lifecycle.IsCompleted) return;
        var lifetime = entity.Get<LifetimeComponent>();
        lifetime.Lifetime += elapsedSeconds;
        // Strictly greater: at a limit of 2, an age of exactly 2 lives on.
        if (lifetime.LifetimeLimit < lifetime.Lifetime) lifecycle.ShouldComplete = true;
    }
}
