using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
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
    readonly ITruckProxyModel truck;
    readonly ICityCleanupTruckProxyModel proxy;
    readonly ReactiveProperty<double> remaining, power, durability;

    /// <param name="entityId">Its place in the crew.</param>
    /// <param name="id">Which classic it is.</param>
    /// <param name="disposer">The truck leaves when this ends.</param>
    public CityCleanupTruckModel(
        int entityId, TruckModelId id, IDisposer disposer, CustomFactory factory, IEntityRegistry registry, IMonoEntityDestroyer destroyer,
        IStatListenerRegistry statListener)
    {
        Id = id;
        this.disposer = disposer;
        this.statListener = statListener;
        remaining = new ReactiveProperty<double>(1).AddTo(disposer);
        power = new ReactiveProperty<double>(0).AddTo(disposer);
        durability = new ReactiveProperty<double>(0).AddTo(disposer);
        truck = factory.Create<TruckProxyModel>(entityId, id, $"CityCleanup.Truck.{entityId}", disposer);
        proxy = new CityCleanupTruckProxyModel(truck.Entity, registry, destroyer);
        disposer.OnDisposal(proxy.Leave);

        Follow(StatNames.Truck.Durability, value => durability.Value = truck.Durability = value);
        Follow(StatNames.Truck.Capacity, value => truck.Capacity = value);
        Follow(StatNames.Truck.TransferRate, value => truck.TransferPerSecond = value);
        Follow(StatNames.Truck.Speed, value => truck.Speed = value);
        Follow(StatNames.Truck.Power, value => power.Value = value);

        // As long as the economy has not said how much it can take, it is not broken.
        Observable.Interval(LookInterval, MainThread.Scheduler).Where(_ => durability.Value > 0)
            .SubscribeBlind(() => remaining.Value = truck.RemainingDurability).AddTo(disposer);
        remaining.Where(left => left <= 0).SubscribeBlind(() => proxy.SetIsEnabled(false)).AddTo(disposer);
    }

    public TruckModelId Id { get; }
    public MonoEntity Entity => truck.Entity;
    public bool IsActive { set => truck.IsActive = value; }
    public IReadOnlyReactiveProperty<double> RemainingDurability => remaining;
    public IReadOnlyReactiveProperty<double> Power => power;
    public IReadOnlyReactiveProperty<double> Durability => durability;

    public void RestoreDurability(float percentage)
    {
        truck.AccumulatedDamage = durability.Value * (1 - percentage);
        truck.IsBroken = false;
        proxy.SetIsEnabled(true);
    }

    /// <summary>A full truck wants to unload.</summary>
    public void GoToTrashPile() => truck.LoadedAmount = truck.Capacity;

    public void GoToGarage() => proxy.OverrideDirection(NavigationDirection.Garage);

    void Follow(StatName name, Action<double> write) =>
        statListener.RegisterListener(new(StatOwner.SuperTruckCityCleanup, Id.SuperTruckId, name, StatCategories.Truck.Current)).ValueOrZero()
            .Subscribe(write).AddTo(disposer);
}
