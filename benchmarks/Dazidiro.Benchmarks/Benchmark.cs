namespace Dazidiro.Benchmarks;

/// <summary>One thing that runs often. Each class in this project that derives from it is measured.</summary>
abstract class Benchmark
{
    public abstract string Name { get; }

    /// <summary>Sets everything up and gives the work to measure.</summary>
    public abstract Action Prepare();
}
