using System.Reactive.Concurrency;
using System.Reactive.Disposables;

namespace Dazidiro.Foundation;

/// <summary>
/// Runs stream timers on the main thread, in engine time that the frame loop turns. <see cref="Now"/> is the wall
/// clock, for stored dates. Periodic work keeps its own beat, and after a pause it goes on without a burst.
/// </summary>
public sealed class FrameScheduler(Func<DateTimeOffset> wallClock) : IScheduler, ISchedulerPeriodic, IServiceProvider
{
    readonly PriorityQueue<Item, (TimeSpan Due, long Order)> queue = new();
    TimeSpan time;
    long order;

    public DateTimeOffset Now => wallClock();

    /// <summary>Moves engine time on and runs what has fallen due, in order of its time.</summary>
    public void Advance(TimeSpan delta)
    {
        var end = time + delta;
        // What falls due while this runs waits for the next frame if it was made with no delay: no frame can hang on it.
        var newest = order;
        List<(Item, (TimeSpan, long))>? later = null;
        while (queue.TryPeek(out _, out var key) && key.Due <= end)
        {
            queue.TryDequeue(out var item, out key);
            if (key.Order > newest && key.Due <= time)
            {
                (later ??= []).Add((item!, key));
                continue;
            }
            if (key.Due > time) time = key.Due;
            if (item!.IsCancelled) continue;
            try
            {
                item.Run();
            }
            catch (Exception e)
            {
                MainThread.Report(e);
            }
        }
        time = end;
        if (later is null) return;
        foreach (var (item, key) in later) queue.Enqueue(item, key);
    }

    public void Clear() => queue.Clear();

    public IDisposable Schedule<TState>(TState state, Func<IScheduler, TState, IDisposable> action) => Schedule(state, TimeSpan.Zero, action);

    public IDisposable Schedule<TState>(TState state, DateTimeOffset dueTime, Func<IScheduler, TState, IDisposable> action) =>
        Schedule(state, dueTime - Now, action);

    public IDisposable Schedule<TState>(TState state, TimeSpan dueTime, Func<IScheduler, TState, IDisposable> action)
    {
        var inner = new SingleAssignmentDisposable();
        var item = new Item(() => inner.Disposable = action(this, state));
        Enqueue(item, time + (dueTime > TimeSpan.Zero ? dueTime : TimeSpan.Zero));
        return StableCompositeDisposable.Create(item, inner);
    }

    public IDisposable SchedulePeriodic<TState>(TState state, TimeSpan period, Func<TState, TState> action)
    {
        if (period <= TimeSpan.Zero) period = TimeSpan.FromTicks(1);
        var due = time + period;
        Item item = null!;
        item = new Item(() =>
        {
            due += period;
            Enqueue(item, due);
            state = action(state);
        });
        Enqueue(item, due);
        return item;
    }

    object? IServiceProvider.GetService(Type serviceType) => serviceType == typeof(ISchedulerPeriodic) ? this : null;

    void Enqueue(Item item, TimeSpan due) => queue.Enqueue(item, (due, ++order));

    sealed class Item(Action run) : IDisposable
    {
        public bool IsCancelled { get; private set; }
        public void Run() => run();
        public void Dispose() => IsCancelled = true;
    }
}
