using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Moves the agents along their stretches of road.</summary>
public sealed class NavigationMovementSystem : PerEntitySystem
{
    /// <summary>Units per second squared.</summary>
    public const float Acceleration = 14;
    const float Braking = 18, HardBraking = 45; // as trucks plan to, and as they can in need

    public override TickType UpdateType => TickType.FixedUpdate;
    public override Type[] Filter { get; } = [typeof(NavigationIntentComponent), typeof(NavigationAgentComponent), typeof(ActiveComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var path = entity.Get<NavigationIntentComponent>().Path;
        if (!path.IsSetup || !entity.Get<ActiveComponent>().IsActive) return;
        var agent = entity.Get<NavigationAgentComponent>();
        agent.MovementDirection = path.To.Position - agent.Position;
        var distance = agent.MovementDirection.Length();
        agent.IsStopped = distance < 0.01f;

        var speed = agent.IsOverriden ? MathF.Min(agent.OverridenSpeed, agent.DesiredSpeed) : agent.DesiredSpeed;
        agent.ActualSpeed = agent.IsStopped
            ? 0 : Math.Clamp(speed, agent.ActualSpeed - HardBraking * elapsedSeconds, agent.ActualSpeed + Acceleration * elapsedSeconds);
        if (!agent.IsStopped) agent.Position += agent.MovementDirection * MathF.Min(1, agent.ActualSpeed * elapsedSeconds / distance);
    }

    public static float BrakingDistance(float speed) => speed * speed / (2 * Braking);

    /// <summary>The most with which a truck still comes to a stop in time.</summary>
    public static float SpeedToStopIn(float distance) => SpeedToSlowDownIn(distance, 0);

    /// <inheritdoc cref="SpeedToStopIn"/>
    public static float SpeedToSlowDownIn(float distance, float speed) => MathF.Sqrt(speed * speed + 2 * Braking * MathF.Max(0, distance));
}
