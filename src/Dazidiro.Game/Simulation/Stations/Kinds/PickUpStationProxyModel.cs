namespace Dazidiro.Simulation;

/// <summary>A crane in the world, as its model sees it: here goes in what the economy says of it.</summary>
public interface IPickUpStationProxyModel
{
    /// <summary>Junk loaded.</summary>
    double TransferPerSecond { set; }
}

public sealed class PickUpStationProxyModel(IStationModel model, IStationEntities entities) : IPickUpStationProxyModel
{
    readonly TransferRateComponent crane = entities[model.StationType, model.Id].Get<TransferRateComponent>();

    public double TransferPerSecond { set => crane.TransferPerSecond = value; }
}
