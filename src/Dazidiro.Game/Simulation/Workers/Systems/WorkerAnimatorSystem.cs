using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Lets workers set one foot before the other.</summary>
public sealed class WorkerAnimatorSystem : PerEntitySystem
{
    const float StepTime = 0.22f; // seconds

    /// <summary>Standing, and a step with either foot, of each kind.</summary>
    static readonly string[][] Poses =
        [.. Enum.GetValues<StationType>().Select(kind => Enumerable.Range(0, 3).Select(pose => ModelKeys.Worker(kind, pose)).ToArray())];

    public override Type[] Filter { get; } = [typeof(WorkerAgentComponent), typeof(WorkerAnimatorComponent), typeof(TransformComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var animator = entity.Get<WorkerAnimatorComponent>();
        var isBusy = animator.Walk || animator.Tightening;
        animator.Time = isBusy ? animator.Time + elapsedSeconds : 0;
        // Who loads or repairs shifts his weight, more slowly than he walks.
        var pose = isBusy ? 1 + (int)(animator.Time / (animator.Walk ? StepTime : 2 * StepTime)) % 2 : 0;
        entity.Get<TransformComponent>().Transform.Model = Poses[(int)entity.Get<WorkerAgentComponent>().StationType][pose];
    }
}
