/*
 * Spawns a garage's trucks as its level rises, and a super truck for each assignment that it is
 * given. The level subscription calls SendTrucks, which either fills up in a loop or starts
 * SendTrucksOneByOne; both compare spawnedTrucksCount with unlockedTrucksCount. SendClassic stays
 * outside that count. Both kinds go through SpawnTruck, where the disposer decides how long the
 * truck's stats stay registered: as long as the station's services, or as long as the assignment.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Stats;

namespace Dazidiro.Simulation;

/// <summary>Sends out a truck for every truck that its level brings, and one more for the classic that works here.</summary>
public sealed class GarageStationModel : AbstractStationModel
{
    const float SecondsBetweenTrucks = 1;

    /// <summary>What the garage says of each of its trucks.</summary>
    static readonly StatName[] TruckStatNames = [StatNames.Truck.Capacity, StatNames.Truck.TransferRate, StatNames.Truck.Durability, StatNames.Truck.Speed];

    /// <summary>
    /// Paired with each name above, which makes 4 x 2 = 8 stats for a truck.
    /// </summary>
    static readonly StatCategory[] PerTruck = [StatCategories.Station.Garage.Boost, StatCategories.Station.CurrentRaw];

    readonly ITruckCollectionModel trucks;
    readonly ISuperTruckCollectionModel superTrucks;
    readonly CancellationToken levelEnded;
    readonly ReactiveProperty<int> spawnedTrucksCount;
    readonly ReactiveProperty<ISuperTruckModel?> assignedSuperTruckModel;
    /// <summary>
    /// The running loop reads this anew on each turn, so a level gained meanwhile makes it go on
    /// for longer.
    /// </summary>
    int unlockedTrucksCount;
    /// <summary>
    /// Keeps a second loop from starting beside the first, which would send trucks at twice the
    /// pace.
    /// </summary>
    bool isSpawning;

    public GarageStationModel(
        IGarageStationPersistence persistence, ITruckCollectionModel trucks, ISuperTruckCollectionModel superTrucks, ISuperTruckAssignmentRegistry assignments,
        IGarageStationDataStatsAllocator statsAllocator, IGameBalanceProvider gameBalanceProvider, ICurrentStage currentStage, StationServices services)
        : base(persistence, services)
    {
        this.trucks = trucks;
        this.superTrucks = superTrucks;
        levelEnded = services.Disposer.CreateCancellationTokenSource().Token;
        spawnedTrucksCount = new ReactiveProperty<int>(0).AddTo(services.Disposer);
        assignedSuperTruckModel = new ReactiveProperty<ISuperTruckModel?>(null).AddTo(services.Disposer);
        UpgradeableStats = [new(UpgradeableStatType.GarageCapacity, GetStatId(StatNames.Shared.Capacity))];

        var (stage, unlocks) = ((int)currentStage.CurrentId.Value, gameBalanceProvider.CurrentBalance.Value.TruckStationUnlocksProvider);
        // The archetype must be set before the subscriptions below, because a level that arrives
        // at once already spawns trucks with it.
        GarageArchetype = unlocks.GetStationArchetype(stage, Id);
        statsAllocator.AllocateStationForElement(Id, GarageArchetype.ToString()).AddTo(services.Disposer);
        // If the first level seen is 3, its trucks all appear at once. At level 1, or once a truck
        // is out, they come one by one.
        Level.Subscribe(level => SendTrucks(unlocks.GetUnlockedTrucksCount(stage, Id, level), atOnce: level > 1 && spawnedTrucksCount.Value == 0))
            .AddTo(services.Disposer);
        assignments.ObserveFor(this).IfNotNull().Subscribe(SendClassic).AddTo(services.Disposer);
        Initialize();
    }

    /// <summary>What all its trucks are best at.</summary>
    public TruckArchetype GarageArchetype { get; }

    /// <summary>Without the classic.</summary>
    public IReadOnlyReactiveProperty<int> SpawnedTrucksCount => spawnedTrucksCount;

    public IReadOnlyReactiveProperty<ISuperTruckModel?> AssignedSuperTruckModel => assignedSuperTruckModel;

    protected override void CreateProxy() { }

    /// <param name="count">As many as the garage has now; none ever leaves.</param>
    /// <param name="atOnce">They have been on the road before. New ones come one after the other.</param>
    void SendTrucks(int count, bool atOnce)
    {
        unlockedTrucksCount = count;
        if (atOnce)
            while (spawnedTrucksCount.Value < unlockedTrucksCount) SendTruck();
        else if (!isSpawning) SendTrucksOneByOne().Forget();
    }

    async Task SendTrucksOneByOne()
    {
        // Set before the first await, so that a level change during the wait already finds it.
        isSpawning = true;
        while (spawnedTrucksCount.Value < unlockedTrucksCount)
        {
            SendTruck();
            // The wait follows the last truck too, so one that is unlocked within that second is
            // still sent by this loop and keeps its distance.
            await Wait.Seconds(SecondsBetweenTrucks, levelEnded);
        }
        isSpawning = false;
    }

    void SendTruck()
    {
        SpawnTruck(TruckModelId.CreateWorkerTruckId(Id, GarageArchetype), Services.Disposer);
        // Both loops end by this count, so each truck sent must raise it by one.
        spawnedTrucksCount.Value++;
    }

    void SendClassic(SuperTruckAssignment assignment)
    {
        // The assignment's lifecycle is the disposer here, so the stats of this truck go when the
        // assignment ends, while the garage stays.
        var truck = SpawnTruck(TruckModelId.CreateSuperTruckId(Id, assignment.SuperTruckId), assignment.Lifecycle);
        assignedSuperTruckModel.Value = superTrucks[assignment.SuperTruckId];
        assignedSuperTruckModel.Value?.BindToTruck(truck.EntityId);
        assignment.Lifecycle.OnDisposal(() => assignedSuperTruckModel.Value = null);
    }

    ITruckModel SpawnTruck(TruckModelId truckModelId, IDisposer disposer)
    {
        var truck = trucks.CreateModel(truckModelId, disposer);
        foreach (var (name, category) in TruckStatNames.Product(PerTruck))
        {
            // The truck's entity id is part of the key, so trucks of the same garage have separate
            // values.
            var statId = new StatId(GetStatId(name, category), StatOwner.Truck, truck.EntityId);
            // Each stat starts at 0 and is unregistered by the same disposer that the truck was
            // created with.
            Services.StatRegistry.UpdateOrRegisterStat(statId, 0);
            disposer.OnDisposal(() => Services.StatRegistry.UnregisterStat(statId));
        }
        return truck;
    }
}
