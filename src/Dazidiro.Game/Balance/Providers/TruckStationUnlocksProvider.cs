namespace Dazidiro.Balance;

/// <summary>Which trucks a garage sends out at which of its levels. All unlock levels are -1 for "never".</summary>
public sealed class TruckStationUnlocksProvider(TruckStationUnlocksSheet truckStationUnlocksSheet, ILogger logger)
{
    public TruckArchetype GetStationArchetype(int stageId, int stationId)
    {
        var name = FindRow(stageId, stationId).StationType;
        if (Enum.TryParse<TruckArchetype>(name, out var archetype)) return archetype;
        logger.Error("Failed to parse truck archetype name {0}", name);
        return TruckArchetype.Speedy;
    }

    public int GetUnlockedTrucksCount(int stageId, int stationId, int level) =>
        FindRow(stageId, stationId).TruckUnlock.Count(unlock => unlock != -1 && unlock <= level);

    public int GetTruckUnlockLevel(int stageId, int stationId, int truckIndex) => FindRow(stageId, stationId).TruckUnlock.ElementOrNever(truckIndex);

    /// <summary>The level of the last unlock that was reached, and that of the next one.</summary>
    public (int Start, int Next) GetCurrentUnlockBracket(int stageId, int stationId, int level) =>
        FindRow(stageId, stationId).TruckUnlock.BracketAfter(GetUnlockedTrucksCount(stageId, stationId, level));

    public int GetNumberOfTrucksOnNextUnlock(int stageId, int stationId, int level)
    {
        var next = GetCurrentUnlockBracket(stageId, stationId, level).Next;
        return FindRow(stageId, stationId).TruckUnlock.Count(unlock => unlock == next);
    }

    TruckStationUnlocksSheet.Row FindRow(int stageId, int stationId)
    {
        if (truckStationUnlocksSheet.Rows.TryFindByColumn(row => (row.DazidiroId, row.StationId), (stageId, stationId), out var found)) return found;
        logger.Error("No trucks unlock data found for (junkyard {0}, station {1})", stageId, stationId);
        return truckStationUnlocksSheet.Rows[0];
    }
}

static class UnlockLevels
{
    public static int ElementOrNever(this int[] levels, int index) => index >= 0 && index < levels.Length ? levels[index] : -1;

    /// <summary>The level of the last of so many unlocks, and the next level that differs from it.</summary>
    public static (int Start, int Next) BracketAfter(this int[] levels, int unlocked)
    {
        var start = levels.ElementOrNever(unlocked - 1);
        if (start == -1) return (-1, -1);
        var next = unlocked;
        while (levels.ElementOrNever(next) == start) next++;
        return (start, levels.ElementOrNever(next));
    }
}
