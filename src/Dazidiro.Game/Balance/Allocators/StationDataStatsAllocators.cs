/*
 * Writes the first stats of pick-up, drop-off, maintenance and recycling stations, as sheet values
 * times the multipliers of the current stage. The base constructor subscribes to balance and
 * stage; Allocate then finds the multipliers, picks the rows of its kind and passes each to
 * RegisterStation, followed by the level thresholds and the workers. Subclasses extend
 * RegisterStation with the stats of their kind and call the base for the shared ones. Recycling
 * stations have a further subscription for the multipliers of the item they make.
 */
using System.Reactive.Linq;
using Dazidiro.Stats;
using static Dazidiro.Stats.StatNames.Shared;

namespace Dazidiro.Balance;

/// <summary>What every station allocator needs.</summary>
public sealed record StationAllocation(
    IStatRegistry StatRegistry, IGameBalanceProvider GameBalanceProvider, ICurrentStage CurrentStage, IWorkerDataStatsAllocator WorkerAllocator,
    ILogger Logger, IDisposer Disposer);

/// <summary>
/// Turns the rows of one kind of station into first stats, again after every change of the balance or the stage. It takes
/// all stations of the sheet, whether or not the level has them.
/// </summary>
public abstract class AbstractStationDataStatsAllocator
{
    readonly StationType stationType;

    protected AbstractStationDataStatsAllocator(StationType stationType, StationAllocation services)
    {
        // Both must be set before subscribing, because sources that already hold a value can run
        // Allocate inside this constructor. An override of RegisterStation can then run before the
        // constructor body of its own class, so it must not rely on anything set there.
        this.stationType = stationType;
        Services = services;
        // Fires once both sources have a value, then whenever either changes, with the newest of
        // each. The disposer ends it.
        services.GameBalanceProvider.CurrentBalance.CombineLatest(services.CurrentStage.CurrentId, (balance, stageId) => (balance, stageId))
            .Subscribe(now => Allocate(now.balance.Data, now.stageId)).AddTo(services.Disposer);
    }

    private protected StationAllocation Services { get; }

    /// <param name="m">The multipliers of the junkyard.</param>
    private protected virtual void RegisterStation(OwnerStats station, StationBaseValuesSheet.Row row, DazidiroMultipliersSheet.Row m)
    {
        station.Set(Level, StatCategories.Shared.Max, row.Max_Level * m.MaxLevel);
        station.SetBase(UnlockCost, row.UnlockCost * m.UnlockCost);
        // Each bracket's growth is multiplied by the entry at the same index, or by 1 where the
        // multipliers end: growth 2, 3, 4 with the single multiplier 1.5 gives 3, 3, 4.
        station.SetGrowing(UpgradeCost, row.UpgradeCost * m.UpgradeCost, row.CostLevelUp__Bracket, m.CostLevelUp_Bracket);
    }

    void Allocate(GameBalanceData balance, StageId stageId)
    {
        if (balance.DazidiroMultipliersSheet.Rows.FindByColumn(row => row.Dazidiro, (int)stageId) is not { } multipliers)
        {
            Services.Logger.Error("[Balance] {0} has no multipliers, so its stations have no stats", stageId);
            // Whatever an earlier stage or balance registered stays in the registry unchanged.
            return;
        }
        foreach (var row in balance.StationBaseValuesSheet.Rows)
        {
            // The sheet mixes the kinds and names them by enum member, compared with exact case.
            if (row.StationType != stationType.ToString()) continue;
            var station = new OwnerStats(Services.StatRegistry, stationType.ToStatOwnerType(), row.StationId);
            RegisterStation(station, row, multipliers);
            // The thresholds take the same multiplier as the maximum level, so both stretch
            // together: with 2, a maximum of 50 becomes 100 and a bracket listed at level 20
            // begins at 40.
            station.RegisterThresholds(balance, stationType, multipliers.MaxLevel, Services.Logger);
            Services.WorkerAllocator.AllocateForStationWorker(stageId, stationType, row.StationId);
        }
    }
}

public sealed class PickUpStationDataStatsAllocator(StationAllocation services) : AbstractStationDataStatsAllocator(StationType.PickUp, services)
{
    private protected override void RegisterStation(OwnerStats station, StationBaseValuesSheet.Row row, DazidiroMultipliersSheet.Row m)
    {
        base.RegisterStation(station, row, m);
        station.SetGrowing(TransferRate, row.JunkLoadSec * m.JunkLoadSec, row.JunkLoadUp_Bracket, m.JunkLoadUp_Bracket);
        station.SetBase(Value, row.JunkBaseValue * m.JunkBaseValue);
    }
}

public sealed class DropOffStationDataStatsAllocator(StationAllocation services) : AbstractStationDataStatsAllocator(StationType.DropOff, services)
{
    private protected override void RegisterStation(OwnerStats station, StationBaseValuesSheet.Row row, DazidiroMultipliersSheet.Row m)
    {
        base.RegisterStation(station, row, m);
        station.SetBase(Value, row.DistAddValue * m.DistAddValue);
        station.SetGrowing(Capacity, row.DistBaseCap * m.DistBaseCap, row.DistCapUp_Bracket, m.DistCapUp_Bracket);
    }
}

public sealed class MaintenanceStationDataStatsAllocator(StationAllocation services) : AbstractStationDataStatsAllocator(StationType.Maintenance, services)
{
    private protected override void RegisterStation(OwnerStats station, StationBaseValuesSheet.Row row, DazidiroMultipliersSheet.Row m)
    {
        base.RegisterStation(station, row, m);
        station.SetGrowing(Durability, row.MaintenanceDuraBase * m.MaintenanceDuraBase, row.MaintenanceDuraUp_Bracket, m.MaintenanceDuraUp_Bracket);
    }
}

public interface IRecycleStationDataStatsAllocator
{
    /// <summary>Lets a station follow the balance of the item that it makes, until the result is disposed.</summary>
    IDisposable AllocateResourceForStation(int stationId, string recycleItem);
}

public sealed class RecycleStationDataStatsAllocator(StationAllocation services)
    : AbstractStationDataStatsAllocator(StationType.Recycle, services), IRecycleStationDataStatsAllocator
{
    /// <summary>
    /// These go under the Multiplier category, so they do not overwrite the Base values of
    /// RegisterStation. Dispose the result before giving the station another item, since two live
    /// subscriptions would both write the same three stats at each new balance.
    /// </summary>
    public IDisposable AllocateResourceForStation(int stationId, string recycleItem) => Services.GameBalanceProvider.CurrentBalance.Subscribe(balance =>
    {
        var station = new OwnerStats(Services.StatRegistry, StatOwner.RecyclingStation, stationId);
        var item = balance.RecycleStationDataProvider.GetRecycleItemData(recycleItem);
        station.Set(Capacity, StatCategories.Shared.Multiplier, item.RecHungerMulti);
        station.Set(Value, StatCategories.Shared.Multiplier, item.RecValueMulti);
        station.Set(Burn, StatCategories.Shared.Multiplier, balance.RecycleStationDataProvider.GetRecycleTypeBurnMultiplierByItemName(recycleItem));
    });

    private protected override void RegisterStation(OwnerStats station, StationBaseValuesSheet.Row row, DazidiroMultipliersSheet.Row m)
    {
        base.RegisterStation(station, row, m);
        station.SetGrowing(TransferRate, row.RecLoadSpeed * m.RecLoadSpeed, row.RecLoadUp_Bracket, m.RecLoadUp_Bracket);
        station.SetGrowing(Burn, row.RecBurnSpeed * m.RecBurnSpeed, row.RecBurnUp_Bracket, m.RecBurnUp_Bracket);
        station.SetGrowing(Capacity, row.RecHunger * m.RecHunger, row.RecHungerUp_Bracket, m.RecHungerUp_Bracket);
    }
}
