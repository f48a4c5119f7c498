using System.Numerics;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>
/// Slows trucks down for what lies ahead: bends, stations, ends of queues, roads to join, and other trucks. Each truck
/// looks along its own way for the others' bodies, so trucks line up round bends and pass those that stand in a lay-by.
/// </summary>
public sealed class NavigationCollisionAvoidanceSystem(INavigationModel navigation) : EntitySystem
{
    const float Sight = 20; // units that even a standing truck looks ahead
    const float SameWay = 0.8f; // cosine of the angle between two trucks that drive one behind the other

    const float JoinTime = 1.6f; // seconds that it takes to get onto another road
    const float NextInLine = 13; // units before a join: whoever stands there on that road goes first
    const float Patience = 5; // seconds of giving way; after that a truck pushes in

    readonly List<Car> cars = [];
    readonly RoadAhead road = new(navigation);
    readonly Jam jam = new();
    float[] sight = []; // of each car to each other: how far ahead on its way the other's body is

    public override TickType UpdateType => TickType.FixedUpdate;
    public override Type[] Filter { get; } =
        [typeof(NavigationIntentComponent), typeof(NavigationAgentComponent), typeof(NavigationDrivingComponent), typeof(TruckTag)];

    public override void Update(float elapsedSeconds, HashSet<IEntity> entities)
    {
        cars.Clear();
        foreach (var entity in entities) cars.Add(new(entity));
        if (sight.Length < cars.Count * cars.Count) sight = new float[cars.Count * cars.Count];

        for (var i = 0; i < cars.Count; i++) LookAhead(i);
        for (var i = 0; i < cars.Count; i++) KeepDistance(i, elapsedSeconds);
        jam.End(cars, elapsedSeconds);
    }

    void LookAhead(int self)
    {
        var car = cars[self];
        var agent = car.Agent;
        var distance = NavigationMovementSystem.BrakingDistance(agent.ActualSpeed) + Sight;
        road.Look(agent, car.Intent, distance);
        for (var i = 0; i < cars.Count; i++)
            sight[self * cars.Count + i] = i == self || agent.CollisionDetectionThreshold == 0 ? float.PositiveInfinity : DistanceTo(car, cars[i], distance);
        agent.OverridenSpeed = MathF.Min(road.SpeedLimit, SpeedBeforeJoin(self));
        agent.DetectedTruck = null;
    }

    /// <summary>To its middle or tail, whichever is nearer; the nose counts only if it comes in from the side, else two would wait for each other.</summary>
    float DistanceTo(in Car car, in Car other, float farthest)
    {
        var reach = farthest + other.HalfLength;
        if (Vector2.DistanceSquared(car.Place, other.Place) > reach * reach) return float.PositiveInfinity;
        var clearance = (car.Agent.Width + other.Agent.Width) / 2 + 0.2f;
        var end = other.Heading * (other.HalfLength - 1);
        var distance = MathF.Min(road.DistanceTo(other.Place, clearance), road.DistanceTo(other.Place - end, clearance));
        if (other.Agent.IsJoining)
        {
            // It is coming in already: as if it drove ahead on this road, if it is the nearer one.
            var ahead = road.DistanceTo(other.Agent.JoinPoint, 1) - (other.Agent.PushesIn ? 0 : other.Agent.JoinDistance);
            if (ahead > 0) distance = MathF.Min(distance, MathF.Max(0, ahead - other.HalfLength));
        }
        return Vector2.Dot(car.Heading, other.Heading) > SameWay ? distance : MathF.Min(distance, road.DistanceTo(other.Place + end, clearance));
    }

    /// <summary>Infinite when it may drive on; else so that it stops where its nose is not in the other road yet.</summary>
    float SpeedBeforeJoin(int self)
    {
        var agent = cars[self].Agent;
        (agent.JoinDistance, agent.JoinPoint) = (road.JoinDistance, road.JoinPoint);
        if (float.IsPositiveInfinity(agent.JoinDistance))
        {
            agent.IsJoining = agent.PushesIn = false;
            return float.PositiveInfinity;
        }
        var left = agent.JoinDistance - road.GiveWayDistance;
        agent.PushesIn |= agent.WaitingTime > Patience;
        agent.IsJoining = agent.PushesIn || left < -0.5f;
        return agent.IsJoining || !IsSomebodyComing(self) ? float.PositiveInfinity : NavigationMovementSystem.SpeedToStopIn(left);
    }

    /// <summary>Whether a truck that has the right of way will be where this one joins the road, before it is through.</summary>
    bool IsSomebodyComing(int self)
    {
        for (var i = 0; i < cars.Count; i++)
        {
            var other = cars[i];
            if (i == self || other.Priority == 0) continue;
            var way = road.JoinPoint - other.Place;
            var along = Vector2.Dot(way, other.Heading);
            var aside = MathF.Abs(way.X * other.Heading.Y - way.Y * other.Heading.X);
            var speed = other.Agent.ActualSpeed < 1 ? 0 : other.Agent.ActualSpeed + NavigationMovementSystem.Acceleration * JoinTime / 2;
            if (along > 0 && along < NextInLine + speed * JoinTime && aside < other.Agent.Width) return true;
        }
        return false;
    }

    void KeepDistance(int self, float elapsedSeconds)
    {
        var car = cars[self];
        var agent = car.Agent;
        for (var i = 0; i < cars.Count; i++)
        {
            var distance = sight[self * cars.Count + i];
            if (float.IsPositiveInfinity(distance) || GoesFirst(self, i)) continue;
            var other = cars[i];
            var speed = other.Agent.ActualSpeed * MathF.Max(0, Vector2.Dot(other.Heading, car.Heading));
            var gap = distance - car.HalfLength - 1 - agent.CollisionDetectionThreshold;
            var allowed = gap > 0 ? NavigationMovementSystem.SpeedToSlowDownIn(gap, speed) : speed * 0.5f;
            if (allowed >= agent.OverridenSpeed) continue;
            agent.OverridenSpeed = allowed;
            agent.DetectedTruck = other.Agent;
        }
        agent.IsOverriden = agent.OverridenSpeed < agent.DesiredSpeed;
        agent.WaitingTime = agent.IsOverriden && !agent.IsStopped && !agent.IsMoving ? agent.WaitingTime + elapsedSeconds : 0;
    }

    /// <summary>Where two trucks are in each other's way, the one that is nearer to where they meet.</summary>
    bool GoesFirst(int self, int other)
    {
        if (cars[self].Agent.WayOutTime > 0) return true;
        var (mine, theirs) = (sight[self * cars.Count + other], sight[other * cars.Count + self]);
        if (float.IsPositiveInfinity(theirs)) return false;
        // Whoever has begun to wait for the other goes on waiting, else both would stop and go in turn.
        if (cars[other].WaitsFor == cars[self].Agent) return true;
        if (cars[self].WaitsFor == cars[other].Agent) return false;
        if (mine != theirs) return mine < theirs;
        var lead = cars[self].Priority - cars[other].Priority;
        return lead != 0 ? lead > 0 : cars[self].Id < cars[other].Id;
    }
}
