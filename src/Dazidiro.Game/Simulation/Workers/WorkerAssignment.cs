using Dazidiro.Entities;

namespace Dazidiro.Simulation;

public static class WorkerAssignment
{
    /// <summary>Tells a worker where he works, before he enters the world. He starts at his path's first node.</summary>
    public static void SendTo(this IEntity worker, IEntity station, int stationId, WorkerNavigationPath path)
    {
        var agent = worker.Get<WorkerAgentComponent>();
        (agent.StationEntity, agent.StationId, agent.Path) = (station, stationId, path);
        if (worker.TryGet<RecycleComponent>(out var recycle)) recycle.StationId = stationId;
    }
}
