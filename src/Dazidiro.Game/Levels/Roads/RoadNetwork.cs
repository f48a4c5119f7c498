using System.Numerics;

namespace Dazidiro.Levels;

public enum RoadPointKind
{
    DriveThrough,
    /// <summary>A truck is served here.</summary>
    Station,
    /// <summary>Trucks wait here for one of several stations; each way on leads to one of them.</summary>
    QueueEnd,
    /// <summary>A garage's trucks start here.</summary>
    Start,
}

/// <param name="Id">Its index in <see cref="RoadNetwork.Points"/>.</param>
/// <param name="Station">The station that serves here, or the garage that starts its trucks here.</param>
public sealed record RoadPoint(int Id, RoadPointKind Kind, Vector3 Position, LevelStation? Station);

/// <param name="For">Only for trucks that want such a station; null is for all who have no way of their own.</param>
/// <param name="Target">Out of a queue's end: the station that this way leads to.</param>
/// <param name="Priority">Whoever drives on a way of lower priority gives way.</param>
public sealed record RoadEdge(int From, int To, StationType? For, LevelStation? Target, int Priority);

/// <summary>
/// The roads of a level as trucks drive them: one-way lines from point to point, derived from its file.
/// From a queue's end each station has a way of its own, past those that are taken.
/// </summary>
/// <param name="Lap">From the first crane to the first sorter and back, in units; -1 when there is no such way.</param>
public sealed record RoadNetwork(IReadOnlyList<RoadPoint> Points, IReadOnlyList<RoadEdge> Edges, float Lap)
{
    /// <summary>Where the wheels of a truck stand.</summary>
    public const float Surface = 0.34f;

    public static RoadNetwork Of(LevelPlan plan) => RoadNetworkBuilder.Build(plan);

    public IEnumerable<RoadPoint> QueueEnds => Points.Where(point => point.Kind == RoadPointKind.QueueEnd);

    public RoadPoint? PointOf(LevelStation station) => Points.FirstOrDefault(point => point.Station == station);
}
