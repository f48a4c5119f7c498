/*
 * Checks how the game tells the time when the service is away, when the computer's date is wrong
 * and when the service itself gives an odd date. Each test starts a whole game, breaks or bends
 * the service's answers through ServiceFaults, lets time pass with Run and then asks the clock,
 * the countdown or the log.
 */
using System.Net;
using Dazidiro.LocalBackend;
using Dazidiro.Testing;

namespace Dazidiro.Backend.Tests;

public class ServerTimeTests
{
    [Fact]
    public async Task A_countdown_follows_the_service_and_not_the_date_of_the_computer()
    {
        await using var game = PlayedGame.Start();
        using var lifetime = new DisposalScope();
        var end = new InMemoryServerCountdownTimerPersistence();
        var countdown = game.Resolve<IServerCountdownTimerFactory>().Create(lifetime);
        var clock = game.Resolve<IServerTimeService>();

        game.ServiceFaults.Always(Fault.Offline);
        game.Run(TimeSpan.FromMinutes(6)); // now nobody is sure how late it is
        // With no certain time there is no valid end to store, so the countdown goes by the time
        // that passes: 600 less 100 leaves 500.
        countdown.StartFromNow(600, end);
        Assert.False(end.EndTimeIsValid);
        game.Run(TimeSpan.FromSeconds(100));
        Assert.Equal(500, countdown.SecondsLeft.Value, tolerance: 2);

        game.ServiceFaults.Always(null);
        // Only the date jumps back. The countdown must go on from 500, so about 410 are left 90
        // seconds later, and the end is now fixed by the service's time.
        game.Time.SetDate(game.Time.GetUtcNow().AddDays(-3)); // the service says now what time it is
        game.Run(TimeSpan.FromSeconds(90));
        Assert.True(end.EndTimeIsValid);
        Assert.Equal(clock.UtcNow.AddSeconds(countdown.SecondsLeft.Value), end.EndTime, TimeSpan.FromSeconds(1));
        Assert.InRange(countdown.SecondsLeft.Value, 380, 500);

        // Nine minutes are 540 seconds, more than can be left.
        game.Run(TimeSpan.FromMinutes(9));
        Assert.False(countdown.IsRunning.Value);
    }

    [Fact]
    public async Task A_date_far_from_the_last_one_counts_when_it_is_said_twice()
    {
        await using var game = PlayedGame.Start();
        var clock = game.Resolve<IServerTimeService>();
        var ahead = 0;
        game.ServiceFaults.Always(
            Fault.Garble(answer => answer.Headers.Date += TimeSpan.FromDays(ahead)), request => request.RequestUri!.AbsolutePath.EndsWith("/time"));
        double DaysAhead() => Math.Round((clock.UtcNow - game.Time.GetUtcNow().UtcDateTime).TotalDays);

        // A single 200 is not believed, and the 0 after it clears the doubt, so the next 200
        // counts as the first again. The one after that is believed. The way back to 0 takes two
        // answers as well.
        foreach (var (said, believed) in new[] { (200, 0), (0, 0), (200, 0), (200, 200), (0, 200), (0, 0) })
        {
            ahead = said;
            game.Run(TimeSpan.FromSeconds(60));
            Assert.Equal((said, believed), (said, DaysAhead()));
            Assert.True(clock.IsInSync.Value);
        }
    }

    [Fact]
    public async Task What_needs_the_right_time_waits_until_the_service_has_confirmed_it()
    {
        await using var game = PlayedGame.Start();
        var isTimeCertain = game.Resolve<IServerConnectionAvailabilityModel>().IsConnected;
        Assert.True(isTimeCertain.Value);

        game.ServiceFaults.Always(Fault.Offline);
        game.Run(TimeSpan.FromMinutes(4));
        Assert.True(isTimeCertain.Value);
        // Time spent away counts too: four minutes and two make six without an answer, and
        // certainty is lost, while the clock itself still runs on correctly.
        game.Pause(away: TimeSpan.FromMinutes(2));
        Assert.Equal(game.Time.GetUtcNow().UtcDateTime, game.Resolve<IServerTimeService>().UtcNow, TimeSpan.FromSeconds(1));
        game.Run(TimeSpan.FromSeconds(2));
        Assert.False(isTimeCertain.Value);

        game.ServiceFaults.Always(null);
        game.Run(TimeSpan.FromMinutes(2));
        Assert.True(isTimeCertain.Value);
    }

    [Fact]
    public async Task A_service_that_is_away_for_long_does_not_fill_the_log()
    {
        await using var game = PlayedGame.Start();
        game.ServiceFaults.Always(Fault.Status(HttpStatusCode.BadGateway));
        game.Run(TimeSpan.FromMinutes(20));
        var failures = File.ReadLines(Path.Combine(game.Profile, "log.txt")).Where(line => line.Contains(" error: ")).ToArray();
        Assert.Contains(failures, line => line.Contains("ServerTime"));
        // Twenty minutes of failures must leave at least one line, but not one for every try.
        Assert.InRange(failures.Length, 1, 10); // one for each thing that is asked for
    }
}
