/*
 * Keeps one entry per id in a static dictionary, each with two stopwatches and two heap readings.
 * Start creates the entry if need be, and Stop completes its figures. A second Start under the
 * same id overwrites the earlier run. ToLoggable and ToCSV format whatever the watches and
 * readings hold when they are called, so call them after Stop.
 */
using System.Diagnostics;

namespace Dazidiro.Cheats;

/// <summary>
/// What a piece of code costs: <c>Start("Load")</c> before it, <c>Stop("Load")</c> behind it. Stopping collects all garbage,
/// to time that, too.
/// </summary>
public static class ProcedureProfiler
{
    static readonly Dictionary<string, ProfilingEntry> entries = [];

    /// <summary>The last measurement of each.</summary>
    public static IReadOnlyDictionary<string, ProfilingEntry> Entries => entries;

    public static void Start(string id) => entries.GetOrAdd(id, static id => new(id)).Start();

    /// <summary>Nothing happens for what was never started.</summary>
    public static void Stop(string id)
    {
        if (entries.TryGetValue(id, out var entry)) entry.Stop();
    }
}

public sealed class ProfilingEntry(string id)
{
    readonly Stopwatch watch = new(), gcWatch = new();
    (long Size, long Used) start, stop;

    public string Id => id;

    public string ToLoggable() => FormattableString.Invariant($"""
        {id} | {watch.ElapsedMilliseconds}ms
        GC Time {gcWatch.ElapsedMilliseconds}ms
        Heap Start {start.Size} ({start.Used} used)
        Heap Stop {stop.Size} ({stop.Used} used)
        """);

    public string ToCSV() => "Id,Time ms,GC-Time ms,Heap Start,Heap Start Used,Heap Stop,Heap Stop Used\n" + FormattableString.Invariant(
        $"{id},{watch.ElapsedMilliseconds},{gcWatch.ElapsedMilliseconds},{start.Size},{start.Used},{stop.Size},{stop.Used}");

    internal void Start()
    {
        gcWatch.Reset();
        // Read before the watch starts, so that the reading itself is not timed.
        start = Heap();
        watch.Restart();
    }

    internal void Stop()
    {
        watch.Stop();
        stop = Heap();
        // The heap was read just before this, so its stop figures still include garbage that the
        // measured code left behind.
        gcWatch.Restart();
        GC.Collect();
        gcWatch.Stop();
    }

    static (long Size, long Used) Heap() => (GC.GetGCMemoryInfo().TotalCommittedBytes, GC.GetTotalMemory(forceFullCollection: false));
}
