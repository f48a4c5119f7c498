/*
 * Carries the loading rate of a crane from the economy to its entity: the constructor lists the
 * station's and its workers' upgradeable stats, and CreateProxy feeds the transfer rate to a
 * proxy.
 */
using Dazidiro.Stats;

namespace Dazidiro.Simulation;

/// <summary>A crane: loads trucks.</summary>
public sealed class PickUpStationModel : AbstractStationModel
{
    public PickUpStationModel(IPickUpStationPersistence persistence, StationServices services) : base(persistence, services)
    {
        UpgradeableStats =
        [
            new(UpgradeableStatType.PickUpTransferRate, GetStatId(StatNames.Shared.TransferRate)),
            new(UpgradeableStatType.PickUpTransferRate, GetWorkersStatId(StatNames.Shared.TransferRate, StatCategories.Shared.Total), IsFriction: true),
        ];
        Initialize();
    }

    protected override void CreateProxy()
    {
        // No field holds the proxy, as only the callback below uses it.
        IPickUpStationProxyModel proxy = Services.Factory.Create<PickUpStationProxyModel>(this);
        RegisterLevels();
        Feed(StatNames.Shared.TransferRate, value => proxy.TransferPerSecond = value);
    }
}
