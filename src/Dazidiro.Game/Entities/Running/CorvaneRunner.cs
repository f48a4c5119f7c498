/*
 * Drives entity systems from the ticker: the constructor hooks up one proxy for each of three tick
 * types, and a tick sends the systems listed under its type through Run. After its systems,
 * LateUpdate also lets the world apply its queued changes. The pause, the opening delay and the
 * time scale hold for all three types alike, and Dispose unhooks the proxies.
 */
using Dazidiro.Engine.Time;

namespace Dazidiro.Entities;

public interface ICorvaneRunner : IDisposable
{
    IWorld World { get; }
    ITicker Ticker { get; }
    float SimulationTimeScale { get; set; }

    /// <summary>Stops the systems; entities still come and go.</summary>
    bool IsPaused { get; set; }
    void AddSystem(IEntitySystem system);
    void AddSystems(IEnumerable<IEntitySystem> systems);
    void RemoveSystem(IEntitySystem system);
}

/// <summary>
/// Runs the systems of a world in their order. They rest for the first second of its life, so that a level can settle.
/// A system that fails is logged, and the others and the world's queue go on.
/// </summary>
public sealed class CorvaneRunner : ICorvaneRunner
{
    static readonly TimeSpan SystemInitializationDelay = TimeSpan.FromSeconds(1);

    readonly EntitySystemsRepository systems = new();
    readonly (TickType Type, UpdateableProxy Proxy)[] proxies;
    readonly IVirtualGameTimeModifier gameTime;
    readonly GameClock clock;
    readonly CorvaneLog log;
    readonly TimeSpan start;
    /// <summary>
    /// Pairs stay for the runner's whole life, so a failure that returns after a good spell is not
    /// logged again.
    /// </summary>
    readonly HashSet<(IEntitySystem, Type)> reported = [];
    bool isInitialized;

    public CorvaneRunner(IWorld world, ITicker ticker, IVirtualGameTimeModifier gameTime, GameClock clock, ILogger logger)
    {
        this.gameTime = gameTime;
        World = world;
        Ticker = ticker;
        this.clock = clock;
        log = new(logger);
        start = clock.Monotonic;
        // Kept in a field because Dispose must hand the ticker the same instances to remove.
        proxies =
        [
            (TickType.Update, new(step => Run(TickType.Update, step))),
            (TickType.FixedUpdate, new(step => Run(TickType.FixedUpdate, step))),
            (TickType.LateUpdate, new(LateUpdate)),
        ];
        foreach (var (type, proxy) in proxies) ticker.Add(type, proxy);
        // Goes through the setter, so gameTime must be assigned before. Without this the scale
        // would stay 0 and systems would get steps of 0.
        SimulationTimeScale = 1;
    }

    public IWorld World { get; }
    public ITicker Ticker { get; }
    public float SimulationTimeScale { get; set => gameTime.SetTimeScale(field = value); }
    public bool IsPaused { get; set => gameTime.SetIsPaused(field = value); }

    public void AddSystem(IEntitySystem system)
    {
        // A system listed twice would be updated twice a tick.
        if (systems[system.UpdateType].Contains(system)) return;
        systems[system.UpdateType].Add(system);
        systems.Sort(system.UpdateType);
    }

    public void AddSystems(IEnumerable<IEntitySystem> added)
    {
        foreach (var system in added) AddSystem(system);
    }

    /// <summary>
    /// Searches only the list of the system's present UpdateType, so that value must stay the same
    /// after adding.
    /// </summary>
    public void RemoveSystem(IEntitySystem system) => systems[system.UpdateType].Remove(system);

    void Run(TickType type, float step)
    {
        if (IsPaused) return;
        if (!isInitialized)
        {
            // With a start at 10 s, a tick at 11 s is still too early and one at 11.02 s only sets
            // the flag; systems run from the next tick on, whatever its type. Paused ticks do not
            // get this far.
            isInitialized = clock.Monotonic - start > SystemInitializationDelay;
            return;
        }
        var list = systems[type];
        for (var i = 0; i < list.Count; i++)
        {
            var system = list[i];
            if (AutoProfilerMarker.IsMeasuring) AutoProfilerMarker.Begin(system.GetType().Name);
            try
            {
                system.TimeScale = SimulationTimeScale;
                // At a scale of 0.5, a tick of 0.02 s reaches the system as 0.01 s.
                system.Update(SimulationTimeScale * step, World.GetBy(system.Filter));
            }
            catch (Exception e)
            {
                // Once for each kind of failure: a system fails every frame or not at all.
                if (reported.Add((system, e.GetType()))) log.Error($"{system.GetType().Name} failed and is skipped while it does", e);
            }
            AutoProfilerMarker.End();
        }
    }

    void LateUpdate(float step)
    {
        Run(TickType.LateUpdate, step);
        // Stands outside Run, whose early returns would otherwise hold entities back during a
        // pause and the first second.
        World.ProcessEventQueue();
    }

    /// <summary>
    /// The ticker came from outside and serves others too, such as EntityRegistry, so only the
    /// proxies are taken off it.
    /// </summary>
    public void Dispose()
    {
        World.Dispose();
        foreach (var (type, proxy) in proxies) Ticker.Remove(type, proxy);
    }

    sealed class UpdateableProxy(Action<float> onUpdate) : IUpdateable
    {
        public void OnUpdate(float elapsedSeconds) => onUpdate(elapsedSeconds);
    }
}
