using System.Numerics;
using Dazidiro.App;

namespace Dazidiro.Simulation;

/// <summary>
/// Lets the truck that is seen follow its agent: the middle keeps to the road, the back axle is dragged along. So a truck
/// turns only while it drives, never cuts a corner, and lies on slopes as the road does.
/// </summary>
public sealed class NavigationDrivingSystem : PerEntitySystem
{
    const float LostSight = 12; // units: a truck is so far behind its agent only when it comes out of a saved game

    public override TickType UpdateType => TickType.FixedUpdate;
    public override Type[] Filter { get; } = [typeof(NavigationAgentComponent), typeof(NavigationDrivingComponent), typeof(NavigationIntentComponent), typeof(TransformComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var agent = entity.Get<NavigationAgentComponent>();
        var driving = entity.Get<NavigationDrivingComponent>();
        var place = entity.Get<TransformComponent>();
        driving.DrivingSpeed = agent.ActualSpeed;
        var last = place.Position;
        if (driving.CurrentDirection == default || Vector3.DistanceSquared(last, agent.Position) > LostSight * LostSight)
            driving.CurrentDirection = AlongRoad(agent, entity.Get<NavigationIntentComponent>().Path);
        else if (last == agent.Position) return;
        else driving.CurrentDirection = Vector3.Normalize(agent.Position - (last - driving.CurrentDirection * driving.Wheelbase));
        place.Position = agent.Position;
        place.Rotation = Facing(driving.CurrentDirection);
    }

    static Vector3 AlongRoad(NavigationAgentComponent agent, in NavigationPath path)
    {
        var road = path.To.Position - (path.From == default ? agent.Position : path.From.Position);
        return road.LengthSquared() > 1e-4f ? Vector3.Normalize(road) : Vector3.UnitZ;
    }

    static Quaternion Facing(Vector3 direction) => Quaternion.CreateFromYawPitchRoll(MathF.Atan2(direction.X, direction.Z), -MathF.Asin(direction.Y), 0);
}
