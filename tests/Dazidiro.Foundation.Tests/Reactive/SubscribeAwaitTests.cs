/*
 * Checks how SubscribeAwait treats values that arrive while an earlier asynchronous run is still
 * going. The subject source sends the values, and Handle starts a run that lasts until the test
 * completes the End it has left in runs under its value. Starts, ends, cancellations and the
 * messages from MainThread.Failed share one log, so their order can be compared. xUnit makes a new
 * instance for each case, which gives each its own fields.
 */
using System.Reactive.Subjects;

namespace Dazidiro.Foundation.Tests;

public class SubscribeAwaitTests
{
    readonly Subject<int> source = new();
    readonly Dictionary<int, (TaskCompletionSource End, CancellationToken Token)> runs = [];
    readonly List<string> log = [];

    public SubscribeAwaitTests()
    {
        MainThread.Reset(() => DateTimeOffset.UnixEpoch);
        MainThread.Failed += e => log.Add(e.Message);
    }

    /// <summary>
    /// Each part between bars is the log of one step. With Sequential, 2 and 3 wait, so ending 1
    /// also starts 2; with Drop they are lost and only 4 finds the place free.
    /// </summary>
    [Theory]
    [InlineData(AwaitOperation.Sequential, "1 | | | end 1, 2 | end 2, 3 | end 3, 4")]
    [InlineData(AwaitOperation.Drop, "1 | | | end 1 | | 4")]
    [InlineData(AwaitOperation.Switch, "1 | cancel 1, 2 | cancel 2, 3 | | | cancel 3, 4")]
    [InlineData(AwaitOperation.Parallel, "1 | 2 | 3 | end 1 | end 2 | 4")]
    public void Each_policy_treats_values_that_come_too_early_in_its_way(AwaitOperation policy, string expected)
    {
        using var subscription = source.SubscribeAwait(Handle, policy);
        List<string> steps = [];
        Step(() => source.OnNext(1));
        Step(() => source.OnNext(2));
        Step(() => source.OnNext(3));
        Step(() => runs[1].End.TrySetResult());
        // Under Drop there is no run for 2, hence the lookup.
        Step(() => { if (runs.TryGetValue(2, out var run)) run.End.TrySetResult(); });
        Step(() =>
        {
            source.OnNext(4);
            // Only here does 4 have to wait for 3 to end.
            if (policy == AwaitOperation.Sequential) runs[3].End.TrySetResult();
        });
        // Empty steps leave two spaces between the bars, which are drawn into one.
        Assert.Equal(expected, string.Join(" | ", steps).Replace("  ", " "));

        subscription.Dispose();
        Assert.True(runs[4].Token.IsCancellationRequested);

        void Step(Action action)
        {
            log.Clear();
            action();
            steps.Add(string.Join(", ", log));
        }
    }

    [Theory]
    [InlineData(AwaitOperation.Sequential)]
    [InlineData(AwaitOperation.Drop)]
    [InlineData(AwaitOperation.Switch)]
    [InlineData(AwaitOperation.Parallel)]
    public void A_failed_run_is_reported_and_the_next_value_is_handled(AwaitOperation policy)
    {
        // Throws before there is any task, so this is a failure of the call itself.
        using var _ = source.SubscribeAwait((value, _) => value == 1 ? throw new InvalidOperationException("failed") : Done(), policy);
        source.OnNext(1);
        source.OnNext(2);
        Assert.Equal(["failed", "done"], log);

        Task Done()
        {
            log.Add("done");
            return Task.CompletedTask;
        }
    }

    [Fact]
    public void A_property_starts_a_run_at_once_and_unknown_policies_are_refused()
    {
        new ReactiveProperty<int>(7).SubscribeAwait(Handle, AwaitOperation.Drop);
        Assert.Equal(["7"], log);
        Assert.Throws<ArgumentOutOfRangeException>("awaitOperation", () => source.SubscribeAwait(Handle, AwaitOperation.ThrottleFirstLast));
        // The refusal has to come before the source is subscribed to.
        Assert.False(source.HasObservers);
    }

    async Task Handle(int value, CancellationToken token)
    {
        // Continuations may run inside TrySetResult, so the "end" line falls into the step that
        // caused it.
        var end = new TaskCompletionSource();
        runs[value] = (end, token);
        using var _ = token.Register(() => end.TrySetCanceled(token));
        log.Add($"{value}");
        try
        {
            await end.Task;
            log.Add($"end {value}");
        }
        catch (OperationCanceledException)
        {
            log.Add($"cancel {value}");
            // The run ends as cancelled, and the expected logs leave no room for a report of that
            // as a failure.
            throw;
        }
    }
}
