using System.Numerics;
using Dazidiro.App;

namespace Dazidiro.Simulation;

/// <summary>Lets the truck that is seen follow its agent: it turns and speeds up as a truck can, and lies on the road.</summary>
public sealed class NavigationDrivingSystem : PerEntitySystem
{
    const float LostSight = 12; // units: so far behind its agent a truck is only after loading a game
    const float Settling = 20; // a second, towards the road's height and slope

    public override TickType UpdateType => TickType.FixedUpdate;
    public override Type[] Filter { get; } = [typeof(NavigationAgentComponent), typeof(NavigationDrivingComponent), typeof(NavigationIntentComponent), typeof(TransformComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var agent = entity.Get<NavigationAgentComponent>();
        var driving = entity.Get<NavigationDrivingComponent>();
        var place = entity.Get<TransformComponent>();
        var path = entity.Get<NavigationIntentComponent>().Path;

        var position = place.Position;
        var way = Flat(agent.Position - position);
        var distance = way.Length();
        if (driving.CurrentDirection == default || distance > LostSight)
        {
            PutOnRoad(agent, driving, place, path);
            return;
        }

        var direction = distance > 1e-5f ? way / distance : default;
        var turned = Turn(driving.CurrentDirection, direction, driving.MaxAnglePerSecond * MathF.Max(1, agent.DesiredSpeed / driving.ExpectedSpeed) * elapsedSeconds);
        var speed = driving.FollowingStiffness * MathF.Sqrt(agent.DesiredSpeed) * distance * (0.5f * Vector3.Dot(direction, turned) + 0.5f);
        driving.DrivingSpeed = distance > driving.MinApproachSpeed * elapsedSeconds ? MathF.Max(speed, driving.MinApproachSpeed) : 0;
        driving.CurrentDirection = turned;

        var settled = MathF.Min(1, Settling * elapsedSeconds);
        var next = position + turned * (driving.DrivingSpeed * elapsedSeconds);
        next.Y = float.Lerp(position.Y, HeightAt(position, path), settled);
        place.Position = next;
        place.Rotation = Quaternion.Slerp(place.Rotation, Facing(turned, SlopeOf(path)), settled);
    }

    static void PutOnRoad(NavigationAgentComponent agent, NavigationDrivingComponent driving, TransformComponent place, in NavigationPath path)
    {
        var ahead = Flat(path.To.Position - (path.From == default ? agent.Position : path.From.Position));
        driving.CurrentDirection = ahead.LengthSquared() > 1e-5f ? Vector3.Normalize(ahead) : Vector3.UnitZ;
        driving.DrivingSpeed = 0;
        place.Position = agent.Position;
        place.Rotation = Facing(driving.CurrentDirection, SlopeOf(path));
    }

    /// <param name="most">Degrees.</param>
    static Vector3 Turn(Vector3 from, Vector3 to, float most)
    {
        if (to == default) return from;
        var angle = MathF.Atan2(from.Z * to.X - from.X * to.Z, from.X * to.X + from.Z * to.Z);
        var limit = most * MathF.PI / 180;
        var (sin, cos) = MathF.SinCos(Math.Clamp(angle, -limit, limit));
        return new(from.X * cos + from.Z * sin, 0, from.Z * cos - from.X * sin);
    }

    static float HeightAt(Vector3 position, in NavigationPath path)
    {
        if (path.From == default) return path.To.Position.Y;
        var road = path.To.Position - path.From.Position;
        var part = Vector3.Dot(Flat(position - path.From.Position), Flat(road)) / MathF.Max(Flat(road).LengthSquared(), 1e-5f);
        return path.From.Position.Y + road.Y * Math.Clamp(part, 0, 1);
    }

    /// <summary>Height gained by a unit driven.</summary>
    static float SlopeOf(in NavigationPath path)
    {
        var road = path.To.Position - path.From.Position;
        return path.From == default || MathF.Abs(road.Y) < 0.1f ? 0 : road.Y / Flat(road).Length();
    }

    static Quaternion Facing(Vector3 direction, float slope) =>
        Quaternion.CreateFromYawPitchRoll(MathF.Atan2(direction.X, direction.Z), -MathF.Atan(slope), 0);

    static Vector3 Flat(Vector3 v) => v with { Y = 0 };
}
