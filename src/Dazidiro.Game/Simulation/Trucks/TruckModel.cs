/*
 * Links the stats of one truck to its entity on the road. The constructor only listens for the
 * truck's capacity; its first value calls CreateProxy, which builds the proxy, passes the stats of
 * the truck and the boost of its garage on to it, and copies the remaining durability back. Until
 * then the nullable properties give null and the load is 0. The subscriptions hang on the disposer
 * and end with the truck.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Objects;
using Dazidiro.Stats;

namespace Dazidiro.Simulation;

/// <summary>A truck, from the moment at which the economy knows what it can carry. What it can do follows the stats of its garage.</summary>
public sealed class TruckModel : ITruckModel
{
    readonly IStatListenerRegistry statListener;
    readonly IStatRegistry statRegistry;
    readonly IDisposer disposer;
    readonly ReactiveProperty<double> remainingDurability;
    ITruckProxyModel? proxy;

    /// <param name="name">Under which its entity is stored.</param>
    public TruckModel(
        int entityId, TruckModelId truckModelId, string name, IDisposer disposer, CustomFactory factory, IStatListenerRegistry statListener,
        IStatRegistry statRegistry)
    {
        EntityId = entityId;
        TruckModelId = truckModelId;
        this.statListener = statListener;
        this.statRegistry = statRegistry;
        this.disposer = disposer;
        // Until the first reading the truck counts as unworn; a start at 0 would look like one
        // with nothing left.
        remainingDurability = new ReactiveProperty<double>(double.MaxValue).AddTo(disposer);
        // Only once, since a second proxy would put a second entity on the road. Later capacities
        // reach the first one through Feed.
        statListener.RegisterListener(StatOf(StatNames.Truck.Capacity)).Value.SelectNonNullValue()
            .SubscribeBlindOnce(() => CreateProxy(factory, name)).AddTo(disposer);
    }

    public int EntityId { get; }
    public TruckModelId TruckModelId { get; }
    public IReadOnlyReactiveProperty<double> RemainingDurability => remainingDurability;
    public SceneNode? TruckTransform => proxy?.TruckTransform;
    public bool? IsStopped => proxy?.IsStopped;
    public NavigationDirection? IntentDirection => proxy?.IntentDirection;
    public NavigationVertexType? DestinationVertexType => proxy?.DestinationVertexType;
    public InteractionPointType? DestinationInteractionPointType => proxy?.DestinationInteractionPointType;
    public double LoadedAmount => proxy?.LoadedAmount ?? 0;

    void CreateProxy(CustomFactory factory, string name)
    {
        var truck = factory.Create<TruckProxyModel>(EntityId, TruckModelId, name, disposer);
        proxy = truck;
        // These four are registered under the truck's own number, so Feed also unregisters them at
        // the end: the number can go to a later truck, which must not meet old values. The boosts
        // below belong to the garage and are only followed, as its other trucks still use them.
        Feed(StatNames.Truck.Speed, value => truck.Speed = value);
        Feed(StatNames.Truck.Capacity, value => truck.Capacity = value);
        Feed(StatNames.Truck.TransferRate, value => truck.TransferPerSecond = value);
        Feed(StatNames.Truck.Durability, value => truck.Durability = value);
        Follow(GarageBoost(StatCategories.Station.Base), value => truck.SpeedBoostBase = value);
        Follow(GarageBoost(StatCategories.Station.Garage.Time), value => truck.SpeedBoostTime = value);
        // The proxy offers the durability as a plain value without notice of changes, so it is
        // polled; what listeners see can be a second old.
        Observable.Interval(TimeSpan.FromSeconds(1), MainThread.Scheduler)
            .SubscribeBlind(() => remainingDurability.Value = truck.RemainingDurability).AddTo(disposer);
    }

    /// <summary>A stat of its own: it goes with the truck.</summary>
    void Feed(StatName statName, Action<double> write)
    {
        Follow(StatOf(statName), write);
        disposer.OnDisposal(() => statRegistry.UnregisterStat(StatOf(statName)));
    }

    void Follow(StatId statId, Action<double> write) => statListener.RegisterListener(statId).Value.SelectNonNullValue().Subscribe(write).AddTo(disposer);

    StatId StatOf(StatName statName) => new(StatOwner.Truck, EntityId, statName, StatCategories.Truck.Current);
    StatId GarageBoost(StatCategory category) => new(StatOwner.GarageStation, TruckModelId.StationId, StatNames.Station.Garage.SpeedBoost, category);
}
