/*
 * Moves workers along the nodes of their paths, forward to the end point and back to the start
 * point. Each update first checks whether the target node is reached, which may choose the next
 * one or begin a wait; then it moves the worker or turns him on the spot, and last sets rotation
 * and walk. At both ends a Ready flag is raised here, and the worker stays until the matching
 * Resolved flag is set.
 */
using System.Numerics;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Walks workers to and fro on their ways. At either end they wait until their job there is done.</summary>
public sealed class WorkerAgentNavigationSystem : PerEntitySystem
{
    const float Arrived = 1; // units

    public override Type[] Filter { get; } = [typeof(WorkerAgentComponent), typeof(TransformComponent), typeof(WorkerAnimatorComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var worker = entity.Get<WorkerAgentComponent>();
        var place = entity.Get<TransformComponent>();
        var position = place.Position;
        if (Vector3.DistanceSquared(position, worker.Path.Nodes[worker.TargetNodeIndex].Position) < Arrived * Arrived) Arrive(worker);

        // Read anew, because Arrive may have changed the target.
        var node = worker.Path.Nodes[worker.TargetNodeIndex];
        var isWaiting = worker.ReadyForInteraction || worker.ReadyForCompletion;
        // The velocity moves nobody during a wait; it is drawn towards the node's look direction
        // so that the rotation below turns the worker that way.
        if (isWaiting) worker.Velocity = Vector3.Lerp(worker.Velocity, node.LookRotation, Math.Clamp(10 * elapsedSeconds, 0, 1));
        else
        {
            position += worker.Velocity * elapsedSeconds;
            place.Position = position;
            var way = node.Position - position;
            var distance = way.Length();
            // Capped so that one frame does not overshoot the node: 0.5 units away with frames of
            // 0.1 s, at most 5 units a second. A frame of no length would divide by zero.
            var speed = elapsedSeconds > 0 ? MathF.Min(worker.Speed, distance / elapsedSeconds) : 0;
            var wanted = distance > 1e-5f ? way / distance * speed : default;
            worker.Velocity = Vector3.Lerp(worker.Velocity, wanted, Math.Clamp(worker.Stickiness * elapsedSeconds, 0, 1));
        }
        // Below 0.01 units a second on the ground there is no clear heading, so the old rotation
        // stays.
        if (worker.Velocity.X * worker.Velocity.X + worker.Velocity.Z * worker.Velocity.Z > 1e-4f)
            place.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(worker.Velocity.X, worker.Velocity.Z));
        entity.Get<WorkerAnimatorComponent>().Walk = !isWaiting && worker.Velocity.LengthSquared() > 1;
    }

    static void Arrive(WorkerAgentComponent worker)
    {
        ref readonly var node = ref worker.Path.Nodes[worker.TargetNodeIndex];
        if (worker.GoingForward && !node.IsEndPoint) worker.TargetNodeIndex++;
        else if (worker.GoingForward)
        {
            // Runs again in each frame of the wait, as the worker still stands at the node. Once
            // the job is resolved the flags are cleared for the next round, and he heads for the
            // node before.
            worker.ReadyForInteraction = true;
            if (!worker.ResolvedInteraction) return;
            worker.GoingForward = worker.ReadyForInteraction = worker.ResolvedInteraction = false;
            worker.TargetNodeIndex--;
        }
        else if (!node.IsStartPoint) worker.TargetNodeIndex--;
        else
        {
            worker.ReadyForCompletion = true;
            if (!worker.ResolvedCompletion) return;
            worker.ReadyForCompletion = worker.ResolvedCompletion = false;
            worker.GoingForward = true;
            worker.TargetNodeIndex++;
        }
    }
}
