using System.Numerics;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>A truck as the others on the road see it in one step.</summary>
readonly struct Car
{
    public Car(IEntity truck)
    {
        Agent = truck.Get<NavigationAgentComponent>();
        Intent = truck.Get<NavigationIntentComponent>();
        Id = truck.Get<TruckTag>().TruckId;
        Place = new(Agent.Position.X, Agent.Position.Z);
        var direction = truck.Get<NavigationDrivingComponent>().CurrentDirection;
        Heading = new(direction.X, direction.Z);
        WaitsFor = Agent.DetectedTruck;
    }

    public NavigationAgentComponent Agent { get; }
    public NavigationIntentComponent Intent { get; }
    public int Id { get; }
    public Vector2 Place { get; }
    public Vector2 Heading { get; }

    /// <summary>As it was decided in the last step.</summary>
    public NavigationAgentComponent? WaitsFor { get; }

    public float HalfLength => Agent.Length / 2;
    public int Priority => Intent.Path.Priority;
    public bool IsServed => Agent.IsStopped && Intent.Path.To.VertexType == NavigationVertexType.InteractionPoint;
}
