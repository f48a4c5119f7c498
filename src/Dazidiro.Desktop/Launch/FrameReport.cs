/*
 * Measures the frames of DesktopGame's loop, which calls Begin, Worked and Shown in this order for
 * a drawn frame and prints ToString at the end. Work runs from the latest Begin to Worked, while
 * frame time runs from one Shown to the next and so includes waits and passes that drew nothing.
 */
using System.Diagnostics;
using Dazidiro.Desktop.Graphics;

namespace Dazidiro.Desktop.Launch;

/// <summary>What --fps prints: how long frames took, and what they cost.</summary>
sealed class FrameReport
{
    const int Warmup = 30; // frames in which things are made for the first time

    readonly List<double> frames = new(100_000), work = new(100_000);
    readonly List<long> allocations = new(100_000);
    long last = Stopwatch.GetTimestamp(), begin, allocated;
    int drawCalls, seen;
    TimeSpan processor;

    /// <summary>The game starts to work on a frame.</summary>
    public void Begin()
    {
        DrawCalls.Count = 0;
        begin = Stopwatch.GetTimestamp();
        allocated = GC.GetAllocatedBytesForCurrentThread();
    }

    /// <summary>All is handed to the graphics card.</summary>
    public void Worked()
    {
        // The 30th frame only sets the mark for processor time; the 31st is the first to be
        // sampled.
        if (++seen == Warmup) processor = Environment.CpuUsage.TotalTime;
        if (seen <= Warmup) return;
        work.Add(Stopwatch.GetElapsedTime(begin).TotalMilliseconds);
        allocations.Add(GC.GetAllocatedBytesForCurrentThread() - allocated);
        drawCalls = Math.Max(drawCalls, DrawCalls.Count);
    }

    /// <summary>The frame is on the screen.</summary>
    public void Shown()
    {
        var now = Stopwatch.GetTimestamp();
        if (seen > Warmup) frames.Add(Stopwatch.GetElapsedTime(last, now).TotalMilliseconds);
        // Set during the warm-up too, so that the first sample starts at the frame before it.
        last = now;
    }

    public override string ToString()
    {
        // Worked adds its samples before Shown does, so one frame here means that the other lists
        // aren't empty either.
        if (frames.Count == 0) return "No frame was measured.";
        frames.Sort();
        work.Sort();
        allocations.Sort();
        return FormattableString.Invariant($"""
            {frames.Count} frames, {1000 / frames.Average():0.0} a second
            frame time   median {At(frames, 50):0.0} ms, 95 % {At(frames, 95):0.0} ms, worst {frames[^1]:0.0} ms
            processors   {(Environment.CpuUsage.TotalTime - processor).TotalMilliseconds / frames.Count:0.0} ms a frame, all together
            our work     median {At(work, 50):0.00} ms, 95 % {At(work, 95):0.00} ms, worst {work[^1]:0.00} ms
            allocations  median {At(allocations, 50)} bytes a frame, 95 % {At(allocations, 95)}, worst {allocations[^1]}
            draw calls   {drawCalls} at most
            memory       {Environment.WorkingSet >> 20} MB
            """);
    }

    /// <summary>
    /// Needs a sorted list that isn't empty. The index is rounded down: of 10 values, 95 % gives 9
    /// * 95 / 100 = 8, the second largest.
    /// </summary>
    static T At<T>(List<T> sorted, int percent) => sorted[(sorted.Count - 1) * percent / 100];
}
