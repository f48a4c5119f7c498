using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>
/// Once a second it shares out what the drop-off stations hold, by what the recycling stations and the workers who wait
/// there can take. Shares are rounded up, which may make a little junk out of nothing.
/// </summary>
public sealed class DistributionSystem(IRecycleWorkerArchetypeRegistry recycleWorkers, ICannonRegistry cannons) : PerEntitySystem
{
    const float Period = 1; // seconds

    public override Type[] Filter { get; } = [typeof(DistributionStationComponent), typeof(TimerComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var hub = entity.Get<DistributionStationComponent>();
        if (!CanDistribute(hub)) return;
        var timer = entity.Get<TimerComponent>();
        // Without anything to share it tries again in every frame. The next second begins where the last one ended.
        if (!timer.Started || timer.Finished && Distribute(hub)) timer.TryRun(Period);
    }

    static bool CanDistribute(DistributionStationComponent hub) => hub.DropOffStations.Count > 0 && hub.RecyclingStations.Count > 0;

    bool Distribute(DistributionStationComponent hub)
    {
        var demand = CalculateDemand(hub.RecyclingStations);
        if (demand <= 0) return false;
        var supply = CalculateSupply(hub.DropOffStations);
        if (supply <= 0) return false;

        var moved = Math.Min(supply, demand);
        foreach (var station in hub.DropOffStations)
        {
            var stock = station.Get<CapacitanceComponent>();
            stock.Amount -= Math.Max(0, RoundUp(moved * stock.Amount / supply));
        }
        foreach (var station in hub.RecyclingStations) Receive(station, moved / demand);
        for (var i = 0; i < recycleWorkers.Entities.Count; i++)
            if (IsWaiting(recycleWorkers.Entities[i])) Receive(recycleWorkers.Entities[i], moved / demand);
        return true;
    }

    double CalculateDemand(List<IEntity> stations)
    {
        var demand = 0d;
        foreach (var station in stations) demand += Ask(station);
        for (var i = 0; i < recycleWorkers.Entities.Count; i++)
            if (IsWaiting(recycleWorkers.Entities[i])) demand += Ask(recycleWorkers.Entities[i]);
        return demand;
    }

    double CalculateSupply(List<IEntity> stations)
    {
        var supply = 0d;
        foreach (var station in stations)
        {
            var stock = station.Get<CapacitanceComponent>().Amount;
            supply += stock;
            if (cannons.TryGetCannon(station.Get<InteractionPointComponent>().InteractionPointId.Id, out var cannon)) cannon.IsAiming = stock > 0;
        }
        return supply;
    }

    static bool IsWaiting(IEntity worker) => worker.Get<WorkerAgentComponent>().ReadyForCompletion;

    static double Ask(IEntity receiver)
    {
        var stock = receiver.Get<CapacitanceComponent>();
        return stock.Demand = Math.Min(stock.Space, receiver.Get<TransferRateComponent>().TransferPerSecond);
    }

    static void Receive(IEntity receiver, double share)
    {
        var stock = receiver.Get<CapacitanceComponent>();
        stock.Amount += Math.Min(stock.Capacity, RoundUp(share * stock.Demand));
    }

    /// <summary>What a sum of many small steps has too much is no reason for another unit.</summary>
    static double RoundUp(double share) => Math.Ceiling(share * (1 - 1e-9));
}
