namespace Dazidiro.Simulation;

/// <summary>Hands out the ways from the end of a queue to the stations behind it.</summary>
public interface ISectionQueueSeparatorModel
{
    void Initialize(IReadOnlyList<NavigationGraphEdge> edges);

    /// <summary>The way to the newest station that is open and free, or null. Asking takes nothing.</summary>
    NavigationGraphEdge? GetNextEdge();
}

/// <summary>Makes a queue's model when it is first asked for, by the id of the queue's end.</summary>
public interface ISectionQueueSeparatorCollectionModel
{
    ISectionQueueSeparatorModel this[int vertexId] { get; }
}

public sealed class SectionQueueSeparatorModel(IInteractionPointCollectionModel interactionPoints, IInteractionPointReservationModel reservations,
    IDisposer disposer) : ISectionQueueSeparatorModel
{
    readonly List<NavigationGraphEdge> unlockedEdges = [];

    public void Initialize(IReadOnlyList<NavigationGraphEdge> edges)
    {
        foreach (var edge in edges)
            interactionPoints[edge.TargetInteractionPointId].IsUnlocked.IfTrue().SubscribeBlindOnce(() =>
            {
                unlockedEdges.Add(edge);
                unlockedEdges.Sort(static (a, b) => b.TargetInteractionPointId.Id - a.TargetInteractionPointId.Id);
            }).AddTo(disposer);
    }

    public NavigationGraphEdge? GetNextEdge()
    {
        foreach (var edge in unlockedEdges)
            if (reservations.TryReservation(edge.TargetInteractionPointId))
                return edge;
        return null;
    }
}

public sealed class SectionQueueSeparatorCollectionModel(IInteractionPointCollectionModel interactionPoints, IInteractionPointReservationModel reservations,
    IDisposer disposer) : ISectionQueueSeparatorCollectionModel
{
    readonly Dictionary<int, ISectionQueueSeparatorModel> queues = [];

    public ISectionQueueSeparatorModel this[int vertexId] =>
        queues.TryGetValue(vertexId, out var known) ? known : queues[vertexId] = new SectionQueueSeparatorModel(interactionPoints, reservations, disposer);
}
