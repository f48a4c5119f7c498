/*
 * Keeps the crew twice: as truck ids in the save and as running models on the street. Assigning
 * and unassigning change only the ids; SpawnTrucks makes models from them, and the power and
 * durability sums follow the models. So a change of crew reaches the sums only after the next
 * SpawnTrucks. When the stage asks for other archetypes, Strengthen writes new multipliers into
 * the stat registry, where PowerOf also looks up a truck's power.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Engine.Composition;
using Dazidiro.Simulation;
using Dazidiro.Stats;

namespace Dazidiro.City;

/// <summary>The crew: up to four classics, whom the player chooses.</summary>
public interface ICityCleanupTruckCollectionModel
{
    int TruckSlots { get; }

    /// <summary>Who is on the street, in the order in which they came.</summary>
    IReadOnlyReactiveCollection<ICityCleanupTruckModel> Models { get; }
    IReadOnlyReactiveCollection<int> AssignedTruckIds { get; }
    IReadOnlyReactiveProperty<double> AssignedTruckPowerSum { get; }
    IReadOnlyReactiveProperty<double> AssignedTruckDurabilitySum { get; }

    /// <summary>Sends out the crew anew, one truck after the other.</summary>
    /// <param name="delay">Seconds between two.</param>
    Task SpawnTrucks(float delay);

    /// <summary>Takes the strongest.</summary>
    void AutoAssignTrucks();
    bool TryAssignTruck(int truckId);
    bool TryUnassignTruck(int truckId);
}

public sealed class CityCleanupTruckCollectionModel : ICityCleanupTruckCollectionModel
{
    const double AtHome = 2; // times as good at what counts

    readonly CustomFactory factory;
    readonly ISuperTruckCollectionPersistence superTrucks;
    readonly IStatRegistry statRegistry;
    readonly IGameBalanceProvider gameBalanceProvider;
    readonly ICityCleanupPersistence persistence;
    readonly ReactiveCollection<ICityCleanupTruckModel> models;
    /// <summary>
    /// One lifetime shared by all trucks on the street; resetting it ends them together.
    /// </summary>
    readonly ICustomLifecycle truckLifecycles;
    readonly CancellationTokenSource end;

    public CityCleanupTruckCollectionModel(
        CustomFactory factory, ISuperTruckCollectionPersistence superTrucks, IGameBalanceProvider gameBalanceProvider, IStatRegistry statRegistry,
        ICityCleanupDataProvider city, ICityCleanupPersistence persistence, ILogger logger, IDisposer disposer)
    {
        this.factory = factory;
        this.superTrucks = superTrucks;
        this.statRegistry = statRegistry;
        this.gameBalanceProvider = gameBalanceProvider;
        this.persistence = persistence;
        // Cancels a wait between two trucks when the street is disposed.
        end = disposer.CreateCancellationTokenSource();
        truckLifecycles = CustomLifecycle.Create(disposer);
        models = new ReactiveCollection<ICityCleanupTruckModel>().AddTo(disposer);
        city.Data.Select(data => data.TruckArchetypes).DistinctUntilChanged().Subscribe(Strengthen).AddTo(disposer);

        // A truck leaves if it is missing from the collection or its level is 0 or less. ToArray
        // is needed because the loop removes from the list that it would otherwise still be
        // reading.
        foreach (var gone in persistence.AssignedTruckIds.Where(id => superTrucks.All.All(truck => truck.Id != id || truck.Level.Value <= 0)).ToArray())
        {
            logger.Info("Classic {0} is gone and leaves the crew", gone);
            TryUnassignTruck(gone);
        }
        AssignedTruckPowerSum = SumOf(truck => truck.Power, disposer);
        AssignedTruckDurabilitySum = SumOf(truck => truck.Durability, disposer);
    }

    /// <summary>
    /// AutoAssignTrucks applies this limit. TryAssignTruck refuses only a truck that is already in
    /// the crew, so its callers have to count.
    /// </summary>
    public int TruckSlots => 4;
    public IReadOnlyReactiveCollection<ICityCleanupTruckModel> Models => models;
    public IReadOnlyReactiveCollection<int> AssignedTruckIds => persistence.AssignedTruckIds;
    public IReadOnlyReactiveProperty<double> AssignedTruckPowerSum { get; }
    public IReadOnlyReactiveProperty<double> AssignedTruckDurabilitySum { get; }

    public async Task SpawnTrucks(float delay)
    {
        // The models leave the list before their lifetime ends, so that whoever watches the list
        // can let go of them first.
        models.Clear();
        truckLifecycles.Reset();
        // Count and ids are read anew in each round, so a truck assigned during a wait still
        // drives out.
        for (var i = 0; i < AssignedTruckIds.Count; i++)
        {
            models.Add(factory.Create<CityCleanupTruckModel>(i, TruckModelId.CreateSuperTruckId(i, AssignedTruckIds[i]), truckLifecycles));
            // Without a delay the whole crew is there when the call returns. The wait also follows
            // the last truck: four trucks at 0.5 s take about 2 s.
            if (delay > 0) await Wait.Seconds(delay, end.Token);
        }
    }

    public void AutoAssignTrucks()
    {
        // Powers of 5, 0, 9, 7, 3 and 8 give the trucks with 9, 8, 7 and 5, in that order, which
        // is also the order of driving out. Trucks without power stay behind, so the crew can be
        // smaller than four.
        var strongest = superTrucks.All.Select(truck => truck.Id).Where(id => PowerOf(id) > 0).OrderByDescending(PowerOf).Take(TruckSlots).ToArray();
        persistence.AssignedTruckIds.Clear();
        foreach (var id in strongest) TryAssignTruck(id);
    }

    public bool TryAssignTruck(int truckId)
    {
        if (AssignedTruckIds.Contains(truckId)) return false;
        persistence.AssignedTruckIds.Add(truckId);
        return true;
    }

    public bool TryUnassignTruck(int truckId) => persistence.AssignedTruckIds.Remove(truckId);

    double PowerOf(int id) => statRegistry.AllStats.GetIfExists(StatOf(id, StatNames.Truck.Power, StatCategories.Truck.Current)).Value;

    /// <summary>What the corner asks for counts double.</summary>
    void Strengthen(IReadOnlyList<TruckArchetype> bonus)
    {
        var trucks = gameBalanceProvider.CurrentBalance.Value.SuperTruckDataProvider;
        // Goes through all trucks of the balance, not just the crew, and also writes the 1;
        // otherwise a truck doubled for the last stage would stay doubled in this one.
        foreach (var id in trucks.AllSuperTruckIds)
            foreach (var name in (ReadOnlySpan<StatName>)[StatNames.Truck.Capacity, StatNames.Truck.TransferRate, StatNames.Truck.Durability])
                statRegistry.UpdateOrRegisterStat(StatOf(id, name, StatCategories.Shared.Multiplier),
                    bonus.Contains(trucks.GetSuperTruckType(id).Archetype) ? AtHome : 1);
    }

    /// <summary>
    /// Whenever the list changes, the sum is built again over the trucks now in it, and between
    /// such changes it follows each truck's value. Trucks with 3 and 4 give 7. ThrottleFrame
    /// gathers several changes into one, so the result comes a little later; until then it is 0.
    /// </summary>
    IReadOnlyReactiveProperty<double> SumOf(Func<ICityCleanupTruckModel, IObservable<double>> value, IDisposer disposer) =>
        models.ObserveContentChangeAsUnit(emitOnSubscribe: true).Select(_ => models.Select(value)).Unwrap(all => all.CombineToSum())
            .ThrottleFrame(1).ToReactiveProperty(0d).AddTo(disposer);

    /// <summary>
    /// The owner is part of the key, so these stats stay apart from those kept for the same truck
    /// under another owner.
    /// </summary>
    static StatId StatOf(int id, StatName name, StatCategory category) => new(StatOwner.SuperTruckCityCleanup, id, name, category);
}
