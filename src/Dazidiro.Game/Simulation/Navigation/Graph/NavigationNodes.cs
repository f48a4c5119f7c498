/*
 * Picks the next edge for a truck that stands at a vertex. The factory turns the vertex type into
 * one of three kinds of node, which differ in when they let the truck go: a plain node at once, an
 * interaction point after its service, a queue end when a station behind it is free. A null edge
 * keeps the truck where it is, and the question is put again later, so waiting is nothing but
 * repeated nulls. ChooseNextEdge may change the state of a point, while Foresee must leave it as
 * it is.
 */
namespace Dazidiro.Simulation;

/// <summary>Decides at a vertex where a truck drives on.</summary>
public interface INavigationNode
{
    /// <summary>Null: the truck stays. Asked again until there is a way.</summary>
    NavigationGraphEdge? ChooseNextEdge(NavigationDirection direction);

    /// <summary>What it would choose now, without anything happening. A truck looks ahead with it.</summary>
    NavigationGraphEdge? Foresee(NavigationDirection direction);
}

public abstract class AbstractNavigationNode : INavigationNode
{
    /// <summary>
    /// Indexed by the number of the direction, so the enum's values must run from 0 without gaps.
    /// </summary>
    readonly NavigationGraphEdge?[] firstOf = new NavigationGraphEdge?[Enum.GetValues<NavigationDirection>().Length];

    protected AbstractNavigationNode(IReadOnlyList<NavigationGraphEdge> outgoingEdges)
    {
        OutgoingEdges = outgoingEdges;
        // The first edge in list order wins. With edges Any, PickUp A and PickUp B, a truck that
        // wants PickUp gets A, and one that wants DropOff finds an empty slot and falls back to
        // Any.
        foreach (var edge in outgoingEdges) firstOf[(int)edge.Direction] ??= edge;
    }

    protected IReadOnlyList<NavigationGraphEdge> OutgoingEdges { get; }

    public abstract NavigationGraphEdge? ChooseNextEdge(NavigationDirection direction);
    public abstract NavigationGraphEdge? Foresee(NavigationDirection direction);

    /// <summary>The first way for those who want this, else the first for everybody.</summary>
    protected NavigationGraphEdge? FirstEdge(NavigationDirection direction) => firstOf[(int)direction] ?? firstOf[(int)NavigationDirection.Any];
}

/// <summary>A plain point of the road.</summary>
public sealed class NavigationNode(IReadOnlyList<NavigationGraphEdge> outgoingEdges) : AbstractNavigationNode(outgoingEdges)
{
    public override NavigationGraphEdge? ChooseNextEdge(NavigationDirection direction) => FirstEdge(direction);
    public override NavigationGraphEdge? Foresee(NavigationDirection direction) => FirstEdge(direction);
}

/// <summary>Keeps the truck until the station is done with it.</summary>
public sealed class InteractionPointNavigationNode(IReadOnlyList<NavigationGraphEdge> outgoingEdges, IInteractionPointModel point,
    IInteractionPointReservationModel reservations) : AbstractNavigationNode(outgoingEdges)
{
    /// <summary>
    /// One visit takes several calls: the first registers, those during the service get null, and
    /// the first after completion clears the point and returns the way out. The visit is cleared
    /// before the way is looked up, so the vertex needs an edge for Any; without one the truck
    /// would register again.
    /// </summary>
    public override NavigationGraphEdge? ChooseNextEdge(NavigationDirection direction)
    {
        switch (point.CurrentInteractionState)
        {
            case InteractionState.None:
                point.RegisterInteraction();
                return null;
            case InteractionState.Completed:
                point.RemoveInteraction();
                reservations.RemoveReservation(point.InteractionPointId);
                return FirstEdge(NavigationDirection.Any);
            default:
                return null;
        }
    }

    /// <summary>
    /// The truck has to stop here in any case, and looking ahead must not register it.
    /// </summary>
    public override NavigationGraphEdge? Foresee(NavigationDirection direction) => null;
}

/// <summary>Keeps the truck until a station behind the queue is free.</summary>
public sealed class QueueSeparatorNavigationNode : AbstractNavigationNode
{
    readonly ISectionQueueSeparatorModel queue;

    public QueueSeparatorNavigationNode(IReadOnlyList<NavigationGraphEdge> outgoingEdges, ISectionQueueSeparatorModel queue) : base(outgoingEdges)
    {
        this.queue = queue;
        // Subscribes to the unlocking of each edge's station, so it should run once per queue; a
        // second run would list the edges twice.
        queue.Initialize(outgoingEdges);
    }

    public override NavigationGraphEdge? ChooseNextEdge(NavigationDirection direction) => queue.GetNextEdge();
    /// <summary>
    /// Can share the call with ChooseNextEdge because asking the queue reserves nothing.
    /// </summary>
    public override NavigationGraphEdge? Foresee(NavigationDirection direction) => queue.GetNextEdge();
}

public interface INavigationNodeFactory
{
    INavigationNode CreateNode(NavigationGraphVertex vertex, IReadOnlyList<NavigationGraphEdge> outgoingEdges);
}

public sealed class NavigationNodeFactory(
    IInteractionPointCollectionModel interactionPoints, ISectionQueueSeparatorCollectionModel queues, IInteractionPointReservationModel reservations)
    : INavigationNodeFactory
{
    /// <summary>
    /// Points and queues come from collections that keep one model per id, so the node works on the
    /// same state as the station's side.
    /// </summary>
    public INavigationNode CreateNode(NavigationGraphVertex vertex, IReadOnlyList<NavigationGraphEdge> outgoingEdges) => vertex.VertexType switch
    {
        NavigationVertexType.InteractionPoint => new InteractionPointNavigationNode(outgoingEdges, interactionPoints[vertex.InteractionPointId], reservations),
        NavigationVertexType.QueueEndPoint => new QueueSeparatorNavigationNode(outgoingEdges, queues[vertex.Id]),
        _ => new NavigationNode(outgoingEdges),
    };
}
