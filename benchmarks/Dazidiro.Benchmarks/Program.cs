/*
 * Finds the benchmarks by reflection, keeps those whose name contains the first argument, and
 * measures them in order of name. Without an argument the filter is empty and all of them run.
 */
using System.Diagnostics;
using Dazidiro.Benchmarks;

// dotnet run -c Release --project benchmarks/Dazidiro.Benchmarks [part of a name]
var filter = args.FirstOrDefault("");
var benchmarks = typeof(Benchmark).Assembly.GetTypes()
    .Where(type => type.IsSubclassOf(typeof(Benchmark)) && !type.IsAbstract)
    .Select(type => (Benchmark)Activator.CreateInstance(type)!)
    .Where(benchmark => benchmark.Name.Contains(filter, StringComparison.OrdinalIgnoreCase))
    .OrderBy(benchmark => benchmark.Name);

Console.WriteLine($"{"",-56}{"median",12}{"95 %",12}{"allocated",14}");
foreach (var benchmark in benchmarks) Measure(benchmark);

static void Measure(Benchmark benchmark)
{
    const int Samples = 200;
    var work = benchmark.Prepare();
    var perSample = 1;
    // Warms up for half a second and doubles the batch until it lasts a millisecond. Work of 10 µs
    // ends at 128 per sample, as 64 take only 0.64 ms.
    for (var warmUp = Stopwatch.StartNew(); warmUp.ElapsedMilliseconds < 500;)
    {
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < perSample; i++) work();
        if (Stopwatch.GetElapsedTime(start).TotalMilliseconds < 1) perSample *= 2;
    }

    var times = new double[Samples];
    // Read after the array is made, so that it doesn't count. Allocations on other threads don't
    // either.
    var allocated = GC.GetAllocatedBytesForCurrentThread();
    for (var sample = 0; sample < Samples; sample++)
    {
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < perSample; i++) work();
        times[sample] = Stopwatch.GetElapsedTime(start).TotalMicroseconds / perSample;
    }
    allocated = (GC.GetAllocatedBytesForCurrentThread() - allocated) / Samples / perSample;

    Array.Sort(times);
    // Of the 200 sorted times these are numbers 100 and 190, counted from 0.
    Console.WriteLine($"{benchmark.Name,-56}{times[Samples / 2],9:0.000} µs{times[Samples * 95 / 100],9:0.000} µs{allocated,12} B");
}
