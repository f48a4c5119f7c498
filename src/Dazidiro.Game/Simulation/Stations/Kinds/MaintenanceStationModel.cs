/*
 * Carries the repair rate of a pit stop from the economy to its entity: the constructor lists the
 * stats that can be upgraded, and CreateProxy feeds the durability stat to a proxy that writes it
 * into the entity's transfer rate.
 */
using Dazidiro.Stats;

namespace Dazidiro.Simulation;

/// <summary>A pit stop: repairs trucks.</summary>
public sealed class MaintenanceStationModel : AbstractStationModel
{
    public MaintenanceStationModel(IMaintenanceStationPersistence persistence, StationServices services) : base(persistence, services)
    {
        UpgradeableStats =
        [
            new(UpgradeableStatType.DurabilityPerSecond, GetStatId(StatNames.Station.Maintenance.Durability)),
            new(UpgradeableStatType.DurabilityPerSecond, GetWorkersStatId(StatNames.Shared.TransferRate, StatCategories.Shared.Total), IsFriction: true),
        ];
        // Comes after the list is set, so that whatever it starts finds the stats.
        Initialize();
    }

    protected override void CreateProxy()
    {
        IMaintenanceStationProxyModel proxy = Services.Factory.Create<MaintenanceStationProxyModel>(this);
        RegisterLevels();
        Feed(StatNames.Station.Maintenance.Durability, value => proxy.Durability = value);
    }
}
