namespace Dazidiro.Simulation;

/// <summary>A pit stop in the world, as its model sees it.</summary>
public interface IMaintenanceStationProxyModel
{
    /// <summary>Damage repaired in a second.</summary>
    double Durability { set; }
}

public sealed class MaintenanceStationProxyModel(IStationModel model, IStationEntities entities) : IMaintenanceStationProxyModel
{
    readonly TransferRateComponent repairs = entities[model.StationType, model.Id].Get<TransferRateComponent>();

    public double Durability { set => repairs.TransferPerSecond = value; }
}
