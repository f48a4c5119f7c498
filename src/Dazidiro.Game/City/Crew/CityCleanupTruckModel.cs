using System.Reactive.Linq;
using Dazidiro.Entities;
using Dazidiro.Simulation;
using Dazidiro.Stats;

namespace Dazidiro.City;

/// <summary>A classic of the crew as it drives through the city.</summary>
public interface ICityCleanupTruckModel
{
    TruckModelId Id { get; }
    MonoEntity Entity { get; }
    bool IsActive { set; }

    /// <summary>What it can still take, looked up twice a second.</summary>
    IReadOnlyReactiveProperty<double> RemainingDurability { get; }
    IReadOnlyReactiveProperty<double> Power { get; }
    IReadOnlyReactiveProperty<double> Durability { get; }

    /// <summary>It is back, with this part of its strength.</summary>
    void RestoreDurability(float percentage);
    void GoToTrashPile();
    void GoToGarage();
}

public sealed class CityCleanupTruckModel : ICityCleanupTruckModel
{
    static readonly TimeSpan LookInterval = TimeSpan.FromSeconds(0.5);

    readonly IStatListenerRegistry statListener;
    readonly IDisposer disposer;
    readonly CityCleanupTruckProxy proxy;
    readonly ReactiveProperty<double> remaining, power, durability;

    /// <param name="entityId">Its place in the crew.</param>
    /// <param name="id">Which classic it is.</param>
    /// <param name="disposer">The truck leaves when this ends.</param>
    public CityCleanupTruckModel(
        int entityId, TruckModelId id, IDisposer disposer, TruckSpawner spawner, IEntityRegistry registry, IMonoEntityDestroyer destroyer,
        IStatListenerRegistry statListener)
    {
        Id = id;
        this.disposer = disposer;
        this.statListener = statListener;
        remaining = new ReactiveProperty<double>(1).AddTo(disposer);
        power = new ReactiveProperty<double>(0).AddTo(disposer);
        durability = new ReactiveProperty<double>(0).AddTo(disposer);
        proxy = new(spawner.Spawn(entityId, id, $"CityCleanup.Truck.{entityId}", disposer), registry, destroyer);
        disposer.OnDisposal(proxy.Leave);

        var (agent, load, wear) = (Entity.Get<NavigationAgentComponent>(), Entity.Get<CapacitanceComponent>(), Entity.Get<DurabilityComponent>());
        Follow(StatNames.Truck.Durability, value => durability.Value = wear.Durability = value);
        Follow(StatNames.Truck.Capacity, value => load.Capacity = value);
        Follow(StatNames.Truck.TransferRate, value => Entity.Get<TransferRateComponent>().TransferPerSecond = value);
        Follow(StatNames.Truck.Speed, value => agent.BaseSpeed = agent.DesiredSpeed = (float)value);
        Follow(StatNames.Truck.Power, value => power.Value = value);

        // As long as the economy has not said how much it can take, it is not broken.
        Observable.Interval(LookInterval, MainThread.Scheduler).Where(_ => wear.Durability > 0).SubscribeBlind(() => remaining.Value = wear.Remaining)
            .AddTo(disposer);
        remaining.Where(left => left <= 0).SubscribeBlind(() => proxy.SetIsEnabled(false)).AddTo(disposer);
    }

    public TruckModelId Id { get; }
    public MonoEntity Entity => proxy.Entity;
    public bool IsActive { set => Entity.Get<ActiveComponent>().IsActive = value; }
    public IReadOnlyReactiveProperty<double> RemainingDurability => remaining;
    public IReadOnlyReactiveProperty<double> Power => power;
    public IReadOnlyReactiveProperty<double> Durability => durability;

    public void RestoreDurability(float percentage)
    {
        var wear = Entity.Get<DurabilityComponent>();
        wear.AccumulatedDamage = durability.Value * (1 - percentage);
        wear.IsBroken = false;
        proxy.SetIsEnabled(true);
    }

    /// <summary>A full truck wants to unload.</summary>
    public void GoToTrashPile()
    {
        var load = Entity.Get<CapacitanceComponent>();
        load.Amount = load.Capacity;
    }

    public void GoToGarage() => proxy.OverrideDirection(NavigationDirection.Garage);

    void Follow(StatName name, Action<double> write) =>
        statListener.RegisterListener(new(StatOwner.SuperTruckCityCleanup, Id.SuperTruckId, name, StatCategories.Truck.Current)).ValueOrZero()
            .Subscribe(write).AddTo(disposer);
}
