using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Lets workers set one foot before the other. A crowd of them stays one model, whose legs the renderer moves.</summary>
public sealed class WorkerAnimatorSystem : PerEntitySystem
{
    const float StepTime = 0.22f, FadeTime = 0.25f; // seconds
    const float WorkReach = 0.35f; // whoever loads or repairs shifts his weight, more slowly than he walks

    public override Type[] Filter { get; } = [typeof(WorkerAgentComponent), typeof(WorkerAnimatorComponent), typeof(TransformComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var animator = entity.Get<WorkerAnimatorComponent>();
        var (reach, change) = (animator.Walk ? 1 : animator.Tightening ? WorkReach : 0, elapsedSeconds / FadeTime);
        animator.Reach += Math.Clamp(reach - animator.Reach, -change, change);
        // Begins anew with every two steps: a yard is open for days, and in a float that large a frame would be lost.
        animator.Time = (animator.Time + (animator.Walk ? elapsedSeconds : elapsedSeconds / 2)) % (2 * StepTime);
        entity.Get<TransformComponent>().Transform.Stride = animator.Reach * MathF.Sin(animator.Time / StepTime * MathF.PI);
    }
}
