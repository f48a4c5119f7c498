using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Progression;
using Dazidiro.Stats;

namespace Dazidiro.Simulation;

/// <summary>Brings an unlocked classic into the stat engine, and from there into its own truck and all others of its garage.</summary>
public sealed class SuperTruckStageStats
{
    static readonly StatName[] TruckStatNames = [StatNames.Truck.Capacity, StatNames.Truck.TransferRate, StatNames.Truck.Durability, StatNames.Truck.Speed];

    readonly IManagerPersistence persistence;
    readonly TruckArchetype archetype;
    readonly ITruckDataStatsAllocator truckStatsAllocator;
    readonly IStatRegistry statRegistry;
    readonly IStatListenerRegistry statListener;
    readonly IStatBooster[] boosters;
    readonly ICustomLifecycle stageLifecycle;

    public SuperTruckStageStats(
        IManagerPersistence persistence, TruckArchetype archetype, ITruckDataStatsAllocator truckStatsAllocator, IStatRegistry statRegistry,
        IStatListenerRegistry statListener, IStatBoosterRegistry statBoosterRegistry, IOrlicketResetModel orlicketResetModel, ICurrentStage currentStage,
        IGameBalanceProvider gameBalanceProvider, IDisposer disposer)
    {
        this.persistence = persistence;
        this.archetype = archetype;
        this.truckStatsAllocator = truckStatsAllocator;
        this.statRegistry = statRegistry;
        this.statListener = statListener;
        boosters = Array.ConvertAll(TruckStatNames, name => statBoosterRegistry.CreateStatBooster(StatOf(name)));
        stageLifecycle = CustomLifecycle.Create(disposer);
        // A change of stage clears the engine and brings another balance: once for all of it is enough.
        currentStage.CurrentId.MergeAsUnit(gameBalanceProvider.CurrentBalance)
            .Merge(orlicketResetModel.OnReset).ThrottleFrame(1).Subscribe(Allocate).AddTo(disposer);
    }

    public StatId StatOf(StatName name) => new(StatOwner.SuperTruck, persistence.Id, name, StatCategories.Truck.Current);

    /// <summary>The truck that it drives as has its strengths.</summary>
    public void LendTo(int truckEntityId)
    {
        foreach (var booster in boosters) booster.CommitBoost(StatOwner.Truck, truckEntityId);
    }

    public void StopLending()
    {
        foreach (var booster in boosters) booster.StopBoosting();
    }

    /// <summary>All trucks of the garage get better at what this one is best at.</summary>
    public void Strengthen(SuperTruckAssignment assignment)
    {
        var boost = StatOf(archetype.ToStatName()).With(StatCategories.Truck.Boost);
        var ofGarage = boost with { OwnerType = StatOwner.GarageStation, OwnerId = assignment.StationModel.Id };
        statListener.RegisterListener(boost).ValueOrZero().Subscribe(value => statRegistry.UpdateOrRegisterStat(ofGarage, value)).AddTo(assignment.Lifecycle);
        assignment.Lifecycle.OnDisposal(() => statRegistry.UpdateOrRegisterStat(ofGarage, 0));
    }

    /// <summary>A locked one has no stats.</summary>
    void Allocate()
    {
        stageLifecycle.Reset();
        var levels = persistence.Level.Where(level => level > 0);
        levels.SubscribeBlindOnce(() => truckStatsAllocator.AllocateSuperTruck(persistence.Id)).AddTo(stageLifecycle);
        levels.Subscribe(level => statRegistry.UpdateOrRegisterStat(StatOf(StatNames.Truck.Level), level)).AddTo(stageLifecycle);
    }
}
