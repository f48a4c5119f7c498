/*
 * Checks the task helpers against a time that the tests move themselves. The constructor resets
 * the static MainThread for each test, and Pass then advances its unscaled scheduler and runs what
 * was posted. No test waits for real seconds.
 */
namespace Dazidiro.Foundation.Tests;

public class TasksExtensionsTests
{
    public TasksExtensionsTests() => MainThread.Reset(() => DateTimeOffset.UnixEpoch);

    [Fact]
    public async Task Results_are_mapped_in_sequence_and_errors_pass()
    {
        var sum = from a in Task.FromResult(2)
                  from b in Task.FromResult(a + 1)
                  select a + b;
        // a is 2 and b is 2 + 1, so the sum is 5.
        Assert.Equal(5, await sum);
        await Assert.ThrowsAsync<InvalidOperationException>(() => Task.FromException<int>(new InvalidOperationException()).Select(value => value * 2));
    }

    [Fact]
    public async Task A_task_that_takes_too_long_fails_but_not_one_that_fails_in_time()
    {
        var endless = new TaskCompletionSource().Task.TimeoutAfter(0.5f);
        // It has failed before the limit, so its own exception must come out and not a
        // TimeoutException.
        var failing = Task.FromException(new InvalidOperationException()).TimeoutAfter(0.5f);
        Pass(0.4);
        Assert.False(endless.IsCompleted);
        // 0.4 + 0.2 goes past the limit of 0.5.
        Pass(0.2);
        await Assert.ThrowsAsync<TimeoutException>(() => endless);
        await Assert.ThrowsAsync<InvalidOperationException>(() => failing);
    }

    [Fact]
    public async Task Waiting_ends_with_its_condition_its_error_or_its_limit()
    {
        var polls = 0;
        // True for the first two polls and false at the third, which ends the wait.
        var third = TasksExtensions.WaitWhile(() => ++polls < 3, periodSeconds: 0.1f);
        var broken = TasksExtensions.WaitWhile(() => throw new InvalidOperationException());
        var asked = 0;
        var endless = TasksExtensions.WaitWhile(() => ++asked > 0, periodSeconds: 0.1f, timeoutSeconds: 0.35f);

        for (var i = 0; i < 5; i++) Pass(0.1);
        await third;
        await Assert.ThrowsAsync<InvalidOperationException>(() => broken);
        await Assert.ThrowsAsync<TimeoutException>(() => endless);

        // Ten more periods pass below without a poll, so a wait that timed out has also stopped
        // asking.
        var before = asked;
        Pass(1);
        Assert.Equal(before, asked);
    }

    static void Pass(double seconds)
    {
        MainThread.UnscaledScheduler.Advance(TimeSpan.FromSeconds(seconds));
        // Comes second, so that whatever the advance has posted still runs in the same call.
        MainThread.RunPosted();
    }
}
