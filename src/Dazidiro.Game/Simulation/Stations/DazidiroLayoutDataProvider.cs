/*
 * Translates between the id of a workshop and the material it recycles, both ways by a search
 * through the recycling stations, which are picked out of the level's plan once. A search without
 * a match logs an error and returns a fixed fallback instead of throwing.
 */
using Dazidiro.Levels;

namespace Dazidiro.Simulation;

/// <summary>Which workshop of the level recycles what.</summary>
public interface IDazidiroLayoutDataProvider
{
    RecycleType GetRecycleTypeByStationId(int stationId);
    int GetStationIdByRecycleType(RecycleType type);
}

public sealed class DazidiroLayoutDataProvider(LevelWorld level, ILogger logger) : IDazidiroLayoutDataProvider
{
    readonly LevelStation[] workshops = [.. level.Plan.Stations.Where(station => station.Kind == StationType.Recycle)];

    public RecycleType GetRecycleTypeByStationId(int stationId)
    {
        if (workshops.TryFindByColumn(station => station.Id, stationId, out var workshop)) return workshop.Material;
        logger.Error("Station {0} doesn't exist on this junkyard", stationId);
        // The caller goes on with this material; only the log tells that the id was unknown.
        return RecycleType.Paper;
    }

    public int GetStationIdByRecycleType(RecycleType type)
    {
        if (workshops.TryFindByColumn(station => station.Material, type, out var workshop)) return workshop.Id;
        logger.Error("No station is marked as {0} on this junkyard", type);
        return 0;
    }
}
