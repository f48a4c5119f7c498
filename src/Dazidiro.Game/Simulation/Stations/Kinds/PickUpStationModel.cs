using Dazidiro.Stats;

namespace Dazidiro.Simulation;

/// <summary>A crane: loads trucks.</summary>
public sealed class PickUpStationModel : StandingStationModel
{
    public PickUpStationModel(IStationPersistence persistence, IStationEntities entities, StationServices services) : base(persistence, entities, services)
    {
        UpgradeableStats =
        [
            new(UpgradeableStatType.PickUpTransferRate, GetStatId(StatNames.Shared.TransferRate)),
            new(UpgradeableStatType.PickUpTransferRate, GetWorkersStatId(StatNames.Shared.TransferRate, StatCategories.Shared.Total), IsFriction: true),
        ];
        Initialize();
    }

    protected override void Connect()
    {
        var crane = Entity.Get<TransferRateComponent>();
        Feed(StatNames.Shared.TransferRate, value => crane.TransferPerSecond = value);
    }
}
