/*
 * Drives a FrameScheduler by hand. Its clock function stands still, so time passes only through
 * Advance, and each test picks the length and number of its turns. The tests look at how often
 * work ran, or at whether cancelled work can still be reached.
 */
using System.Reactive.Concurrency;
using System.Reactive.Linq;

namespace Dazidiro.Foundation.Tests;

public class FrameSchedulerTests
{
    [Theory]
    [InlineData(1 / 60.0)]
    [InlineData(0.7)]
    [InlineData(30)]
    public void An_interval_keeps_its_beat_at_any_frame_rate(double frame)
    {
        var scheduler = new FrameScheduler(() => DateTimeOffset.UnixEpoch);
        var ticks = 0;
        using var _ = Observable.Interval(TimeSpan.FromSeconds(1), scheduler).Subscribe(_ => ticks++);

        for (var time = 0.0; time < 30.001; time += frame) scheduler.Advance(TimeSpan.FromSeconds(frame));

        Assert.InRange(ticks, 30, 60);
        // With frames of 30 seconds the loop advances twice, so 60 ticks are due, 30 of them in
        // each turn. The 1e-6 stops a product just below a whole number from losing a tick to the
        // cast.
        Assert.Equal((int)(Math.Ceiling(30.001 / frame) * frame + 1e-6), ticks);
    }

    [Fact]
    public void Work_that_asks_to_run_at_once_for_ever_runs_once_a_turn()
    {
        var scheduler = new FrameScheduler(() => DateTimeOffset.UnixEpoch);
        var runs = 0;
        // Work added during a turn has to wait for the next, or Advance would never return here.
        scheduler.Schedule(Again);
        void Again()
        {
            runs++;
            scheduler.Schedule(Again);
        }

        for (var turn = 1; turn <= 3; turn++)
        {
            scheduler.Advance(TimeSpan.FromSeconds(1));
            Assert.Equal(turn, runs);
        }
    }

    [Fact]
    public void What_was_cancelled_is_forgotten_long_before_its_time()
    {
        var scheduler = new FrameScheduler(() => DateTimeOffset.UnixEpoch);
        var inAWeek = 0;
        // Wanted work among the cancelled, to show that the clearing does not take it along.
        scheduler.Schedule(TimeSpan.FromDays(7), () => inAWeek++);
        var cancelled = Enumerable.Range(0, 200).Select(_ => ScheduleAndCancel(scheduler)).ToArray();
        scheduler.Advance(TimeSpan.FromSeconds(1));
        GC.Collect();
        Assert.DoesNotContain(cancelled, reference => reference.IsAlive);
        scheduler.Advance(TimeSpan.FromDays(7));
        Assert.Equal(1, inAWeek);
    }

    /// <summary>
    /// Inlined, the local work could live on in the caller's frame and keep the object from being
    /// collected.
    /// </summary>
    [System.Runtime.CompilerServices.MethodImpl(System.Runtime.CompilerServices.MethodImplOptions.NoInlining)]
    static WeakReference ScheduleAndCancel(FrameScheduler scheduler)
    {
        var work = new object();
        // The closure holds work, so whoever keeps the cancelled action keeps the object alive.
        scheduler.Schedule(TimeSpan.FromDays(1), () => GC.KeepAlive(work)).Dispose();
        return new(work);
    }
}
