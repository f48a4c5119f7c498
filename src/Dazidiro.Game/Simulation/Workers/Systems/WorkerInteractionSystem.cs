/*
 * Carries out a worker's task at the far end, a frame's share at a time, while he is ready and not
 * yet finished. A recycle worker needs no truck and goes straight to Burn; the others work only
 * while isServed holds. Work sets his pose and where his boxes fly, and Finish ends the task by
 * setting ResolvedInteraction. From then on he is skipped, and nothing here clears that flag.
 */
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>What a worker does at the far end of his way, where the truck stands.</summary>
public sealed class WorkerInteractionSystem : PerEntitySystem
{
    public override Type[] Filter { get; } =
        [typeof(WorkerAgentComponent), typeof(WorkerAnimatorComponent), typeof(WorkerBoxesComponent), typeof(CapacitanceComponent),
            typeof(TransferRateComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var worker = entity.Get<WorkerAgentComponent>();
        if (!worker.ReadyForInteraction || worker.ResolvedInteraction) return;
        if (worker.StationType == StationType.Recycle)
        {
            Burn(worker, entity);
            return;
        }

        var point = worker.StationEntity.Get<InteractionPointComponent>();
        // Without a model, null equals no state and he is not served. IsThere comes before
        // HasStopped, which needs a truck to ask.
        var isServed = point.Model?.CurrentInteractionState == InteractionState.Resolving && point.CurrentTruck.IsThere() && point.CurrentTruck!.HasStopped();
        if (isServed)
            switch (worker.StationType)
            {
                case StationType.PickUp:
                    Load(worker, entity, point.CurrentTruck!, elapsedSeconds);
                    break;
                case StationType.DropOff:
                    Unload(worker, entity, point, point.CurrentTruck!, elapsedSeconds);
                    break;
                case StationType.Maintenance:
                    Repair(worker, entity, point.CurrentTruck!, elapsedSeconds);
                    break;
            }
        // The truck has left him with what he carries: he goes to bring it in.
        else if (worker.StationType == StationType.DropOff && entity.Get<CapacitanceComponent>().Amount > 0) Finish(worker, entity);
    }

    static void Load(WorkerAgentComponent worker, IEntity entity, IEntity truck, float elapsedSeconds)
    {
        Work(entity, truck);
        var load = entity.Get<CapacitanceComponent>();
        var bed = truck.Get<CapacitanceComponent>();
        // A full bed takes 0: the truck then wears by 0, and he stays with his load and tries
        // again next frame.
        var moved = Math.Min(entity.Get<TransferRateComponent>().TransferPerSecond * elapsedSeconds, Math.Max(0, bed.Space));
        truck.Get<DurabilityComponent>().Wear(moved);
        bed.Amount += moved;
        load.Amount -= moved;
        if (load.Amount > 0) return;
        load.Amount = 0;
        Finish(worker, entity);
    }

    static void Unload(WorkerAgentComponent worker, IEntity entity, InteractionPointComponent point, IEntity truck, float elapsedSeconds)
    {
        Work(entity, truck);
        var load = entity.Get<CapacitanceComponent>();
        var bed = truck.Get<CapacitanceComponent>();
        // What the truck can give, kept apart from what he takes: an empty bed gives 0 here,
        // whereas moved is also 0 when he is full.
        var taken = Math.Min(bed.Amount, truck.Get<TransferRateComponent>().TransferPerSecond * elapsedSeconds);
        // The slower side sets the pace: a truck with a rate of 20 gives 2 in 0.1 s, but a worker
        // with a capacity of 15 takes only 1.5 of it.
        var moved = Math.Min(taken, Math.Min(load.Space, load.Capacity * elapsedSeconds));
        bed.Amount -= moved;
        load.Amount += moved;
        truck.Get<TruckProgressUIComponent>().Show(UpgradeableStatType.TruckTransferRate, 1 - bed.Amount / bed.Capacity, bed.Amount > 0);
        truck.Get<TruckAnimatorComponent>().IsUnloading = bed.Amount > 0;
        // Nothing was left to give, so the truck's visit is resolved and he goes, even half full.
        // A bed emptied in this very frame still gave something; unless he is full now, he finds
        // it empty in the next.
        if (taken <= 0) point.Model!.ResolveInteraction();
        else if (load.Amount < load.Capacity) return;
        Finish(worker, entity);
    }

    static void Repair(WorkerAgentComponent worker, IEntity entity, IEntity truck, float elapsedSeconds)
    {
        Work(entity, null);
        var wear = truck.Get<DurabilityComponent>();
        // Takes no more than is left, so the damage ends at 0 and not below.
        wear.AccumulatedDamage -= Math.Min(entity.Get<TransferRateComponent>().TransferPerSecond * elapsedSeconds, wear.AccumulatedDamage);
        if (wear.AccumulatedDamage <= 0) Finish(worker, entity);
    }

    /// <summary>A recycle worker burns his load himself: the recycling system sees him as a little station.</summary>
    static void Burn(WorkerAgentComponent worker, IEntity entity)
    {
        var load = entity.Get<CapacitanceComponent>();
        var recycle = entity.Get<RecycleComponent>();
        // Lit only once: while he is loaded and enabled, neither branch runs and he waits for the
        // load to be used up. If he comes empty, he finishes at once.
        if (load.Amount > 0 && !recycle.Enabled)
        {
            recycle.Enabled = true;
            Work(entity, null);
        }
        else if (load.Amount <= 0)
        {
            load.Amount = recycle.LastAmountSample = 0;
            recycle.Enabled = false;
            Finish(worker, entity);
        }
    }

    static void Work(IEntity entity, IEntity? truck)
    {
        entity.Get<WorkerAnimatorComponent>().Tightening = true;
        // Null, for work without a truck's goods, lets boxes appear or vanish without a flight.
        entity.Get<WorkerBoxesComponent>().BoxTarget = truck?.Get<TransformComponent>().Transform;
    }

    /// <summary>
    /// Leaves BoxTarget as it is, so a box still in the air keeps its goal.
    /// </summary>
    static void Finish(WorkerAgentComponent worker, IEntity entity)
    {
        worker.ResolvedInteraction = true;
        entity.Get<WorkerAnimatorComponent>().Tightening = false;
    }
}
