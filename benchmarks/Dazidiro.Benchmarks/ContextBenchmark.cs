/*
 * Measures two costs of the composition code: starting and disposing a child context, and creating
 * an object through a factory. In both, the parent or only context is built once in Prepare,
 * outside the measured work.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Benchmarks;

/// <summary>A level change starts a context with hundreds of services.</summary>
sealed class ContextBenchmark : Benchmark
{
    public override string Name => "Context: start and end with 300 services";

    public override Action Prepare()
    {
        var game = Context.Start(null, "Game", binder => binder.Bind<Service>().With(0));
        return () => Context.Start(game, "Level", binder =>
        {
            // Eager bindings, so that the start has services to construct and not merely bindings
            // to note.
            for (var i = 0; i < 300; i++) binder.Bind<Service>().With(i).Eager();
        }).Dispose();
    }

    sealed class Service(int number)
    {
        public int Number => number;
    }
}

/// <summary>Trucks, widgets and flying coins are made by factories while the game runs.</summary>
sealed class FactoryBenchmark : Benchmark
{
    public override string Name => "Factory: an object with two arguments and two services";

    public override Action Prepare()
    {
        var factory = Context.Start(null, "Game", binder =>
        {
            binder.Bind<Road>();
            binder.Bind<Weather>();
        }).Resolve<CustomFactory>();
        // The caller supplies the name and the size; Road and Weather come from the context, so
        // the factory has to fit both sources into one constructor.
        return () => factory.Create<Truck>("Speedy", 3);
    }

    sealed class Road;

    sealed class Weather;

    sealed class Truck(Road road, string name, Weather weather, int size)
    {
        public (Road, string, Weather, int) All => (road, name, weather, size);
    }
}
