namespace Dazidiro.Simulation;

public enum TruckType
{
    Worker = 0,
    Super = 1,
}

/// <summary>Which truck of which garage it is.</summary>
/// <param name="StationId">Its garage.</param>
/// <param name="WorkerArchetype">None for a super truck.</param>
/// <param name="SuperTruckId">0 for a worker truck.</param>
public readonly record struct TruckModelId(int StationId, TruckType Type, TruckArchetype WorkerArchetype, int SuperTruckId)
{
    public static TruckModelId CreateWorkerTruckId(int stationId, TruckArchetype archetype) => new(stationId, TruckType.Worker, archetype, 0);
    public static TruckModelId CreateSuperTruckId(int stationId, int id) => new(stationId, TruckType.Super, TruckArchetype.None, id);
}
