using System.Collections.Concurrent;
using System.Reactive;

namespace Dazidiro.Foundation;

/// <summary>
/// The one thread of the game, as code without an engine sees it: posted work, a stream for each phase of a frame,
/// and the schedulers of timed streams. The engine's frame loop turns all of it; tests turn it by hand.
/// </summary>
public static class MainThread
{
    static readonly ConcurrentQueue<(Action<object?> Action, object? State)> Posted = new();
    static readonly SturdyStream<Unit> Update = new(), LateUpdate = new(), FixedUpdate = new(), EndOfFrame = new();
    static bool quitting;

    /// <summary>Scaled engine time, wall clock as Now. The scheduler to name when there is no reason for another.</summary>
    public static FrameScheduler Scheduler { get; private set; } = new(TimeProvider.System.GetUtcNow);

    public static FrameScheduler UnscaledScheduler { get; private set; } = new(TimeProvider.System.GetUtcNow);

    public static IObservable<Unit> EveryUpdate => Update;
    public static IObservable<Unit> EveryLateUpdate => LateUpdate;
    public static IObservable<Unit> EveryFixedUpdate => FixedUpdate;
    public static IObservable<Unit> EveryEndOfFrame => EndOfFrame;

    public static long FrameCount { get; private set; }

    /// <summary>Failures that nobody awaits or catches. The logger listens.</summary>
    public static event Action<Exception>? Failed;

    /// <summary>
    /// Runs the action later on the main thread, in posting order, never inside this call. Any thread may post; after
    /// quitting it is dropped.
    /// </summary>
    public static void Post(Action<object?> action, object? state = null)
    {
        if (!quitting) Posted.Enqueue((action, state));
    }

    public static void Report(Exception e)
    {
        if (Failed is { } listeners) listeners(e);
        else Console.Error.WriteLine(e);
    }

    internal static void RunUpdate()
    {
        FrameCount++;
        Update.Emit(Unit.Default);
    }

    internal static void RunLateUpdate() => LateUpdate.Emit(Unit.Default);
    internal static void RunFixedUpdate() => FixedUpdate.Emit(Unit.Default);
    internal static void RunEndOfFrame() => EndOfFrame.Emit(Unit.Default);

    /// <summary>Runs what was posted before this call; what is posted meanwhile waits for the next one.</summary>
    internal static void RunPosted()
    {
        for (var left = Posted.Count; left > 0 && Posted.TryDequeue(out var work); left--)
        {
            try
            {
                work.Action(work.State);
            }
            catch (Exception e)
            {
                Report(e);
            }
        }
    }

    internal static void Quit()
    {
        quitting = true;
        Posted.Clear();
    }

    /// <summary>A fresh start for the next game in this process. Each test's game begins with it.</summary>
    internal static void Reset(Func<DateTimeOffset> wallClock)
    {
        quitting = false;
        FrameCount = 0;
        Failed = null;
        Posted.Clear();
        foreach (var stream in new[] { Update, LateUpdate, FixedUpdate, EndOfFrame }) stream.Clear();
        Scheduler = new(wallClock);
        UnscaledScheduler = new(wallClock);
    }
}
