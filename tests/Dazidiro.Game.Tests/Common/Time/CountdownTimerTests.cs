/*
 * Drives countdown timers by running a game for stated lengths of time and reads their seconds
 * left, progress and state. One theory sets the four time bases against each other. The rest
 * covers expiry, cancelling, timers that count through a pause, and moments of scaled time. Time
 * passes only through Run and Pause, which keeps the expected numbers exact or close to it.
 */
using Dazidiro.Engine.Time;
using Dazidiro.Testing;

namespace Dazidiro.Common.Tests;

public class CountdownTimerTests
{
    [Fact]
    public async Task A_timer_counts_down_expires_once_and_can_be_cancelled()
    {
        await using var game = CommonGame.Start();
        var timer = Timer(game, TimeBaseType.ScaledTime);
        var expired = 0;
        timer.OnExpire.Subscribe(() =>
        {
            // Subscribers see the timer already stopped, so they may start it again from here
            // without finding it still running.
            Assert.False(timer.IsRunning.Value);
            expired++;
        });

        timer.StartWithElapsedTime(10, 4);
        // Of 10 seconds 4 are gone, which leaves 6 and a progress of 0.4.
        Assert.Equal((6, 0.4f), (timer.SecondsLeft.Value, timer.TimerProgress.Value));
        game.Run(5.9);
        Assert.Equal(0, expired);
        // Brings the total to 6.1 seconds, just past the 6 that were left.
        game.Run(0.2);
        Assert.Equal((1, 0.0, 1f), (expired, timer.SecondsLeft.Value, timer.TimerProgress.Value));

        timer.StartFromNow(0);
        // A length of zero expires within the call itself, with no frame in between.
        Assert.Equal(2, expired);
        timer.StartFromNow(5);
        timer.Cancel();
        game.Run(10);
        // Cancelling raises no expiry and puts the progress back to 0, whereas a timer that ran
        // out stays at 1.
        Assert.Equal((2, 0.0, 0f), (expired, timer.SecondsLeft.Value, timer.TimerProgress.Value));

        // Unlike StartFromNow, the Try form refuses a length of zero.
        Assert.False(timer.TryStartFromNow(0));
        timer.RestartTimerTowards(game.Time.GetUtcNow().UtcDateTime.AddSeconds(3), game.Resolve<ITimeService>());
        Assert.Equal(3, timer.SecondsLeft.Value, 3);
    }

    /// <summary>
    /// The game runs for 1 second in all and is paused for 30. Scaled time counts 1 × 2 = 2,
    /// unscaled time 1, real time 1 + 30 = 31, and virtual time 1 × 2 × 3 = 6, each taken from 100.
    /// </summary>
    [Theory]
    [InlineData(TimeBaseType.ScaledTime, 98)]
    [InlineData(TimeBaseType.UnscaledTime, 99)]
    [InlineData(TimeBaseType.RealTime, 69)]
    [InlineData(TimeBaseType.GameVirtualTime, 94)]
    public async Task Each_time_base_counts_in_its_own_way(TimeBaseType timeBase, double secondsLeft)
    {
        await using var game = CommonGame.Start();
        var timer = Timer(game, timeBase);
        timer.StartFromNow(100);

        // Scaled time runs twice as fast, the game's own time three times as fast as that.
        game.Resolve<GameClock>().TimeScale = 2;
        game.Resolve<IVirtualGameTimeModifier>().SetTimeScale(3);
        game.Run(0.5);
        game.Pause(TimeSpan.FromSeconds(30));
        // Setting the date back by a day must not move any of the timers, not even the one on real
        // time.
        game.Time.SetDate(PlayedGame.FirstMorning.AddDays(-1));
        game.Run(0.5);
        Assert.Equal(secondsLeft, timer.SecondsLeft.Value, 3);

        game.Resolve<IVirtualGameTimeModifier>().SetIsPaused(true);
        game.Run(1);
        // Compares two truths: the virtual timer must stand still while paused, and each of the
        // others must have moved on.
        Assert.Equal(timeBase == TimeBaseType.GameVirtualTime, Math.Abs(secondsLeft - timer.SecondsLeft.Value) < 0.001);
    }

    [Fact]
    public async Task A_synced_timer_follows_the_clock_through_a_pause()
    {
        await using var game = CommonGame.Start();
        var timer = new SyncedCountdownTimer(MainThread.Scheduler, game.Resolve<IDispatcher>(), game.Resolve<IDisposer>());
        // There is no start to tell before the first StartFromNow, and asking for it throws.
        Assert.Throws<VirtualTimeConversionException>(() => timer.StartTimestamp);

        timer.StartFromNow(60L);
        game.Run(10);
        Assert.Equal(50, timer.SecondsLeft.Value, 1);
        game.Pause(TimeSpan.FromSeconds(20));
        // The 20 seconds of the pause count as well, so 50 become 30, while the total stays at 60.
        Assert.Equal(30, timer.SecondsLeft.Value, 1);
        Assert.Equal(60, timer.TotalDurationSeconds);
        game.Run(31);
        Assert.Equal((0.0, true, false), (timer.SecondsLeft.Value, timer.IsExpired.Value, timer.IsRunning.Value));

        timer.StartFromNow(5.0);
        timer.Cancel();
        game.Run(6);
        // The expiry of the first run does not linger after a new start and a cancel.
        Assert.False(timer.IsExpired.Value);
    }

    [Fact]
    public async Task Moments_of_scaled_time_come_nearer_and_do_not_mix_with_dates()
    {
        await using var game = CommonGame.Start();
        var provider = new EngineScaledVirtualTimeProvider(game.Resolve<IDispatcher>(), game.Resolve<GameClock>());
        using var moment = provider.InSecondsFromNow(5);
        game.Run(2);
        Assert.Equal(3, provider.RemainingUntil(moment).TotalSeconds, 3);
        // A moment of scaled time and a date have no common zero, so their difference throws
        // instead of giving a number.
        Assert.Throws<VirtualTimeConversionException>(() => moment.Diff(new SystemVirtualTime(default)));
    }

    static ICountdownTimer Timer(PlayedGame game, TimeBaseType timeBase) => game.Resolve<ICountdownTimerFactory>().Create(timeBase, game.Resolve<IDisposer>());
}
