/*
 * Passes each frame's seconds to CannonProjectileView.Fly, which does the moving, and leaves a
 * bundle where it is once its LifecycleComponent is completed.
 */
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Lets bundles fly as long as they live.</summary>
public sealed class CannonProjectileSystem : PerEntitySystem
{
    public override Type[] Filter { get; } = [typeof(CannonProjectileView), typeof(LifecycleComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        if (!entity.Get<LifecycleComponent>().IsCompleted) entity.Get<CannonProjectileView>().Fly(elapsedSeconds);
    }
}
