using Dazidiro.Stats;

namespace Dazidiro.Simulation;

/// <summary>A sorter: trucks unload here, and it shares out what it has.</summary>
public sealed class DropOffStationModel : StandingStationModel
{
    readonly IDropOffWorkerArchetypeRegistry workers;
    readonly CapacitanceComponent stock;

    public DropOffStationModel(IStationPersistence persistence, IStationEntities entities, IDropOffWorkerArchetypeRegistry workers, StationServices services)
        : base(persistence, entities, services)
    {
        this.workers = workers;
        stock = Entity.Get<CapacitanceComponent>();
        UpgradeableStats =
        [
            new(UpgradeableStatType.DropOffCapacity, GetStatId(StatNames.Shared.Capacity)),
            new(UpgradeableStatType.DropOffCapacity, GetWorkersStatId(StatNames.Shared.Capacity, StatCategories.Shared.Total), IsFriction: true),
        ];
        Initialize();
    }

    /// <summary>Its stock, and what its workers carry.</summary>
    public double Amount =>
        Math.Max(0, stock.Amount) + workers.Entities.Where(worker => worker.Get<WorkerAgentComponent>().StationId == Id)
            .Sum(worker => worker.Get<CapacitanceComponent>().Amount);

    protected override void Connect() => Feed(StatNames.Shared.Capacity, value => stock.Capacity = value);
}
