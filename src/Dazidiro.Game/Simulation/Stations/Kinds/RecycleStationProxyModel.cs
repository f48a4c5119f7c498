/*
 * Writes what the economy says of a workshop into three components of its entity: burn rate and
 * value go into the recycling one, capacity and transfer rate into one each.
 */
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>A workshop in the world, as its model sees it.</summary>
public interface IRecycleStationProxyModel
{
    double BurnPerSecond { set; }
    double Capacity { set; }
    double TransferPerSecond { set; }

    /// <summary>Cash for a piece of junk.</summary>
    double ValueMultiplier { set; }
}

public sealed class RecycleStationProxyModel(IStationModel model, IStationEntities entities) : IRecycleStationProxyModel
{
    /// <summary>
    /// The entity is kept rather than its components, which are looked up at each write; so they
    /// have to be there by the first write, not when the proxy is made.
    /// </summary>
    readonly MonoEntity workshop = entities[model.StationType, model.Id];

    public double BurnPerSecond { set => workshop.Get<RecycleComponent>().BurnPerSecond = value; }
    public double Capacity { set => workshop.Get<CapacitanceComponent>().Capacity = value; }
    public double TransferPerSecond { set => workshop.Get<TransferRateComponent>().TransferPerSecond = value; }
    public double ValueMultiplier { set => workshop.Get<RecycleComponent>().ValueMultiplier = value; }
}
