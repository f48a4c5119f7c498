using System.Numerics;
using Dazidiro.Levels;

namespace Dazidiro.Simulation;

/// <param name="LookRotation">Where a worker who waits here looks.</param>
/// <param name="IsStartPoint">At his station's side.</param>
/// <param name="IsEndPoint">At the truck's side.</param>
public readonly record struct WorkerNavigationNode(Vector3 Position, Vector3 LookRotation, bool IsStartPoint, bool IsEndPoint);

/// <summary>The way of one worker: from his station's side to the truck's. It has at least two nodes.</summary>
public sealed record WorkerNavigationPath(int Id, WorkerNavigationNode[] Nodes)
{
    public float Length => Nodes.Pairwise().Sum(leg => Vector3.Distance(leg.previous.Position, leg.current.Position));
}

/// <summary>The ways at a station; its i-th worker walks the i-th.</summary>
public sealed record WorkerNavigationGraph(IReadOnlyList<WorkerNavigationPath> Paths)
{
    public float AverageLength { get; } = Paths.Count == 0 ? 0 : Paths.Average(path => path.Length);

    public static WorkerNavigationGraph Of(LevelStation station) =>
        new([.. StationLayout.Walks(station.Kind).Select((walk, id) => new WorkerNavigationPath(id, [.. Nodes(station, walk)]))]);

    /// <summary>Everybody looks on past the last node, and back past the first.</summary>
    static IEnumerable<WorkerNavigationNode> Nodes(LevelStation station, Vector3[] walk)
    {
        for (var i = 0; i < walk.Length; i++)
        {
            var look = i == 0 ? walk[0] - walk[1] : walk[i] - walk[i - 1];
            yield return new(station.ToWorld(walk[i]), Vector3.Normalize(station.ToWorld(walk[i] + look.WithY(0)) - station.ToWorld(walk[i])),
                IsStartPoint: i == 0, IsEndPoint: i == walk.Length - 1);
        }
    }
}
