namespace Dazidiro.Simulation;

/// <summary>A sorter in the world, as its model sees it.</summary>
public interface IDropOffStationProxyModel
{
    double Capacity { set; }

    /// <summary>Its stock, and what its workers carry.</summary>
    double Amount { get; }
}

public sealed class DropOffStationProxyModel(IStationModel model, IStationEntities entities, IDropOffWorkerArchetypeRegistry workers)
    : IDropOffStationProxyModel
{
    readonly CapacitanceComponent stock = entities[model.StationType, model.Id].Get<CapacitanceComponent>();

    public double Capacity { set => stock.Capacity = value; }

    public double Amount =>
        Math.Max(0, stock.Amount) + workers.Entities.Where(worker => worker.Get<WorkerAgentComponent>().StationId == model.Id)
            .Sum(worker => worker.Get<CapacitanceComponent>().Amount);
}
