using System.Numerics;
using Dazidiro.Entities;
using Dazidiro.Simulation;

namespace Dazidiro.City;

/// <summary>On patrol it is the street that moves: trucks look ahead, also when they fall back.</summary>
sealed class PatrolDrivingSystem : PerEntitySystem
{
    const float Steering = 0.35f; // radians at full speed to the side

    static readonly Quaternion Ahead = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI / 2);

    public override TickType UpdateType => TickType.FixedUpdate;
    public override Type[] Filter { get; } = [typeof(NavigationAgentComponent), typeof(NavigationDrivingComponent), typeof(TransformComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var (agent, place) = (entity.Get<NavigationAgentComponent>(), entity.Get<TransformComponent>());
        var aside = elapsedSeconds > 0 && agent.ActualSpeed > 0 ? (agent.Position.Z - place.Position.Z) / (elapsedSeconds * agent.ActualSpeed) : 0;
        place.Position = agent.Position;
        place.Rotation = Ahead * Quaternion.CreateFromAxisAngle(Vector3.UnitY, -Steering * Math.Clamp(aside, -1, 1));
        entity.Get<NavigationDrivingComponent>().DrivingSpeed = 1; // the engine is never off
    }
}
