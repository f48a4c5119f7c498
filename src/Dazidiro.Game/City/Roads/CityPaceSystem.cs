using System.Numerics;
using Dazidiro.Entities;
using Dazidiro.Simulation;

namespace Dazidiro.City;

/// <summary>Lets trucks slow down before the place where they stop.</summary>
sealed class CityPaceSystem : PerEntitySystem
{
    const float Slowest = 3;

    public override TickType UpdateType => TickType.FixedUpdate;
    public override Type[] Filter { get; } = [typeof(NavigationIntentComponent), typeof(NavigationAgentComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var (path, agent) = (entity.Get<NavigationIntentComponent>().Path, entity.Get<NavigationAgentComponent>());
        agent.IsOverriden = path.To.VertexType == NavigationVertexType.InteractionPoint;
        if (agent.IsOverriden)
            agent.OverridenSpeed = MathF.Max(Slowest, NavigationMovementSystem.SpeedToStopIn(Vector3.Distance(agent.Position, path.To.Position)));
    }
}
