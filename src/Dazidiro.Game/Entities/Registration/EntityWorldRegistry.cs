using Dazidiro.Engine.Time;

namespace Dazidiro.Entities;

/// <summary>The one world of a level, with what makes it run.</summary>
public sealed class EntityWorldRegistry : IDisposable
{
    public EntityWorldRegistry(
        IEntityRunnerPausingService pausing, IDispatcher dispatcher, IVirtualGameTimeModifier gameTime, GameClock clock, ILogger logger, IDisposer disposer)
    {
        Ticker = new CorvaneTicker(dispatcher, clock);
        World = new CorvaneWorld();
        Runner = new CorvaneRunner(World, Ticker, gameTime, clock, logger);
        pausing.IsPaused.Subscribe(isPaused => Runner.IsPaused = isPaused).AddTo(disposer);
    }

    public ITicker Ticker { get; }
    public IWorld World { get; }
    public ICorvaneRunner Runner { get; }

    public void Dispose()
    {
        World.Dispose();
        Ticker.Dispose();
    }
}

/// <summary>Hands every system that the level binds to its runner, in the order of binding.</summary>
public sealed class EntitySystemRegistry
{
    public EntitySystemRegistry(EntityWorldRegistry world, IEnumerable<IEntitySystem> systems) => world.Runner.AddSystems(systems);
}
