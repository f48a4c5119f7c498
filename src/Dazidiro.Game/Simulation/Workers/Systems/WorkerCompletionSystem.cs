/*
 * Fills or empties a worker at his station, or waits while he is being filled, until the task for
 * his kind of station reports that it is done. Then ResolvedCompletion is set and he is passed
 * over; nothing here clears it. Loads and stocks are both CapacitanceComponents, and what a
 * recycle worker must remember between frames lies in his RecycleComponent.
 */
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>What a worker does at the near end of his way, at his station.</summary>
public sealed class WorkerCompletionSystem : PerEntitySystem
{
    const float SamplePeriod = 1; // seconds

    public override Type[] Filter { get; } =
        [typeof(WorkerAgentComponent), typeof(WorkerAnimatorComponent), typeof(WorkerBoxesComponent), typeof(CapacitanceComponent), typeof(TransformComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var worker = entity.Get<WorkerAgentComponent>();
        if (!worker.ReadyForCompletion || worker.ResolvedCompletion) return;
        var load = entity.Get<CapacitanceComponent>();
        var isDone = worker.StationType switch
        {
            StationType.PickUp => Fill(load),
            StationType.DropOff => BringIn(load, worker.StationEntity.Get<CapacitanceComponent>(), elapsedSeconds),
            StationType.Recycle => IsLoaded(load, entity.Get<RecycleComponent>(), elapsedSeconds),
            _ => true,
        };
        entity.Get<WorkerAnimatorComponent>().Tightening = !isDone && worker.StationType is StationType.DropOff or StationType.Recycle;
        entity.Get<WorkerBoxesComponent>().BoxTarget = worker.StationEntity.Get<TransformComponent>().Transform;
        worker.ResolvedCompletion = isDone;
    }

    static bool Fill(CapacitanceComponent load)
    {
        load.Amount = load.Capacity;
        // Without capacity he is not done, and tries again next frame.
        return load.Capacity > 0;
    }

    static bool BringIn(CapacitanceComponent load, CapacitanceComponent station, float elapsedSeconds)
    {
        // A full load takes at least a second: with a capacity of 10, a frame of 0.1 s moves 1 at
        // most. A full station takes 0, so he waits with the rest.
        var moved = Math.Min(load.Capacity * elapsedSeconds, Math.Min(load.Amount, Math.Max(0, station.Space)));
        station.Amount += moved;
        load.Amount -= moved;
        if (load.Amount > 0) return false;
        load.Amount = 0;
        return true;
    }

    /// <summary>The distribution fills him as it fills stations. He leaves when he is full or gets no more.</summary>
    static bool IsLoaded(CapacitanceComponent load, RecycleComponent recycle, float elapsedSeconds)
    {
        if (load.Capacity <= 0 || load.Space > 0)
        {
            if (load.Amount > 0 && recycle.SampleDelay <= 0) recycle.SampleDelay = SamplePeriod;
            // No clock runs while he is empty: he waits for his first goods however long it takes.
            if (recycle.SampleDelay <= 0) return false;
            recycle.SampleDelay -= elapsedSeconds;
            if (recycle.SampleDelay > 0) return false;
            // Say 3 come at once and then no more: after a second 3 > 0 is noted and the wait
            // begins again; after the next, 3 is not above 3 and he leaves with it.
            if (load.Amount > recycle.LastAmountSample)
            {
                recycle.LastAmountSample = load.Amount;
                recycle.SampleDelay = SamplePeriod;
                return false;
            }
        }
        recycle.SampleDelay = 0;
        recycle.LastAmountSample = 0;
        return true;
    }
}
