/*
 * Raises one property by 1 per call, so each assignment is a real change, and its ten subscribers
 * only count what they hear.
 */
using Dazidiro.Foundation;

namespace Dazidiro.Benchmarks;

/// <summary>How every change of the game's state travels.</summary>
sealed class PropertyBenchmark : Benchmark
{
    public override string Name => "State: a property with 10 subscribers changes";

    public override Action Prepare()
    {
        var amount = new ReactiveProperty<double>();
        var heard = 0;
        for (var i = 0; i < 10; i++) amount.Subscribe(_ => heard++);
        return () => amount.Value++;
    }
}
