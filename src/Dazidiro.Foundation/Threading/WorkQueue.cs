namespace Dazidiro.Foundation;

/// <summary>Work beside the frames, one piece after the other in the order in which it was handed over. A failure is the caller's.</summary>
public sealed class WorkQueue
{
    readonly Lock guard = new();
    Task last = Task.CompletedTask;

    public Task Run(Action work) => Enqueue(before => before.ContinueWith(_ => work(), TaskScheduler.Default));

    public Task<T> Run<T>(Func<T> work) => Enqueue(before => before.ContinueWith(_ => work(), TaskScheduler.Default));

    TTask Enqueue<TTask>(Func<Task, TTask> continueWith) where TTask : Task
    {
        lock (guard)
        {
            var next = continueWith(last);
            last = next;
            return next;
        }
    }
}
