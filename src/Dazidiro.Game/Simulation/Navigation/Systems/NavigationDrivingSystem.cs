using System.Numerics;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>
/// Lets the truck that is seen follow its agent: the middle keeps to the road, the back axle is dragged along. So a truck
/// turns only while it drives, never cuts a corner, and lies on slopes as the road does.
/// </summary>
public sealed class NavigationDrivingSystem : PerEntitySystem
{
    public override TickType UpdateType => TickType.FixedUpdate;
    public override Type[] Filter { get; } = [typeof(NavigationAgentComponent), typeof(NavigationDrivingComponent), typeof(TransformComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var agent = entity.Get<NavigationAgentComponent>();
        var driving = entity.Get<NavigationDrivingComponent>();
        var place = entity.Get<TransformComponent>();
        driving.DrivingSpeed = agent.ActualSpeed;
        if (place.Position == agent.Position) return;
        var backAxle = place.Position - driving.CurrentDirection * driving.Wheelbase;
        Place(entity, Vector3.Normalize(agent.Position - backAxle));
    }

    /// <summary>Where its agent is.</summary>
    public static void Place(IEntity truck, Vector3 direction)
    {
        truck.Get<NavigationDrivingComponent>().CurrentDirection = direction;
        var place = truck.Get<TransformComponent>();
        place.Position = truck.Get<NavigationAgentComponent>().Position;
        place.Rotation = Facing(direction);
    }

    static Quaternion Facing(Vector3 direction) => Quaternion.CreateFromYawPitchRoll(MathF.Atan2(direction.X, direction.Z), -MathF.Asin(direction.Y), 0);
}
