using System.Numerics;

namespace Dazidiro.Simulation;

/// <summary>The stretches of road that a truck will drive next, as far as it has to look to brake in time.</summary>
sealed class RoadAhead(INavigationModel navigation)
{
    const int MostPoints = 24;
    const float Lane = 4.4f, HalfTruck = 5.5f; // units
    const float BendGrip = 25; // units per second squared: a truck takes a bend of 9 units with a speed of 15
    const float LongestArc = 9; // a longer stretch is a straight, and the bend before it a corner

    readonly Vector2[] points = new Vector2[MostPoints];
    readonly float[] distances = new float[MostPoints];
    int count, join;
    Vector2 ahead; // the direction in which it drives now

    /// <summary>How fast the truck may be now to stop at the road's end and to take its bends.</summary>
    public float SpeedLimit { get; private set; }

    /// <summary>Distance to the next place at which it joins a road and has to give way; infinite if there is none in sight.</summary>
    public float JoinDistance => join > 0 && join + 1 < count ? distances[join] : float.PositiveInfinity;
    public Vector2 JoinPoint => points[join];

    /// <summary>So far before that place its nose does not reach into the other road yet; infinite if it does already.</summary>
    public float GiveWayDistance { get; private set; }

    public void Look(NavigationAgentComponent agent, NavigationIntentComponent intent, float distance)
    {
        var path = intent.Path;
        SpeedLimit = float.PositiveInfinity;
        join = 0;
        points[0] = Flat(agent.Position);
        distances[0] = 0;
        count = 1;
        Add(path.To, path.Priority);
        ahead = points[1] - points[0];
        var vertex = path.To;
        while (count < MostPoints && distances[count - 1] < distance)
        {
            if (navigation.Foresee(vertex.Id, intent.Direction) is not { } edge)
            {
                Limit(0, distances[count - 1]);
                return;
            }
            var next = navigation.VertexMap[edge.ToId];
            if (next.VertexType == NavigationVertexType.InteractionPoint) Limit(TruckSpeed.IntoStation, distances[count - 1]);
            Add(next, edge.Priority);
            if (ahead.LengthSquared() < 0.25f) ahead = points[count - 1] - points[0];
            LimitInBend();
            vertex = next;
        }
    }

    /// <summary>How far ahead something lies on the way; infinite if it lies beside or behind it.</summary>
    /// <param name="clearance">The least distance at which one drives past.</param>
    public float DistanceTo(Vector2 place, float clearance)
    {
        if (Vector2.Dot(place - points[0], ahead) < 0) return float.PositiveInfinity;
        for (var i = 0; i + 1 < count; i++)
        {
            var (from, length) = (points[i], distances[i + 1] - distances[i]);
            if (length < 1e-3f) continue;
            var direction = (points[i + 1] - from) / length;
            var along = Vector2.Dot(place - from, direction);
            if (along < -clearance || along > length + clearance) continue;
            along = Math.Clamp(along, 0, length);
            if (Vector2.DistanceSquared(place, from + direction * along) < clearance * clearance) return distances[i] + along;
        }
        return float.PositiveInfinity;
    }

    void Add(in NavigationGraphVertex vertex, int priority)
    {
        points[count] = Flat(vertex.Position);
        distances[count] = distances[count - 1] + Vector2.Distance(points[count], points[count - 1]);
        if (join > 0 && count == join + 1) GiveWayDistance = FindGiveWay();
        else if (priority == 0 && join == 0) join = count;
        count++;
    }

    /// <summary>Back along its way to where it is a lane's width aside of the other road, and half a truck more.</summary>
    float FindGiveWay()
    {
        var road = Vector2.Normalize(points[join + 1] - points[join]);
        var near = 0f;
        for (var i = join - 1; i >= 0; i--)
        {
            var way = points[i] - points[join];
            var aside = MathF.Abs(way.X * road.Y - way.Y * road.X);
            if (aside > Lane) return distances[join] - float.Lerp(distances[i + 1], distances[i], (Lane - near) / (aside - near)) + HalfTruck;
            near = aside;
        }
        return float.PositiveInfinity;
    }

    /// <summary>For the bend between the last two stretches.</summary>
    void LimitInBend()
    {
        var (before, after) = (points[count - 2] - points[count - 3], points[count - 1] - points[count - 2]);
        var (leftBefore, length) = (before.Length(), after.Length());
        if (leftBefore < 0.1f || length < 0.1f) return;
        var turn = MathF.Acos(Math.Clamp(Vector2.Dot(before, after) / (leftBefore * length), -1, 1));
        if (turn > 0.1f) Limit(MathF.Sqrt(BendGrip * MathF.Min(length, LongestArc) / turn), distances[count - 2]);
    }

    /// <param name="speed">With which the truck may be there.</param>
    void Limit(float speed, float distance) =>
        SpeedLimit = MathF.Min(SpeedLimit, NavigationMovementSystem.SpeedToSlowDownIn(distance, speed));

    static Vector2 Flat(Vector3 place) => new(place.X, place.Z);
}
