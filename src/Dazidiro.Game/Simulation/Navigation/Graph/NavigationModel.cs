/*
 * Works out a truck's next stretch of road from its last one. GetPath asks the node at the end of
 * the last path for an edge and builds the new path from it, while HeldAfter decides which
 * reserved point goes along. Foresee puts its question to the same nodes but builds no path.
 * Vertex ids serve as array indexes without a check, so a stored path needs IsOnMap before it is
 * used.
 */
using Dazidiro.Stats;

namespace Dazidiro.Simulation;

/// <summary>Sends trucks on, one stretch of road after another. It keeps nothing of them: all that a truck has is in its path.</summary>
public sealed class NavigationModel : INavigationModel
{
    readonly NavigationGraphData graph;
    readonly INavigationNode[] nodes;
    readonly ReactiveProperty<bool> isEnabled = new(true);

    public NavigationModel(NavigationGraphData graph, INavigationNodeFactory nodeFactory, IStatRegistry statRegistry, ICurrentStage stage)
    {
        this.graph = graph;
        VertexMap = graph.Vertices.ToDictionary(vertex => vertex.Id);
        OutgoingEdgesMap = graph.Edges.GroupBy(edge => edge.FromId).ToDictionary(group => group.Key, group => group.ToArray());
        IngoingEdgesMap = graph.Edges.GroupBy(edge => edge.ToId).ToDictionary(group => group.Key, group => group.ToArray());
        // One node for each vertex in the same order, so that an id finds its node. A vertex
        // without a way out gets an empty array.
        nodes = [.. graph.Vertices.Select(vertex => nodeFactory.CreateNode(vertex, OutgoingEdgesMap.GetValueOrDefault(vertex.Id, [])))];
        statRegistry.UpdateOrRegisterStat(new(StatOwner.IdleCash, (int)stage.CurrentId.Value, StatNames.Shared.CycleLength, StatCategories.Shared.Average),
            graph.TotalCycleLength);
    }

    public IReadOnlyDictionary<int, NavigationGraphVertex> VertexMap { get; }
    public IReadOnlyDictionary<int, NavigationGraphEdge[]> OutgoingEdgesMap { get; }
    public IReadOnlyDictionary<int, NavigationGraphEdge[]> IngoingEdgesMap { get; }

    public TogglableFeatureId FeatureId => TogglableFeatureId.Navigation;
    public IReadOnlyReactiveProperty<bool> Enabled => isEnabled;
    public void SetIsEnabled(bool value) => isEnabled.Value = value;

    public NavigationPath GetPath(in NavigationPath lastPath, NavigationDirection direction)
    {
        if (!isEnabled.Value) return lastPath;
        // A truck without a path is put at the end of one that leads to vertex 0, so the next call
        // chooses from there. From stays default, which IsOnMap accepts.
        if (!lastPath.IsSetup) return new() { To = graph.Vertices[0], IsSetup = true };
        // Without an edge the truck keeps its path, and its reservation with it.
        if (nodes[lastPath.To.Id].ChooseNextEdge(direction) is not { } edge) return lastPath;
        return new(
            HashExtensions.GetUniqueId(edge.FromId, edge.ToId), graph.Vertices[edge.FromId], graph.Vertices[edge.ToId], HeldAfter(lastPath, edge),
            edge.Priority, IsSetup: true);
    }

    public NavigationGraphEdge? Foresee(int vertexId, NavigationDirection direction) => nodes[vertexId].Foresee(direction);

    /// <summary>Places may have changed since a path was stored.</summary>
    public bool IsOnMap(in NavigationPath path) => IsOnMap(path.To) && (path.From == default || IsOnMap(path.From));

    /// <summary>
    /// As uint a negative id becomes huge, -1 for instance 4294967295, so one comparison covers
    /// both bounds. The equality then also rejects a vertex whose type, point or position has
    /// changed.
    /// </summary>
    bool IsOnMap(in NavigationGraphVertex vertex) => (uint)vertex.Id < graph.Vertices.Length && graph.Vertices[vertex.Id] == vertex;

    /// <summary>A truck holds its point from the queue's end until it leaves the point.</summary>
    InteractionPointId HeldAfter(in NavigationPath lastPath, in NavigationGraphEdge edge)
    {
        var held = lastPath.ReservedInteractionPointId;
        var here = graph.Vertices[edge.FromId].InteractionPointId;
        // Leaving the held point comes first and clears it. Otherwise the edge's target replaces
        // what was held, and an edge without a target leaves it as it was.
        if (here.Type != InteractionPointType.None && here == held) return default;
        return edge.TargetInteractionPointId != default ? edge.TargetInteractionPointId : held;
    }
}
