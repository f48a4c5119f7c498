/*
 * Registers the first stats of the workers of one station, from the base values of that station
 * and the worker multipliers of the stage. The stats are stored under the station's id with a
 * worker owner type, so all workers of a station share them. AllocateForStationWorker is called
 * again for each station when the station allocators run, and takes the balance from the provider
 * each time. LevelThresholds serves both stations and workers and stores the levels at which their
 * growth brackets begin.
 */
using Dazidiro.Stats;
using static Dazidiro.Stats.StatNames.Shared;

namespace Dazidiro.Balance;

public interface IWorkerDataStatsAllocator
{
    /// <summary>The first stats of a station's workers. A garage has none.</summary>
    void AllocateForStationWorker(StageId stageId, StationType stationType, int stationId);
}

public sealed class WorkerDataStatsAllocator(IGameBalanceProvider gameBalanceProvider, ILogger logger, IStatRegistry statRegistry) : IWorkerDataStatsAllocator
{
    public void AllocateForStationWorker(StageId stageId, StationType stationType, int stationId)
    {
        if (stationType == StationType.Garage) return;
        var balance = gameBalanceProvider.CurrentBalance.Value.Data;
        // Station ids are matched together with the kind, so two kinds may use the same id.
        var row = balance.WorkerBaseValuesSheet.Rows.FindByColumn(row => (row.WorkerStationType, row.StationId), (stationType.ToString(), stationId));
        var m = balance.DazidiroWorkersMultipliersSheet.Rows.FindByColumn(row => row.Dazidiro, (int)stageId);
        if (row is null || m is null)
        {
            logger.Error("[Balance] Workers of {0} {1} in {2} have no base values or no multipliers", stationType, stationId, stageId);
            return;
        }

        var workers = new OwnerStats(statRegistry, stationType.ToWorkerStatOwner(), stationId);
        // Only the stats that depend on the kind are set here; level, upgrade cost and thresholds
        // follow for all of them.
        switch (stationType)
        {
            case StationType.PickUp:
                workers.SetGrowing(TransferRate, row.JunkLoadSec * m.JunkLoadSec, row.JunkLoadUp_Bracket, m.JunkLoadUp_Bracket);
                break;
            case StationType.DropOff:
                workers.SetGrowing(Capacity, row.DistBaseCap * m.DistBaseCap, row.DistCapUp_Bracket, m.DistCapUp_Bracket);
                break;
            case StationType.Maintenance:
                // A maintenance worker's durability columns feed its TransferRate, whereas the
                // station writes its own to Durability.
                workers.SetGrowing(TransferRate, row.MaintenanceDuraBase * m.MaintenanceDuraBase, row.MaintenanceDuraUp_Bracket, m.MaintenanceDuraUp_Bracket);
                break;
            case StationType.Recycle:
                workers.SetGrowing(TransferRate, row.RecLoadSpeed * m.RecLoadSpeed, row.RecLoadUp_Bracket, m.RecLoadUp_Bracket);
                workers.SetGrowing(Capacity, row.RecHunger * m.RecHunger, row.RecHungerUp_Bracket, m.RecHungerUp_Bracket);
                workers.SetGrowing(Burn, row.RecBurnSpeed * m.RecBurnSpeed, row.RecBurnUp_Bracket, m.RecBurnUp_Bracket);
                break;
        }
        workers.Set(Level, StatCategories.Shared.Max, row.Max_Level * m.MaxLevel);
        workers.SetGrowing(UpgradeCost, row.UpgradeCost * m.UpgradeCost, row.CostLevelUp__Bracket, m.CostLevelUp_Bracket);
        workers.RegisterThresholds(balance, stationType, m.MaxLevel, logger);
    }
}

static class LevelThresholds
{
    /// <summary>The levels at which the brackets begin. Workers share those of their station.</summary>
    public static void RegisterThresholds(this OwnerStats owner, GameBalanceData balance, StationType stationType, double multiplier, ILogger logger)
    {
        // For workers the owner id is the station's id, which is why one lookup serves both.
        var station = (stationType.ToString(), owner.OwnerId);
        if (balance.StationLevelBracketsSheet.Rows.FindByColumn(row => (row.StationType, row.StationId), station) is not { } row)
        {
            logger.Error("[Balance] Station {0} {1} has no level brackets, so all its levels add the same", stationType, owner.OwnerId);
            return;
        }
        // Keeps the id but changes the owner type, so thresholds have entries of their own beside
        // the owner's stats.
        var thresholds = owner with { OwnerType = owner.OwnerType.ToThreshold() };
        // Station and worker multipliers come from different sheets, so the same bracket can begin
        // at different levels: one listed at 25 begins at 25 for a station with multiplier 1 and
        // at 50 for workers with multiplier 2.
        for (var bracket = 0; bracket < row.Level_Bracket.Length; bracket++)
            thresholds.Set(StatNames.Thresholds.Level, StatCategories.Thresholds.IncreaseBracket_1 + bracket, row.Level_Bracket[bracket] * multiplier);
    }
}
