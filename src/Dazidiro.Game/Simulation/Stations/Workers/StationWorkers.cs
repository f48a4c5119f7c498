/*
 * Keeps the visible workers of one station in step with its assigned count. The constructor finds
 * the station's entity and paths, reports the average path length and subscribes to the count.
 * Each new count runs SpawnWorkers, which sends out more workers or retires the latest. Send puts
 * a worker on its path, reports its speed and has SetUpWorkerStats link the economy's values to
 * its components.
 */
using Dazidiro.Entities;
using Dazidiro.Levels;
using Dazidiro.Stats;

namespace Dazidiro.Simulation;

/// <summary>The people who can be seen working at a station: as many as are assigned, but no more than there are ways to walk.</summary>
public sealed class StationWorkers
{
    readonly IStationModel station;
    readonly IDynamicEntityResolver entities;
    readonly IStatListenerRegistry statListener;
    readonly MonoEntity stationEntity;
    readonly WorkerNavigationGraph ways;
    /// <summary>
    /// Each worker is kept with the lifecycle that holds its stat subscriptions, because both have
    /// to end together.
    /// </summary>
    readonly Stack<(MonoEntity Entity, ICustomLifecycle Lifecycle)> spawned = [];
    readonly IDisposer disposer;

    public StationWorkers(
        IStationModel station, LevelWorld level, IStationEntities stationEntities, IDynamicEntityResolver entities, IStatListenerRegistry statListener,
        IDisposer disposer)
    {
        this.station = station;
        this.entities = entities;
        this.statListener = statListener;
        this.disposer = disposer;
        stationEntity = stationEntities[station.StationType, station.Id];
        ways = WorkerNavigationGraph.Of(level.Plan.Stations.First(place => (place.Kind, place.Id) == (station.StationType, station.Id)));
        // Only a station with a WorkersModel may be passed in; StationCollectionController checks
        // this before it creates the object.
        var workers = station.WorkersModel!;
        workers.RegisterWorkerPathsLength(ways.AverageLength);
        workers.AssignedWorkersCount.Subscribe(SpawnWorkers).AddTo(disposer);
    }

    void SpawnWorkers(int count)
    {
        // Starts at the number already out, so a rise from 2 to 4 uses paths 2 and 3. With 3 paths
        // and a count of 5, only 3 workers go.
        for (var i = spawned.Count; i < Math.Min(count, ways.Paths.Count); i++) Send(ways.Paths[i]);
        // Compares with those really out: if 3 are out for a count of 5, a fall to 4 removes
        // nobody and a fall to 2 removes one.
        while (spawned.Count > count)
        {
            var (entity, lifecycle) = spawned.Pop();
            entity.Get<LifecycleComponent>().ShouldComplete = true;
            // This lifecycle belongs to the one worker, so the reset leaves the subscriptions of
            // the others alone.
            lifecycle.Reset();
        }
    }

    /// <summary>
    /// A worker enters the stack at the end of this callback, so the stack holds only workers whose
    /// setup has run.
    /// </summary>
    void Send(WorkerNavigationPath way) => entities.Resolve(WorkerTemplate.AddressOf(station.StationType), way.Nodes[0].Position, worker =>
    {
        var lifecycle = CustomLifecycle.Create(disposer);
        worker.SendTo(stationEntity, station.Id, way);
        station.WorkersModel!.RegisterWorkerSpeed(worker.Get<WorkerAgentComponent>().Speed);
        SetUpWorkerStats(worker, lifecycle);
        spawned.Push((worker, lifecycle));
    });

    /// <summary>What the economy says of the workers here goes into each of them.</summary>
    void SetUpWorkerStats(IEntity worker, IDisposer lifecycle)
    {
        var (bag, hands) = (worker.Get<CapacitanceComponent>(), worker.Get<TransferRateComponent>());
        switch (station.StationType)
        {
            case StationType.PickUp:
                const int secondsToEmptyHisBag = 4;
                // One stat sets both values: a rate of 5 gives a capacity of 20, which takes 4
                // seconds to empty.
                Feed(StatNames.Worker.TransferRate, value => (hands.TransferPerSecond, bag.Capacity) = (value, value * secondsToEmptyHisBag));
                break;
            case StationType.DropOff:
                Feed(StatNames.Worker.Capacity, value => bag.Capacity = value);
                break;
            case StationType.Maintenance:
                Feed(StatNames.Worker.TransferRate, value => hands.TransferPerSecond = value);
                break;
            case StationType.Recycle:
                var stove = worker.Get<RecycleComponent>();
                Feed(StatNames.Worker.Capacity, value => bag.Capacity = value);
                Feed(StatNames.Worker.TransferRate, value => hands.TransferPerSecond = value);
                Feed(StatNames.Worker.Burn, value => stove.BurnPerSecond = value);
                Follow(StatOwner.RecyclingStation, StatNames.Station.Value, value => stove.ValueMultiplier = value); // junk pays the same wherever it is burnt
                break;
        }

        void Feed(StatName statName, Action<double> write) => Follow(station.StationType.ToWorkerStatOwner(), statName, write);
        // Empty values are skipped, so a component keeps what it has until the stat has a value.
        // The subscription goes to the worker's lifecycle and not to the class's disposer, or it
        // would outlast a worker who leaves.
        void Follow(StatOwnerType owner, StatName statName, Action<double> write) =>
            statListener.RegisterListener(new(owner, station.Id, statName, StatCategories.Worker.Current)).Value.SelectNonNullValue()
                .Subscribe(write).AddTo(lifecycle);
    }
}
