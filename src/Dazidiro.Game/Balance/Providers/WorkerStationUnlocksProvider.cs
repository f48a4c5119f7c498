/*
 * Tells how many workers fit at a station and which levels open their places. Each query finds its
 * row by junkyard, kind of station and id, then reads two lists in which the same index means the
 * same place: StationRequirement and ManagerRequirement. Counts come from SlotsOpenedBy, and
 * brackets from the helpers that truck unlocks use, too.
 */
namespace Dazidiro.Balance;

/// <summary>The places for workers at a station. A place opens with levels of the station and of its manager; -1 is never.</summary>
public interface IWorkerStationUnlocksProvider
{
    int GetMaxWorkersCount(int stageId, StationType stationType, int stationId);
    int GetUnlockedStationSlotsCount(int stageId, StationType stationType, int stationId, int stationLevel);
    int GetFullyAvailableSlotsCount(int stageId, StationType stationType, int stationId, int stationLevel, int managerLevel);
    int GetWorkerSlotStationLevelRequirement(int stageId, StationType stationType, int stationId, int workerSlotIndex);
    int GetWorkerSlotManagerLevelRequirement(int stageId, StationType stationType, int stationId, int workerSlotIndex);

    /// <summary>The station level of the last place that opened, and that of the next one.</summary>
    (int Start, int Next) GetCurrentUnlockBracket(int stageId, StationType stationType, int stationId, int level);
}

public sealed class WorkerStationUnlocksProvider(WorkerUnlocksSheet workerUnlocksSheet, ILogger logger) : IWorkerStationUnlocksProvider
{
    public int GetMaxWorkersCount(int stageId, StationType stationType, int stationId)
    {
        var row = FindRow(stageId, stationType, stationId);
        var slots = row.ManagerRequirement.Length;
        // Stops at the first place that either list never opens: station 1, 5, -1 with manager 0,
        // 2, 3 gives 2. A station list that is too short counts as -1.
        for (var slot = 0; slot < slots; slot++)
            if (row.StationRequirement.ElementOrNever(slot) == -1 || row.ManagerRequirement[slot] == -1) return slot;
        return slots;
    }

    public int GetUnlockedStationSlotsCount(int stageId, StationType stationType, int stationId, int stationLevel) =>
        SlotsOpenedBy(stationLevel, FindRow(stageId, stationType, stationId).StationRequirement);

    public int GetFullyAvailableSlotsCount(int stageId, StationType stationType, int stationId, int stationLevel, int managerLevel)
    {
        var row = FindRow(stageId, stationType, stationId);
        // A place needs both levels, so the smaller count wins: 3 by station and 2 by manager make
        // 2.
        return Math.Min(SlotsOpenedBy(stationLevel, row.StationRequirement), SlotsOpenedBy(managerLevel, row.ManagerRequirement));
    }

    public int GetWorkerSlotStationLevelRequirement(int stageId, StationType stationType, int stationId, int workerSlotIndex) =>
        FindRow(stageId, stationType, stationId).StationRequirement.ElementOrNever(workerSlotIndex);

    public int GetWorkerSlotManagerLevelRequirement(int stageId, StationType stationType, int stationId, int workerSlotIndex) =>
        FindRow(stageId, stationType, stationId).ManagerRequirement.ElementOrNever(workerSlotIndex);

    public (int Start, int Next) GetCurrentUnlockBracket(int stageId, StationType stationType, int stationId, int level)
    {
        // Level 0 is answered without a look-up, as no requirement need be reached yet.
        if (level == 0) return (0, 1);
        var requirements = FindRow(stageId, stationType, stationId).StationRequirement;
        // Equal requirements are passed over together: with 1, 1, 5 at level 1 two places are
        // open, which gives (1, 5). At level 5 it is (5, -1).
        return requirements.BracketAfter(SlotsOpenedBy(level, requirements));
    }

    /// <summary>Up to the last place that the level opens; a gap before it does not count.</summary>
    static int SlotsOpenedBy(int level, int[] requirements) => Array.FindLastIndex(requirements, requirement => requirement >= 0 && requirement <= level) + 1;

    WorkerUnlocksSheet.Row FindRow(int stageId, StationType stationType, int stationId)
    {
        // The sheet holds the kind of station as text, so the enum's name must match it.
        var type = stationType.ToString();
        var rows = workerUnlocksSheet.Rows;
        if (rows.TryFindByColumn(row => (row.DazidiroId, row.StationType, row.StationId), (stageId, type, stationId), out var found)) return found;
        logger.Error("No worker unlock data found for (junkyard {0}, station {1} {2})", stageId, type, stationId);
        // After the log the first row answers for the missing one; an empty sheet throws here.
        return rows[0];
    }
}
