using Dazidiro.Stats;

namespace Dazidiro.Simulation;

/// <summary>A pit stop: repairs trucks.</summary>
public sealed class MaintenanceStationModel : StandingStationModel
{
    public MaintenanceStationModel(IStationPersistence persistence, IStationEntities entities, StationServices services) : base(persistence, entities, services)
    {
        UpgradeableStats =
        [
            new(UpgradeableStatType.DurabilityPerSecond, GetStatId(StatNames.Shared.Durability)),
            new(UpgradeableStatType.DurabilityPerSecond, GetWorkersStatId(StatNames.Shared.TransferRate, StatCategories.Shared.Total), IsFriction: true),
        ];
        Initialize();
    }

    protected override void Connect()
    {
        var repairs = Entity.Get<TransferRateComponent>();
        Feed(StatNames.Shared.Durability, value => repairs.TransferPerSecond = value);
    }
}
