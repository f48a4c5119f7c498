namespace Dazidiro.Foundation;

/// <summary>Tasks in sequence and with a time limit. Waiting counts the game's unscaled time, on the main thread.</summary>
public static class TasksExtensions
{
    public static async Task<B> Select<A, B>(this Task<A> task, Func<A, B> fn) => fn(await task);

    public static async Task<B> Bind<A, B>(this Task<A> task, Func<A, Task<B>> fn) => await fn(await task);

    /// <summary>Lets two tasks be written as one query expression.</summary>
    public static Task<C> SelectMany<A, B, C>(this Task<A> task, Func<A, Task<B>> fn, Func<A, B, C> select) =>
        task.Bind(a => fn(a).Select(b => select(a, b)));

    /// <summary>Fails with a <see cref="TimeoutException"/> when the time is up. The task itself runs on.</summary>
    public static async Task TimeoutAfter(this Task task, float timeoutSeconds)
    {
        using var limit = new CancellationTokenSource();
        if (await Task.WhenAny(task, Wait.UnscaledSeconds(timeoutSeconds, limit.Token)) != task)
        {
            task.Forget();
            throw new TimeoutException($"Not done after {timeoutSeconds} s");
        }
        limit.Cancel();
        await task;
    }

    /// <param name="condition">What it throws ends the wait with that error.</param>
    /// <param name="timeoutSeconds">Below 0 there is no limit.</param>
    public static async Task WaitWhile(Func<bool> condition, float periodSeconds = 0.025f, float timeoutSeconds = -1)
    {
        using var ended = new CancellationTokenSource();
        var polling = Poll(condition, periodSeconds, ended.Token);
        try
        {
            await (timeoutSeconds < 0 ? polling : polling.TimeoutAfter(timeoutSeconds));
        }
        finally
        {
            ended.Cancel();
        }
    }

    static async Task Poll(Func<bool> condition, float periodSeconds, CancellationToken token)
    {
        while (condition()) await Wait.UnscaledSeconds(periodSeconds, token);
    }
}
