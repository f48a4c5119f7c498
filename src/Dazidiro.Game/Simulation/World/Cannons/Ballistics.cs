using System.Numerics;

namespace Dazidiro.Simulation;

/// <summary>How bundles fly.</summary>
public static class Ballistics
{
    public const float Gravity = 20; // units per second squared

    /// <summary>The velocity with which something thrown from one place lands at the other.</summary>
    /// <param name="speed">Over the ground, in units a second.</param>
    public static Vector3 Launch(Vector3 from, Vector3 to, float speed)
    {
        var way = to - from;
        var time = FlightTime(from, to, speed);
        return new(way.X / time, way.Y / time + Gravity * time / 2, way.Z / time);
    }

    public static float FlightTime(Vector3 from, Vector3 to, float speed) => MathF.Max(0.1f, new Vector2(to.X - from.X, to.Z - from.Z).Length() / speed);
}
