/*
 * Checks how TimeoutHelper counts down on a scheduler whose time is moved by hand, with one limit
 * started at once, one waiting and one endless.
 */
using System.Reactive.Concurrency;

namespace Dazidiro.Common.Tests;

public sealed class TimeoutTests
{
    static readonly TimeSpan Minute = TimeSpan.FromMinutes(1);

    [Fact]
    public void A_limit_runs_from_its_start_or_from_the_first_look_at_it_and_never_below_nothing()
    {
        var clock = new HistoricalScheduler(DateTimeOffset.UnixEpoch);
        var (started, waiting, endless) = (new TimeoutHelper(Minute, true, clock), new TimeoutHelper(Minute, false, clock),
            new TimeoutHelper(TimeSpan.MaxValue, true, clock));

        clock.AdvanceBy(Minute / 4);
        // After 15 seconds the started limit has 45 left. The waiting one still has its full
        // minute, and this very look starts it.
        Assert.Equal((Minute * 0.75, Minute), (started.RemainingTime(), waiting.RemainingTime()));
        clock.AdvanceBy(Minute);
        Assert.Equal((TimeSpan.Zero, TimeSpan.Zero, TimeSpan.MaxValue), (started.RemainingTime(), waiting.RemainingTime(), endless.RemainingTime()));
    }
}
