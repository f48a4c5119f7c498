/*
 * Translates a level's road network into the NavigationGraphData that trucks are steered by. Of
 * turns each point into a vertex and each edge into a graph edge, and takes the cycle length from
 * the plan. The small helpers below it translate kinds and stations, with a default for whatever
 * has no counterpart.
 */
using Dazidiro.Levels;

namespace Dazidiro.Simulation;

/// <summary>The roads of a level as its trucks know them.</summary>
public static class NavigationGraph
{
    /// <summary>
    /// The order of the points is kept, as edges refer to them by index.
    /// </summary>
    public static NavigationGraphData Of(RoadNetwork roads, LevelPlan plan) => new(
        [.. roads.Points.Select(point => new NavigationGraphVertex(point.Id, TypeOf(point.Kind), PointOf(point.Station), point.Position))],
        [.. roads.Edges.Select(edge =>
            new NavigationGraphEdge(TypeOf(edge, roads), DirectionOf(edge.For), PointOf(edge.Target), edge.From, edge.To, edge.Priority))],
        plan.LapInTraffic);

    static NavigationVertexType TypeOf(RoadPointKind kind) => kind switch
    {
        RoadPointKind.Station => NavigationVertexType.InteractionPoint,
        RoadPointKind.QueueEnd => NavigationVertexType.QueueEndPoint,
        RoadPointKind.Start => NavigationVertexType.StartingPoint,
        _ => NavigationVertexType.DriveThroughPoint,
    };

    /// <summary>
    /// The first match wins: an edge with a target is a ParallelLine even if it starts at a
    /// station, and one from a station into a queue's end is a SequenceLine.
    /// </summary>
    static NavigationEdgeType TypeOf(RoadEdge edge, RoadNetwork roads) =>
        edge.Target is not null ? NavigationEdgeType.ParallelLine
        : roads.Points[edge.To].Kind == RoadPointKind.QueueEnd ? NavigationEdgeType.SequenceLine
        : roads.Points[edge.From].Kind == RoadPointKind.Station ? NavigationEdgeType.Exit
        : NavigationEdgeType.DriveThrough;

    static InteractionPointId PointOf(LevelStation? station) => station is null ? default : new(station.Kind.ToInteractionPointType(), station.Id);

    /// <summary>
    /// An edge that is for no station in particular has null here and becomes Any.
    /// </summary>
    static NavigationDirection DirectionOf(StationType? station) => station switch
    {
        StationType.PickUp => NavigationDirection.PickUp,
        StationType.DropOff => NavigationDirection.DropOff,
        StationType.Maintenance => NavigationDirection.Maintenance,
        StationType.Garage => NavigationDirection.Garage,
        _ => NavigationDirection.Any,
    };
}
