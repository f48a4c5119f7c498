/*
 * Builds one level in a GameHost on a temporary profile and a hand-turned clock, and itself serves
 * as the station unlocks, the current stage and the store of entity states. The constructor binds
 * the services and switches off the stations other than garages. A test then calls Open, SendTruck
 * and SendWorker with its own numbers, turns the frames with Run, and reads Cash, Repairs, Log or
 * the entities. Failures that the main thread reports gather in a list, which Run checks after its
 * frames.
 */
using System.Reactive.Linq;
using Dazidiro.Common;
using Dazidiro.Engine.Hosting;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Storage;
using Dazidiro.Engine.Time;
using Dazidiro.Entities;
using Dazidiro.Frame;
using Dazidiro.Levels;
using Dazidiro.Simulation;
using Dazidiro.Stats;

namespace Dazidiro.Testing;

/// <summary>A whole level that runs without stations to buy and stats to work out: every rate is made up by the test.</summary>
public sealed class TestYard : IDisposable, IStationUnlocks, ICurrentStage, IEntitiesState
{
    readonly Dictionary<(StationType, int), ReactiveProperty<bool>> unlocked = [];
    readonly GameHost host;
    readonly GameClock clock;
    readonly TemporaryProfile profile = new();
    readonly List<Exception> failures = [];

    /// <param name="stored">What <see cref="Save"/> gave in another yard.</param>
    public TestYard(LevelId level = LevelId.Dazidiro_0, string stored = "")
    {
        // Set before the host is made, because the bindings hand out this yard as IEntitiesState
        // and a service may read it while starting.
        EntityComponentsState = stored;
        host = new(new ProfileFolder(profile.Path), new HandTurnedTime(DateTimeOffset.UnixEpoch), binder =>
        {
            MainThread.Failed += failures.Add;
            binder.Instance(new ListLogger(Log));
            binder.Bind<Disposer>().With(DisposerType.Level, "");
            binder.Bind<RivuletDispatcher>();
            binder.Make(resolver => new LevelScene(level, resolver.Resolve<Scene>().Root.Add(new SceneNode("Yard"))));
            binder.Bind<LevelBuilder>();
            binder.Make(resolver => resolver.Resolve<LevelBuilder>().Build(level, resolver.Resolve<LevelScene>().Node));
            binder.Bind<StatRegistryCache>();
            binder.Bind<StatRegistry>();
            binder.Instance(this).Only<IStationUnlocks>().As<ICurrentStage>().As<IEntitiesState>();
            binder.Install<YardInstaller>();
            binder.Bind<EntityRunnerPausingService>();
            binder.Install<CountdownTimerInstaller>();
            binder.Install<EntitiesInstaller>();
        });
        clock = Resolve<GameClock>();
        var events = Resolve<ICoreLoopEventBus>();
        events.OnAwardCash.Subscribe(cash => Cash += cash);
        events.OnMaintenanceCompleted.Subscribe(_ => Repairs++);
        Plan = Resolve<LevelWorld>().Plan;
        // Stations wait inactive until Open switches them on. Garages keep the state in which the
        // level was built.
        foreach (var station in Plan.Stations)
            if (station.Kind != StationType.Garage) Station(station.Kind, station.Id).Node.Active = false;
    }

    public LevelPlan Plan { get; }
    public double Cash { get; private set; }
    public int Repairs { get; private set; }
    public List<string> Log { get; } = [];
    public List<MonoEntity> Trucks { get; } = [];

    /// <summary>Frames in a second of game time.</summary>
    public float FrameRate
    {
        // Frames have a fixed real length, so the rate is changed through the time scale: the
        // faster game time goes, the fewer frames fall into one of its seconds.
        get => FrameLoop.FramesPerSecond / clock.TimeScale;
        set => clock.TimeScale = FrameLoop.FramesPerSecond / value;
    }

    public IReadOnlyReactiveProperty<StageId> CurrentId { get; } = new ReactiveProperty<StageId>(StageId.Stage_0);
    public string DynamicEntitiesState { get; set; } = "";
    public string EntityComponentsState { get; set; }

    public T Resolve<T>() where T : notnull => host.Project.Resolve<T>();

    public MonoEntity Station(StationType type, int id) => Resolve<IStationEntities>()[type, id];

    public IReadOnlyReactiveProperty<bool> IsUnlocked(StationType type, int id) => Lock(type, id);

    public string Save()
    {
        // WriteData has to come first, as the property otherwise still holds the older text.
        // DynamicEntitiesState is not part of the result.
        Resolve<EntityStateModel>().WriteData();
        return EntityComponentsState;
    }

    /// <param name="rate">Of loading, intake or repair, a second.</param>
    public MonoEntity Open(StationType type, int id, double rate = 0, double capacity = 0, double burn = 0, double value = 1)
    {
        var station = Station(type, id);
        // Only components that the station has are set, and arguments for others are ignored. An
        // argument left out still overwrites: without a rate, the transfer is 0.
        if (station.TryGet<TransferRateComponent>(out var transfer)) transfer.TransferPerSecond = rate;
        if (station.TryGet<CapacitanceComponent>(out var store)) store.Capacity = capacity;
        if (station.TryGet<RecycleComponent>(out var recycle)) (recycle.BurnPerSecond, recycle.ValueMultiplier) = (burn, value);
        station.Node.Active = true;
        // Comes last, so that whoever reacts to the unlocking finds the station active and its
        // numbers set.
        Lock(type, id).Value = true;
        return station;
    }

    /// <summary>
    /// The callback must have run when Resolve returns, since the truck is listed and returned
    /// right after. It joins Trucks only then, so the count inside the callback is its own index:
    /// the first is truck-0. Throws if the garage has no starting point.
    /// </summary>
    public MonoEntity SendTruck(double capacity = 20, double unload = 5, float speed = 17, double durability = 1e9, int garage = 0)
    {
        MonoEntity truck = null!;
        var start = Resolve<NavigationGraphData>().Vertices.First(vertex =>
            vertex.VertexType == NavigationVertexType.StartingPoint && vertex.InteractionPointId.Id == garage);
        Resolve<IDynamicEntityResolver>().Resolve(TruckTemplate.Name, start.Position, entity =>
        {
            truck = entity;
            entity.Get<IdentifierComponent>().Id = $"truck-{Trucks.Count}";
            entity.Get<TruckTag>().TruckId = Trucks.Count;
            entity.Get<ActiveComponent>().IsActive = true;
            entity.Get<CapacitanceComponent>().Capacity = capacity;
            entity.Get<TransferRateComponent>().TransferPerSecond = unload;
            entity.Get<DurabilityComponent>().Durability = durability;
            entity.Get<NavigationAgentComponent>().BaseSpeed = speed;
            entity.StartAt(start);
        });
        Trucks.Add(truck);
        return truck;
    }

    /// <summary>
    /// The path is an index into the ways of that station's graph, and the worker appears at the
    /// first node. For a worker with a RecycleComponent, the rate is also what it burns. Workers
    /// are not added to Trucks.
    /// </summary>
    public MonoEntity SendWorker(StationType type, int id, double rate, double capacity, int path = 0)
    {
        MonoEntity worker = null!;
        var way = WorkerNavigationGraph.Of(Plan.Stations.First(station => station.Kind == type && station.Id == id)).Paths[path];
        Resolve<IDynamicEntityResolver>().Resolve(WorkerTemplate.AddressOf(type), way.Nodes[0].Position, entity =>
        {
            worker = entity;
            entity.SendTo(Station(type, id), id, way);
            entity.Get<TransferRateComponent>().TransferPerSecond = rate;
            entity.Get<CapacitanceComponent>().Capacity = capacity;
            if (entity.TryGet<RecycleComponent>(out var recycle)) (recycle.BurnPerSecond, recycle.ValueMultiplier) = (rate, 1);
        });
        return worker;
    }

    /// <param name="seconds">Of game time.</param>
    public void Run(double seconds)
    {
        // Converts game time to loop time, which amounts to dividing by the time scale. At a scale
        // of 4, Run(8) turns the loop for 2 seconds. The failures are not cleared, so after one
        // failure each later Run throws too.
        host.Loop.Run(TimeSpan.FromSeconds(seconds * FrameRate / FrameLoop.FramesPerSecond));
        if (failures.Count > 0) throw new AggregateException("The yard reported failures", failures);
    }

    public void Dispose()
    {
        // The host goes first, because it works on the folder that the profile then deletes.
        host.Dispose();
        profile.Dispose();
    }

    /// <summary>
    /// Creates a locked property at the first request and keeps it, so a subscriber from before
    /// Open sees the same instance change.
    /// </summary>
    ReactiveProperty<bool> Lock(StationType type, int id) => unlocked.TryGetValue((type, id), out var known) ? known : unlocked[(type, id)] = new(false);

    sealed class ListLogger(List<string> log) : ILogger
    {
        public void Log(LogLevel level, string message, Exception? e, object?[]? values, string? stackTrace)
        {
            // Formats only if there are values, so braces in a plain message do no harm. "Lost
            // {0}" with the value 3 is kept as "Lost 3", followed by the exception in brackets if
            // there is one.
            if (level >= LogLevel.Warning) log.Add((values is { Length: > 0 } ? string.Format(null, message, values) : message) + (e is null ? "" : $" ({e})"));
        }
    }
}
