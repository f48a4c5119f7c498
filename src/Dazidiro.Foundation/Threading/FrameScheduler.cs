using System.Reactive.Concurrency;
using System.Reactive.Disposables;

namespace Dazidiro.Foundation;

/// <summary>
/// Runs stream timers on the main thread, in engine time that the frame loop turns. <see cref="Now"/> is the wall
/// clock, for stored dates. Periodic work keeps its own beat, and after a pause it goes on without a burst. Any thread
/// may schedule.
/// </summary>
public sealed class FrameScheduler(Func<DateTimeOffset> wallClock) : IScheduler, ISchedulerPeriodic, IServiceProvider
{
    const int FewCancelled = 64;

    readonly PriorityQueue<Item, (TimeSpan Due, long Order)> queue = new();
    readonly Lock guard = new();
    readonly List<Item> atOnce = []; // reused, so that a quiet frame allocates nothing
    TimeSpan time;
    long order, turn;
    int cancelled;

    public DateTimeOffset Now => wallClock();

    /// <summary>Moves engine time on and runs what has fallen due, in order of its time.</summary>
    public void Advance(TimeSpan delta)
    {
        var end = time + delta;
        lock (guard) turn++;
        while (TakeDue(end) is { } item)
        {
            try
            {
                item.Run();
            }
            catch (Exception e)
            {
                MainThread.Report(e);
            }
        }
        lock (guard)
        {
            time = end;
            foreach (var item in atOnce) Enqueue(item, end);
            atOnce.Clear();
            ForgetCancelled();
        }
    }

    public IDisposable Schedule<TState>(TState state, Func<IScheduler, TState, IDisposable> action) => Schedule(state, TimeSpan.Zero, action);

    public IDisposable Schedule<TState>(TState state, DateTimeOffset dueTime, Func<IScheduler, TState, IDisposable> action) =>
        Schedule(state, dueTime - Now, action);

    public IDisposable Schedule<TState>(TState state, TimeSpan dueTime, Func<IScheduler, TState, IDisposable> action)
    {
        var inner = new SingleAssignmentDisposable();
        lock (guard)
        {
            // What asks to run at once waits for the next turn, else work that goes on and on would hang the frame.
            var item = new Item(this, () => inner.Disposable = action(this, state), dueTime > TimeSpan.Zero ? 0 : turn + 1);
            Enqueue(item, time + (dueTime > TimeSpan.Zero ? dueTime : TimeSpan.Zero));
            return StableCompositeDisposable.Create(item, inner);
        }
    }

    public IDisposable SchedulePeriodic<TState>(TState state, TimeSpan period, Func<TState, TState> action)
    {
        if (period <= TimeSpan.Zero) period = TimeSpan.FromTicks(1);
        Item item = null!;
        lock (guard)
        {
            var due = time + period;
            item = new Item(this, () =>
            {
                due += period;
                lock (guard) Enqueue(item, due);
                state = action(state);
            }, 0);
            Enqueue(item, due);
            return item;
        }
    }

    object? IServiceProvider.GetService(Type serviceType) => serviceType == typeof(ISchedulerPeriodic) ? this : null;

    Item? TakeDue(TimeSpan end)
    {
        lock (guard)
        {
            while (queue.TryPeek(out _, out var key) && key.Due <= end)
            {
                var item = queue.Dequeue();
                if (item.IsCancelled) continue;
                if (item.FirstTurn > turn)
                {
                    atOnce.Add(item);
                    continue;
                }
                if (key.Due > time) time = key.Due;
                return item;
            }
            return null;
        }
    }

    /// <summary>Not only when it would have been due: what waits for days may be replaced every second.</summary>
    void ForgetCancelled()
    {
        if (cancelled <= Math.Max(FewCancelled, queue.Count / 2)) return;
        cancelled = 0;
        var waiting = queue.UnorderedItems.Where(entry => !entry.Element.IsCancelled).ToArray();
        queue.Clear();
        queue.EnqueueRange(waiting);
    }

    void Enqueue(Item item, TimeSpan due) => queue.Enqueue(item, (due, ++order));

    sealed class Item(FrameScheduler scheduler, Action run, long firstTurn) : IDisposable
    {
        public long FirstTurn => firstTurn;
        public bool IsCancelled { get; private set; }
        public void Run() => run();

        public void Dispose()
        {
            if (IsCancelled) return;
            IsCancelled = true;
            Interlocked.Increment(ref scheduler.cancelled);
        }
    }
}
