/*
 * Clears and refills one buffer per call, with an amount that grows by 0.01 % each time from 1001.
 */
using Dazidiro.Common;

namespace Dazidiro.Benchmarks;

sealed class TextBufferBenchmark : Benchmark
{
    public override string Name => "Texts: an amount for the display";

    public override Action Prepare()
    {
        var buffer = new TextBuffer(16);
        var amount = 1001.0;
        return () => buffer.Clear().ExponentialSuffixed(amount *= 1.0001, false, 3, 0);
    }
}
