using System.Reactive.Linq;
using Dazidiro.Engine.Objects;
using Dazidiro.Entities;
using Dazidiro.Stats;

namespace Dazidiro.Simulation;

/// <summary>A truck, from the moment at which the economy knows what it can carry. What it can do follows the stats of its garage.</summary>
public sealed class TruckModel : ITruckModel
{
    readonly IStatListenerRegistry statListener;
    readonly IStatRegistry statRegistry;
    readonly IDisposer disposer;
    readonly ReactiveProperty<double> remainingDurability;
    MonoEntity? entity;

    /// <param name="name">Under which its entity is stored.</param>
    public TruckModel(
        int entityId, TruckModelId truckModelId, string name, IDisposer disposer, TruckSpawner spawner, IStatListenerRegistry statListener,
        IStatRegistry statRegistry)
    {
        EntityId = entityId;
        TruckModelId = truckModelId;
        this.statListener = statListener;
        this.statRegistry = statRegistry;
        this.disposer = disposer;
        remainingDurability = new ReactiveProperty<double>(double.MaxValue).AddTo(disposer);
        statListener.RegisterListener(StatOf(StatNames.Truck.Capacity)).Value.SelectNonNullValue()
            .SubscribeBlindOnce(() => Start(spawner.Spawn(entityId, truckModelId, name, disposer))).AddTo(disposer);
    }

    public int EntityId { get; }
    public TruckModelId TruckModelId { get; }
    public IReadOnlyReactiveProperty<double> RemainingDurability => remainingDurability;
    public SceneNode? TruckTransform => entity?.Node;
    public bool? IsStopped => entity?.Get<NavigationAgentComponent>().IsStopped;
    public NavigationDirection? IntentDirection => entity?.Get<NavigationIntentComponent>().Direction;
    public NavigationVertexType? DestinationVertexType => entity?.Get<NavigationIntentComponent>().Path.To.VertexType;
    public InteractionPointType? DestinationInteractionPointType => entity?.Get<NavigationIntentComponent>().Path.To.InteractionPointId.Type;
    public double LoadedAmount => entity?.Get<CapacitanceComponent>().Amount ?? 0;

    void Start(MonoEntity truck)
    {
        entity = truck;
        var agent = truck.Get<NavigationAgentComponent>();
        var durability = truck.Get<DurabilityComponent>();
        var boost = truck.Get<MaintenanceSpeedBoostComponent>();
        Feed(StatNames.Truck.Speed, value => agent.BaseSpeed = agent.DesiredSpeed = (float)value);
        Feed(StatNames.Truck.Capacity, value => truck.Get<CapacitanceComponent>().Capacity = value);
        Feed(StatNames.Truck.TransferRate, value => truck.Get<TransferRateComponent>().TransferPerSecond = value);
        Feed(StatNames.Truck.Durability, value => durability.Durability = value);
        Follow(GarageBoost(StatCategories.Station.Base), value => boost.Factor = (float)value);
        Follow(GarageBoost(StatCategories.Station.Garage.Time), value => boost.Duration = (float)value);
        Observable.Interval(TimeSpan.FromSeconds(1), MainThread.Scheduler)
            .SubscribeBlind(() => remainingDurability.Value = durability.Remaining).AddTo(disposer);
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
