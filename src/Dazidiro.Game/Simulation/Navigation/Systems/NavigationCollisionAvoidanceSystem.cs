using System.Numerics;
using Dazidiro.App;

namespace Dazidiro.Simulation;

/// <summary>
/// Slows trucks down for what lies ahead: bends, stations, ends of queues, roads to join, and other trucks. Each truck
/// looks along its own way for the others' bodies, so trucks line up round bends and pass those that stand in a lay-by.
/// </summary>
public sealed class NavigationCollisionAvoidanceSystem(INavigationModel navigation) : EntitySystem
{
    const float Standing = 0.05f; // units a second
    const float GiveWay = 13; // units before the road that it joins: there its nose does not reach into it yet
    const float JoinTime = 1.6f; // seconds that it takes to get onto that road
    const float Patience = 5; // seconds; after that it pushes in

    /// <summary>What a truck's priority rises by so that it drives through those that block it.</summary>
    const int Force = 5;

    readonly List<Car> cars = [];
    readonly RoadAhead road = new(navigation);
    float[] sight = []; // of each car to each other: how far ahead on its way the other's body is

    public override TickType UpdateType => TickType.FixedUpdate;
    public override Type[] Filter { get; } = [typeof(NavigationIntentComponent), typeof(NavigationAgentComponent), typeof(NavigationDrivingComponent), typeof(TruckTag)];

    public override void Update(float elapsedSeconds, HashSet<IEntity> entities)
    {
        cars.Clear();
        foreach (var entity in entities) cars.Add(new(entity));
        if (sight.Length < cars.Count * cars.Count) sight = new float[cars.Count * cars.Count];

        for (var i = 0; i < cars.Count; i++) LookAhead(i);
        for (var i = 0; i < cars.Count; i++) KeepDistance(i, elapsedSeconds);
        for (var i = 0; i < cars.Count; i++) BreakDeadlock(i);
    }

    void LookAhead(int self)
    {
        var car = cars[self];
        var agent = car.Agent;
        var distance = agent.ActualSpeed * agent.ActualSpeed / (2 * NavigationMovementSystem.Braking) + GiveWay + 2;
        road.Look(agent, car.Intent, distance);
        var limit = road.SpeedLimit;
        for (var i = 0; i < cars.Count; i++)
            sight[self * cars.Count + i] = i == self || agent.CollisionDetectionThreshold == 0 ? float.PositiveInfinity : DistanceTo(car, cars[i], distance);

        if (road.JoinDistance is > GiveWay - 0.5f and < float.PositiveInfinity && agent.WaitingTime < Patience && IsSomebodyComing(self))
            limit = MathF.Min(limit, MathF.Sqrt(2 * NavigationMovementSystem.Braking * MathF.Max(0, road.JoinDistance - GiveWay)));
        agent.OverridenSpeed = limit;
        agent.DetectedTruck = null;
    }

    /// <summary>Its nose, middle and tail: whichever is nearest.</summary>
    float DistanceTo(in Car car, in Car other, float farthest)
    {
        var reach = farthest + other.HalfLength;
        if (Vector2.DistanceSquared(car.Place, other.Place) > reach * reach) return float.PositiveInfinity;
        var clearance = (car.Agent.Width + other.Agent.Width) / 2 + 0.2f;
        var end = other.Heading * (other.HalfLength - 1);
        return MathF.Min(road.DistanceTo(other.Place, clearance), MathF.Min(road.DistanceTo(other.Place - end, clearance), road.DistanceTo(other.Place + end, clearance)));
    }

    /// <summary>Whether a truck that has the right of way will be where this one joins the road, before it is through.</summary>
    bool IsSomebodyComing(int self)
    {
        for (var i = 0; i < cars.Count; i++)
        {
            var other = cars[i];
            if (i == self || other.Agent.ActualSpeed < 1 || other.Intent.Path.Priority <= cars[self].Intent.Path.Priority && other.Intent.Path.Priority == 0) continue;
            var way = road.JoinPoint - other.Place;
            var along = Vector2.Dot(way, other.Heading);
            var aside = MathF.Abs(way.X * other.Heading.Y - way.Y * other.Heading.X);
            if (along > 0 && along < other.HalfLength + other.Agent.ActualSpeed * JoinTime && aside < other.Agent.Width) return true;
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
            var allowed = gap > 0 ? MathF.Sqrt(speed * speed + 2 * NavigationMovementSystem.Braking * gap) : speed * 0.5f;
            if (allowed >= agent.OverridenSpeed) continue;
            agent.OverridenSpeed = allowed;
            agent.DetectedTruck = other.Agent;
        }
        agent.IsOverriden = agent.OverridenSpeed < agent.DesiredSpeed;
        agent.WaitingTime = agent.IsOverriden && !agent.IsStopped && agent.ActualSpeed < Standing ? agent.WaitingTime + elapsedSeconds : 0;
    }

    /// <summary>Where two trucks are in each other's way, or one forces its way.</summary>
    bool GoesFirst(int self, int other)
    {
        var lead = cars[self].Intent.Path.Priority - cars[other].Intent.Path.Priority;
        if (lead >= Force) return true;
        var (mine, theirs) = (sight[self * cars.Count + other], sight[other * cars.Count + self]);
        if (float.IsPositiveInfinity(theirs)) return false;
        return lead != 0 ? lead > 0 : mine != theirs ? mine < theirs : cars[self].Id < cars[other].Id;
    }

    /// <summary>When trucks wait for each other in a ring, the one with the lowest id drives on through the others, up to its next stretch.</summary>
    void BreakDeadlock(int self)
    {
        var first = cars[self].Agent;
        if (first.WaitingTime < 1) return;
        var next = first.DetectedTruck;
        for (var i = 0; i < cars.Count && next is not null && next != first; i++)
        {
            if (next.WaitingTime < 1 || IdOf(next) < cars[self].Id) return;
            next = next.DetectedTruck;
        }
        if (next != first) return;
        var intent = cars[self].Intent;
        intent.Path = intent.Path with { Priority = intent.Path.Priority + Force };
    }

    int IdOf(NavigationAgentComponent agent)
    {
        foreach (var car in cars)
            if (car.Agent == agent)
                return car.Id;
        return int.MaxValue;
    }

    readonly struct Car
    {
        public Car(IEntity entity)
        {
            Agent = entity.Get<NavigationAgentComponent>();
            Intent = entity.Get<NavigationIntentComponent>();
            Id = entity.Get<TruckTag>().TruckId;
            Place = new(Agent.Position.X, Agent.Position.Z);
            var direction = entity.Get<NavigationDrivingComponent>().CurrentDirection;
            Heading = new(direction.X, direction.Z);
        }

        public NavigationAgentComponent Agent { get; }
        public NavigationIntentComponent Intent { get; }
        public int Id { get; }
        public Vector2 Place { get; }
        public Vector2 Heading { get; }
        public float HalfLength => Agent.Length / 2;
    }
}
