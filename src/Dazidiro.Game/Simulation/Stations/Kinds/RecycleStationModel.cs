/*
 * Keeps a workshop supplied with an item to make, and passes its economy values on to its entity.
 * The choice lives in the persistence: SelectItem writes it there, and the subscription to
 * ItemName then exchanges the stats allocated for it. Each balance that arrives goes through
 * KeepItem, which may replace the choice. CreateProxy feeds four stats to the proxy.
 */
using Dazidiro.Balance;
using Dazidiro.Stats;

namespace Dazidiro.Simulation;

public interface IRecycleStationModel : IStationModel
{
    RecycleType RecycleType { get; }

    /// <summary>What it makes, as the balance calls it.</summary>
    IReadOnlyReactiveProperty<string?> ItemName { get; }

    void SelectItem(string itemName);
}

/// <summary>A workshop: makes cash of junk.</summary>
public sealed class RecycleStationModel : AbstractStationModel, IRecycleStationModel
{
    readonly IRecycleStationPersistence persistence;

    public RecycleStationModel(
        IRecycleStationPersistence persistence, IDazidiroLayoutDataProvider layout, IGameBalanceProvider gameBalanceProvider,
        IRecycleStationDataStatsAllocator statsAllocator, StationServices services) : base(persistence, services)
    {
        this.persistence = persistence;
        UpgradeableStats =
        [
            new(UpgradeableStatType.Output, GetStatId(StatNames.Station.Recycle.Output)),
            new(UpgradeableStatType.RecycleHunger, GetStatId(StatNames.Shared.Capacity)),
            new(UpgradeableStatType.Output, GetWorkersStatId(StatNames.Worker.Output, StatCategories.Shared.Total), IsFriction: true),
        ];
        // Has to be set before the subscription below, because KeepItem looks up items by this
        // material.
        RecycleType = layout.GetRecycleTypeByStationId(Id);
        gameBalanceProvider.CurrentBalance.Subscribe(balance => KeepItem(balance.RecycleItemDataProvider, services.Logger)).AddTo(services.Disposer);

        var selectedItem = CustomLifecycle.Create(services.Disposer);
        // Comes after the balance's subscription, which fills in a missing item: the allocation
        // below counts on a name that is not null.
        ItemName.Subscribe(itemName =>
        {
            // Lets go of the former item's allocation first, so that the stats of two items are
            // not held side by side.
            selectedItem.Reset();
            statsAllocator.AllocateResourceForStation(Id, itemName!).AddTo(selectedItem);
        }).AddTo(services.Disposer);
        Initialize();
    }

    public RecycleType RecycleType { get; }
    public IReadOnlyReactiveProperty<string?> ItemName => persistence.ItemName;
    public void SelectItem(string itemName) => persistence.ItemName.Value = itemName;

    /// <summary>A station that makes nothing, or what the balance no longer has for its junk, makes the first thing on the list.</summary>
    void KeepItem(RecycleItemDataProvider items, ILogger logger)
    {
        // A choice that the new balance still lists for this material stays as it is.
        if (items.GetAllItemIds(RecycleType).Contains(ItemName.Value)) return;
        // An empty name only means that nothing has been chosen yet, so it is replaced without an
        // error.
        if (!string.IsNullOrEmpty(ItemName.Value)) logger.Error("Recycling station {0} cannot make {1} of {2}", Id, ItemName.Value, RecycleType);
        SelectItem(items.GetDefaultItemId(RecycleType));
    }

    protected override void CreateProxy()
    {
        IRecycleStationProxyModel proxy = Services.Factory.Create<RecycleStationProxyModel>(this);
        RegisterLevels();
        Feed(StatNames.Shared.Capacity, value => proxy.Capacity = value);
        Feed(StatNames.Shared.TransferRate, value => proxy.TransferPerSecond = value);
        Feed(StatNames.Shared.Burn, value => proxy.BurnPerSecond = value);
        Feed(StatNames.Shared.Value, value => proxy.ValueMultiplier = value);
    }
}
