using Dazidiro.Stats;

namespace Dazidiro.Simulation;

/// <summary>A sorter: trucks unload here, and it shares out what it has.</summary>
public sealed class DropOffStationModel : AbstractStationModel
{
    IDropOffStationProxyModel? proxy;

    public DropOffStationModel(IDropOffStationPersistence persistence, StationServices services) : base(persistence, services)
    {
        UpgradeableStats =
        [
            new(UpgradeableStatType.DropOffCapacity, GetStatId(StatNames.Shared.Capacity)),
            new(UpgradeableStatType.DropOffCapacity, GetWorkersStatId(StatNames.Shared.Capacity, StatCategories.Shared.Total), IsFriction: true),
        ];
        Initialize();
    }

    /// <summary>Its stock, and what its workers carry.</summary>
    public double Amount => proxy?.Amount ?? 0;

    protected override void CreateProxy()
    {
        proxy = Services.Factory.Create<DropOffStationProxyModel>(this);
        RegisterLevels();
        Feed(StatNames.Shared.Capacity, value => proxy.Capacity = value);
    }
}
