using System.Numerics;
using Dazidiro.App;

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
        if (!intent.Path.IsSetup || IsAtEnd(agent, intent.Path, elapsedSeconds)) intent.Path = navigation.GetPath(intent.Path, intent.Direction);

        var target = intent.Path.To.InteractionPointId;
        if (target.Type == InteractionPointType.None || interactionPoints.GetEntity(target)?.Get<InteractionPointComponent>() is not { } point || point.CurrentTruck == entity) return;
        // The one that stands there is served, even if another one that comes was noted before.
        var isServing = point.Model?.CurrentInteractionState is InteractionState.Resolving && point.CurrentTruck.IsThere();
        if (isServing && !IsAtEnd(agent, intent.Path, elapsedSeconds)) return;
        point.CurrentTruck = entity;
        point.RemainingTime = double.PositiveInfinity;
    }

    static bool IsAtEnd(NavigationAgentComponent agent, in NavigationPath path, float elapsedSeconds)
    {
        var near = MathF.Max(Arrived, agent.ActualSpeed * elapsedSeconds);
        return Vector3.DistanceSquared(agent.Position, path.To.Position) < near * near;
    }
}
