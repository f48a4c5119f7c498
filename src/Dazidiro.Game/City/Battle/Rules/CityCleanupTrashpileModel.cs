/*
 * Links the battle's data and outcome to the heap's entity, which may appear later than the
 * models. The proxy waits for the first entity, remembers whether the heap should be active until
 * then, and announces its arrival. On that signal the model copies the corner's numbers into the
 * entity once and begins to poll what is left. Settings go down through the proxy, and the
 * remaining amount comes back up as a property others can watch.
 */
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Entities;
using Dazidiro.Simulation;

namespace Dazidiro.City;

/// <summary>The heap of the corner, as the battle's outcome sees it.</summary>
public interface ICityCleanupTrashpileModel
{
    /// <summary>Of its corner.</summary>
    IReadOnlyReactiveProperty<int> Id { get; }
    IReadOnlyReactiveProperty<double> RemainingTrashAmount { get; }
    bool IsTrashpileActive { set; }
}

public sealed class CityCleanupTrashpileModel : ICityCleanupTrashpileModel
{
    /// <summary>
    /// An empty heap may thus be noticed up to half a second late.
    /// </summary>
    static readonly TimeSpan LookInterval = TimeSpan.FromSeconds(0.5);

    readonly ICityCleanupTrashpileProxyModel proxy;

    public CityCleanupTrashpileModel(ICityCleanupTrashpileProxyModel proxy, ICityCleanupDataProvider city, IDisposer disposer)
    {
        this.proxy = proxy;
        // Starts at 1, not 0, because the battle takes zero or less for a heap that is gone, and
        // there may be no entity yet.
        var remaining = new ReactiveProperty<double>(1).AddTo(disposer);
        RemainingTrashAmount = remaining;
        Id = city.Data.Select(data => data.StageId).ToReactiveProperty().AddTo(disposer);
        proxy.OnEntityResolved.SubscribeBlindOnce(() =>
        {
            // Read once: if the data moves on to the next corner, this heap keeps its numbers.
            var data = city.Data.Value;
            proxy.FullTrashAmount = data.TrashAmount;
            proxy.DangerBarDamage = data.DangerBarDamage;
            proxy.DangerBarAttackSpeed = data.DangerBarAttackSpeed;
            proxy.DangerBarConstantSpeed = data.DangerBarConstantSpeed;
            // Started only here, since reading the amount needs the entity. The amount must be
            // filled in before, or the first look could find an empty heap.
            Observable.Interval(LookInterval, MainThread.Scheduler).SubscribeBlind(() => remaining.Value = proxy.RemainingTrashAmount).AddTo(disposer);
        }).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<int> Id { get; }
    public IReadOnlyReactiveProperty<double> RemainingTrashAmount { get; }
    public bool IsTrashpileActive { set => proxy.IsActive = value; }
}

/// <summary>Reaches the heap's entity. Apart from <see cref="IsActive"/> nothing can be asked of it before it is there.</summary>
public interface ICityCleanupTrashpileProxyModel
{
    /// <summary>Also for whoever comes later.</summary>
    IObservable<Unit> OnEntityResolved { get; }
    bool IsActive { set; }
    double FullTrashAmount { set; }
    double DangerBarDamage { set; }
    double DangerBarAttackSpeed { set; }
    double DangerBarConstantSpeed { set; }
    double RemainingTrashAmount { get; set; }
}

public sealed class CityCleanupTrashpileProxyModel : ICityCleanupTrashpileProxyModel
{
    /// <summary>
    /// Holds the one signal back for late subscribers, so it does not matter whether model or
    /// entity comes first.
    /// </summary>
    readonly ReplaySubject<Unit> onEntityResolved = new(1);
    IEntity? entity;
    bool isActive;

    public CityCleanupTrashpileProxyModel(ICityCleanupTrashpileArchetypeRegistry registry, IDisposer disposer) =>
        registry.Entities.ObserveAdd(true).SubscribeOnce(added =>
        {
            // Must be set before the signal goes out, because subscribers use the setters at once.
            entity = added.Value;
            // Passes on what was asked for before the entity came; without it, an early activation
            // would be lost.
            IsActive = isActive;
            onEntityResolved.OnNext(Unit.Default);
        }).AddTo(disposer);

    public IObservable<Unit> OnEntityResolved => onEntityResolved;

    public bool IsActive
    {
        set
        {
            isActive = value;
            if (entity is not null) entity.Get<ActiveComponent>().IsActive = value;
        }
    }

    public double FullTrashAmount
    {
        set
        {
            var junk = entity!.Get<CapacitanceComponent>();
            // Fills the heap to the brim: 200 gives a capacity of 200 with 200 still to load.
            // Setting it again in mid-fight would undo the loading.
            junk.Capacity = junk.Amount = value;
        }
    }

    public double RemainingTrashAmount { get => entity!.Get<CapacitanceComponent>().Amount; set => entity!.Get<CapacitanceComponent>().Amount = value; }
    public double DangerBarDamage { set => Heap.DamagePerOutburst = (float)value; }
    public double DangerBarAttackSpeed { set => Heap.DangerBarAttackSpeed = (float)value; }
    public double DangerBarConstantSpeed { set => Heap.DangerBarConstantSpeed = (float)value; }

    /// <summary>
    /// Throws while there is no entity, so wait for OnEntityResolved first.
    /// </summary>
    CityCleanupTrashpileComponent Heap => entity!.Get<CityCleanupTrashpileComponent>();
}
