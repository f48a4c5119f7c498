using System.Numerics;

namespace Dazidiro.Simulation;

/// <summary>Where a truck wants to go.</summary>
public enum NavigationDirection
{
    Any = 0,
    PickUp = 1,
    DropOff = 2,
    Maintenance = 3,
    Garage = 4,
}

public enum NavigationVertexType
{
    InteractionPoint = 0,
    QueueEndPoint = 1,
    DriveThroughPoint = 2,
    StartingPoint = 3,
}

/// <summary>What a truck does on a way.</summary>
public enum NavigationEdgeType
{
    DriveThrough = 0,

    /// <summary>Into the queue, one behind the other.</summary>
    SequenceLine = 1,

    /// <summary>Out of the queue to a station, side by side with whoever drives to the next.</summary>
    ParallelLine = 2,

    /// <summary>Away from a station.</summary>
    Exit = 3,
}

/// <param name="InteractionPointId">Where trucks are served here. A starting point has its garage's id in it, without a type.</param>
public readonly record struct NavigationGraphVertex(int Id, NavigationVertexType VertexType, InteractionPointId InteractionPointId, Vector3 Position);

/// <summary>A one-way stretch of road.</summary>
/// <param name="EdgeType">For people who look at the traffic; no truck cares.</param>
/// <param name="Direction">Whom it serves; <see cref="NavigationDirection.Any"/> are all who have no way of their own.</param>
/// <param name="TargetInteractionPointId">Out of a queue's end: the point that this way leads to.</param>
/// <param name="Priority">Trucks with less of it give way.</param>
public readonly record struct NavigationGraphEdge(
    NavigationEdgeType EdgeType, NavigationDirection Direction, InteractionPointId TargetInteractionPointId, int FromId, int ToId, int Priority);

/// <summary>The ways of a level. A vertex's id is its index, and vertex 0 is there.</summary>
/// <param name="TotalCycleLength">From a pick-up station to a drop-off station and back, in units, as long as traffic makes
/// it; the estimate of idle cash counts on it.</param>
public sealed record NavigationGraphData(NavigationGraphVertex[] Vertices, NavigationGraphEdge[] Edges, float TotalCycleLength);

/// <summary>The stretch that a truck is on, and the point that it holds. The default is no path yet.</summary>
public readonly record struct NavigationPath(
    int Id, NavigationGraphVertex From, NavigationGraphVertex To, InteractionPointId ReservedInteractionPointId, int Priority, bool IsSetup);

public interface INavigationModel : ITogglableFeature
{
    IReadOnlyDictionary<int, NavigationGraphVertex> VertexMap { get; }
    IReadOnlyDictionary<int, NavigationGraphEdge[]> OutgoingEdgesMap { get; }
    IReadOnlyDictionary<int, NavigationGraphEdge[]> IngoingEdgesMap { get; }

    /// <summary>The way on from the end of a path, or the same path while the truck has to stay.</summary>
    NavigationPath GetPath(in NavigationPath lastPath, NavigationDirection direction);

    /// <summary>The way that a truck would take from there now; null where it would have to stay.</summary>
    NavigationGraphEdge? Foresee(int vertexId, NavigationDirection direction);

    /// <summary>Whether a stored path still fits the level's roads.</summary>
    bool IsOnMap(in NavigationPath path);
}
