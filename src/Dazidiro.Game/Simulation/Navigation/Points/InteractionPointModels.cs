/*
 * Keeps the state of each interaction point and makes its model on first request. A visit runs
 * from None through Resolving to Completed and back to None: the truck's node registers and
 * removes, the station's side resolves in between. Once the station is unlocked, a proxy hands the
 * model to the station's entity.
 */
namespace Dazidiro.Simulation;

/// <summary>Which stations of the level are open.</summary>
public interface IStationUnlocks
{
    IReadOnlyReactiveProperty<bool> IsUnlocked(StationType type, int id);
}

public class InteractionPointModel(InteractionPointId id, IReadOnlyReactiveProperty<bool> isUnlocked, IVirtualGameTimeProvider time) : IInteractionPointModel
{
    public InteractionPointId InteractionPointId => id;
    public IReadOnlyReactiveProperty<bool> IsUnlocked => isUnlocked;
    public InteractionState CurrentInteractionState { get; private set; }
    public float InteractionStartTime { get; private set; }

    /// <summary>
    /// None of these three methods checks the state before it, so the callers must keep the order.
    /// </summary>
    public void RegisterInteraction()
    {
        CurrentInteractionState = InteractionState.Resolving;
        InteractionStartTime = time.Time;
    }

    public void ResolveInteraction() => CurrentInteractionState = InteractionState.Completed;
    public void RemoveInteraction() => CurrentInteractionState = InteractionState.None;
}

/// <summary>Makes the points of the level and hands each to its station's entity once the station is open.</summary>
public sealed class InteractionPointCollectionModel(
    IStationUnlocks unlocks, IInteractionPointArchetypeRegistry registry, IVirtualGameTimeProvider time, IDisposer disposer) : IInteractionPointCollectionModel
{
    readonly Dictionary<InteractionPointId, IInteractionPointModel> points = [];

    public IInteractionPointModel this[InteractionPointId id]
    {
        get
        {
            // The same instance must come back each time, since node, queue and station entity
            // share its state through it.
            if (points.TryGetValue(id, out var known)) return known;
            var point = new InteractionPointModel(id, unlocks.IsUnlocked(id.Type.ToStationType(), id.Id), time);
            points.Add(id, point);
            // The proxy needs no field, as its own subscription to the registry does the work,
            // also for an entity that arrives after the unlocking.
            point.IsUnlocked.IfTrue().SubscribeBlindOnce(() => new InteractionPointProxyModel(point, registry, disposer)).AddTo(disposer);
            return point;
        }
    }
}
