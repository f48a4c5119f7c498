using System.Numerics;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Sends a truck that has come to the end of its stretch on to the next one.</summary>
public sealed class NavigationPathfindingSystem(INavigationModel navigation, IInteractionPointArchetypeRegistry interactionPoints) : PerEntitySystem
{
    const float Arrived = 0.3f; // units before the end, so that no truck stands still at a point that it only passes

    public override TickType UpdateType => TickType.FixedUpdate;
    public override Type[] Filter { get; } = [typeof(NavigationIntentComponent), typeof(NavigationAgentComponent), typeof(TransformComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var intent = entity.Get<NavigationIntentComponent>();
        var agent = entity.Get<NavigationAgentComponent>();
        var near = MathF.Max(Arrived, agent.ActualSpeed * elapsedSeconds);
        if (!intent.Path.IsSetup || IsAtEnd()) intent.Path = navigation.GetPath(intent.Path, intent.Direction);

        var target = intent.Path.To.InteractionPointId;
        if (target.Type == InteractionPointType.None || interactionPoints.GetEntity(target)?.Get<InteractionPointComponent>() is not { } point) return;
        var isServing = point.Model?.CurrentInteractionState is InteractionState.Resolving or InteractionState.Completed;
        if (isServing && (point.CurrentTruck == entity || point.CurrentTruck.IsThere() && !IsAtEnd())) return; // only the truck that stands there can be served
        point.CurrentTruck = entity;
        point.RemainingTime = double.PositiveInfinity;

        bool IsAtEnd() => Vector3.DistanceSquared(agent.Position, intent.Path.To.Position) < near * near;
    }
}
