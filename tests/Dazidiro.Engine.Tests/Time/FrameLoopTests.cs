/*
 * Checks the frame loop, its clock, timers, awaits, pauses and real-time pacing. Most tests turn
 * the time by hand: running the loop for a while moves the clock in steps of a sixtieth of a
 * second, so results can be compared exactly. The last two give the clock a time it can't turn and
 * move that from outside, as a real game would see it. Events go into one log in the order in
 * which they happen.
 */
using System.Diagnostics;
using System.Reactive.Linq;
using Dazidiro.Engine.Time;

namespace Dazidiro.Engine.Tests;

public class FrameLoopTests
{
    static readonly DateTimeOffset Start = new(2030, 5, 1, 8, 0, 0, TimeSpan.Zero);

    readonly HandTurnedTime wall = new(Start);
    readonly GameClock clock;
    readonly FrameLoop loop;
    readonly List<string> log = [];
    /// <summary>
    /// xUnit may run each test on another thread, so the one that builds the loop is remembered as
    /// the main thread.
    /// </summary>
    readonly int main = Environment.CurrentManagedThreadId;

    public FrameLoopTests()
    {
        clock = new(wall);
        loop = new(clock);
    }

    [Fact]
    public void A_frame_keeps_its_order()
    {
        // Registered in reverse, so the right order can only come from the phases themselves.
        foreach (var phase in Enum.GetValues<FramePhase>().Reverse()) loop.On(phase, () => log.Add(phase.ToString()));
        MainThread.Post(_ => log.Add("posted"));
        // Due after one frame, so it runs in the only frame there is. Timers come before posted
        // work, although this was posted first.
        MainThread.Scheduler.Schedule(0, TimeSpan.FromSeconds(1 / 60.0), (_, _) => { log.Add("timer"); return System.Reactive.Disposables.Disposable.Empty; });

        loop.Run(FrameLoop.LengthOf(1));

        Assert.Equal(["Input", "Ticks", "Pointer", "FixedStep", "Update", "timer", "posted", "Tweens", "LateUpdate", "EndOfFrame"], log);
    }

    /// <summary>
    /// Thirty seconds are always 1800 frames. At scale 2 there are two fixed steps to a frame on
    /// average, at 0.5 one in two frames, and at 0 none, while the unscaled timer still ticks 30
    /// times.
    /// </summary>
    [Theory]
    [InlineData(1, 30, 1800)]
    [InlineData(2, 60, 3600)]
    [InlineData(0.5f, 15, 900)]
    [InlineData(0, 0, 0)]
    public void Thirty_seconds_are_exactly_thirty_seconds(float scale, int scaledSeconds, int steps)
    {
        int scaledTicks = 0, ticks = 0, fixedSteps = 0;
        Observable.Interval(TimeSpan.FromSeconds(1), MainThread.Scheduler).Subscribe(_ => scaledTicks++);
        Observable.Interval(TimeSpan.FromSeconds(1), MainThread.UnscaledScheduler).Subscribe(_ => ticks++);
        loop.On(FramePhase.FixedStep, () => fixedSteps++);
        clock.TimeScale = scale;

        loop.Run(TimeSpan.FromSeconds(30));

        Assert.Equal((scaledSeconds, 30, steps), (scaledTicks, ticks, fixedSteps));
        // Time is compared without a tolerance, so it must not gather rounding errors over 1800
        // frames.
        Assert.Equal((30.0, 1800, Start.AddSeconds(30), TimeSpan.FromSeconds(30)), (clock.UnscaledTime, clock.FrameCount, clock.UtcNow, clock.Monotonic));
        Assert.Equal(scaledSeconds, clock.Time);
    }

    [Fact]
    public void Awaited_work_goes_on_in_the_frame_that_its_wait_names()
    {
        async Task Play()
        {
            await Wait.Frames(2);
            log.Add($"frame {clock.FrameCount}");
            // Waiting begins at frame 2, at 0.033, so half a second later is 0.533.
            await Wait.Seconds(0.5);
            log.Add($"time {clock.Time:0.00}");
            // The scale becomes 0 after two seconds and the next frame, at 2.017, sees it. One
            // unscaled second later is 3.017, logged as 3.02. A scaled wait would never end here.
            await Wait.Until(() => clock.TimeScale == 0);
            await Wait.UnscaledSeconds(1);
            log.Add($"unscaled {clock.UnscaledTime:0.00}");
            await Task.Run(() => { });
            log.Add(Environment.CurrentManagedThreadId == main ? "main thread" : "elsewhere");
        }
        loop.Do(() => Play().Forget());

        loop.Run(TimeSpan.FromSeconds(2));
        clock.TimeScale = 0;
        loop.Run(TimeSpan.FromSeconds(1.5));
        // The work in Task.Run ends on another thread in its own time, so frames are run until it
        // comes back, for at most ten real seconds.
        var patience = Stopwatch.StartNew();
        while (log.Count < 4 && patience.Elapsed < TimeSpan.FromSeconds(10)) loop.Run(FrameLoop.LengthOf(1));

        Assert.Equal(["frame 2", "time 0.53", "unscaled 3.02", "main thread"], log);
    }

    [Fact]
    public void Failures_of_forgotten_work_are_reported_at_once_and_cancelled_waits_are_none()
    {
        MainThread.Failed += e => log.Add(e.Message);
        using var cancel = new CancellationTokenSource();
        async Task Play(Task wait)
        {
            // A cancelled wait throws here, so the error after it is never reached, and the
            // cancellation itself isn't reported as a failure.
            await wait;
            throw new InvalidOperationException("after the wait");
        }
        loop.Do(() =>
        {
            Play(Wait.Frames(1)).Forget();
            Play(Wait.Seconds(1, cancel.Token)).Forget();
            Play(Wait.Until(() => throw new InvalidOperationException("in the condition"))).Forget();
        });
        cancel.Cancel();

        loop.Run(TimeSpan.FromSeconds(2));

        Assert.Equal(["after the wait", "in the condition"], log);
    }

    [Fact]
    public void A_pause_stops_frames_and_timers_and_quitting_drops_what_was_posted()
    {
        loop.Pauses.Subscribe(paused => log.Add(paused ? "pause" : "back"));
        // A subscriber that fails must not keep the next one from hearing of the end, so "quit"
        // follows "cannot save".
        loop.Quits.Subscribe(_ => throw new InvalidOperationException("cannot save"));
        loop.Quits.Subscribe(_ => log.Add("quit"));
        MainThread.Failed += e => log.Add(e.Message);
        Observable.Interval(TimeSpan.FromSeconds(1), MainThread.Scheduler).Subscribe(_ => log.Add("tick"));

        loop.Run(TimeSpan.FromSeconds(1));
        loop.Pause(true);
        // An hour asked for during a pause brings no frame and no tick. The timer then goes on
        // where it stopped and ticks one second after the return.
        loop.Run(TimeSpan.FromHours(1));
        loop.Pause(false);
        loop.Run(TimeSpan.FromSeconds(1));
        loop.On(FramePhase.Input, loop.Quit);
        // Posted after the posted work of its frame has run, this would wait for the next frame.
        // None comes after quitting, though ten seconds were asked for.
        loop.On(FramePhase.LateUpdate, () => MainThread.Post(_ => log.Add("posted")));
        loop.Run(TimeSpan.FromSeconds(10));

        Assert.Equal(["tick", "pause", "back", "tick", "cannot save", "quit"], log);
    }

    /// <summary>
    /// A hundred pictures of 16 milliseconds are 1.6 seconds or 96 frames. At 5000 milliseconds a
    /// picture is held to 15 frames, a quarter of a second, so that a long stall isn't caught up in
    /// full.
    /// </summary>
    [Theory]
    [InlineData(16, 96)]
    [InlineData(17, 102)]
    [InlineData(50, 300)]
    [InlineData(7, 42)]
    [InlineData(1, 6)]
    [InlineData(5000, 1500)]
    public void A_hundred_pictures_at_any_speed_show_sixty_frames_a_second(int milliseconds, double expected)
    {
        var real = new HandTurnedTime(Start);
        var clock = new GameClock(new Stopped(real));
        var loop = new FrameLoop(clock);
        for (var i = 0; i < 100; i++)
        {
            real.Advance(TimeSpan.FromMilliseconds(milliseconds));
            loop.RunRealTime();
        }

        // A part of a frame may be left over at the end, hence the tolerance of one.
        Assert.Equal(expected, clock.FrameCount, tolerance: 1);
    }

    [Fact]
    public void After_long_work_there_is_a_picture_before_the_next_frame()
    {
        var real = new HandTurnedTime(Start);
        var clock = new GameClock(new Stopped(real));
        var loop = new FrameLoop(clock);
        // The third frame takes a whole second and the others a millisecond. Of the six frames
        // due, the loop runs these three and returns, so that a picture can be drawn before it
        // goes on.
        loop.On(FramePhase.Update, () => real.Advance(TimeSpan.FromSeconds(clock.FrameCount == 3 ? 1 : 0.001)));

        real.Advance(TimeSpan.FromSeconds(0.1)); // six frames are due
        loop.RunRealTime();

        Assert.Equal(3, clock.FrameCount);
    }

    /// <summary>Real time, as seen by a game that doesn't turn it.</summary>
    sealed class Stopped(TimeProvider time) : TimeProvider
    {
        /// <summary>
        /// Only the timestamps follow the wrapped time. The date would still be the system's, so
        /// pacing tests must not rely on it.
        /// </summary>
        public override long TimestampFrequency => time.TimestampFrequency;
        public override long GetTimestamp() => time.GetTimestamp();
    }
}
