/*
 * Overrides the speed of each navigating truck at every fixed update. On the way to an interaction
 * point, the distance left decides the speed within fixed limits; towards other points the truck
 * gets the upper limit, which exists only on the patrol level.
 */
using System.Numerics;
using Dazidiro.Entities;
using Dazidiro.Frame;
using Dazidiro.Simulation;

namespace Dazidiro.City;

/// <summary>Lets trucks slow down before the place where they stop. On patrol the crew keeps together.</summary>
sealed class CityPaceSystem(LevelScene level) : PerEntitySystem
{
    const float Slowest = 3, Together = 28;

    readonly float fastest = level.Id == LevelId.CityCleanupPatrol ? Together : float.PositiveInfinity;

    public override TickType UpdateType => TickType.FixedUpdate;
    public override Type[] Filter { get; } = [typeof(NavigationIntentComponent), typeof(NavigationAgentComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var (path, agent) = (entity.Get<NavigationIntentComponent>().Path, entity.Get<NavigationAgentComponent>());
        agent.IsOverriden = true;
        // The lower limit keeps a truck from creeping ever slower as the distance shrinks. On
        // patrol, a computed 40 becomes 28 and a computed 1 becomes 3.
        agent.OverridenSpeed = path.To.VertexType != NavigationVertexType.InteractionPoint ? fastest
            : Math.Clamp(NavigationMovementSystem.SpeedToStopIn(Vector3.Distance(agent.Position, path.To.Position)), Slowest, fastest);
    }
}
