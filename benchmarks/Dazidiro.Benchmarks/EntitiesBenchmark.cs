/*
 * Builds the entities once, with two components each, so that a lookup has something to choose
 * from. Each call then makes 10 passes over them: 100,000 lookups, each followed by a small write.
 */
using Dazidiro.Entities;

namespace Dazidiro.Benchmarks;

/// <summary>How systems get at what they work on.</summary>
sealed class EntitiesBenchmark : Benchmark
{
    public override string Name => "Entities: 10,000 asked for a component by 10 systems";

    public override Action Prepare()
    {
        IEntity[] entities = [.. Enumerable.Range(0, 10_000).Select(_ => (IEntity)new Entity().Add(new ActiveComponent()).Add(new TimerComponent()))];
        return () =>
        {
            for (var system = 0; system < 10; system++)
                foreach (var entity in entities) entity.Get<TimerComponent>().Advance(1);
        };
    }
}
