/*
 * Tests when SessionService begins a session and what it writes into the SessionSavegame. A
 * session needs a savegame and the game-started event, in either order, and begins again after a
 * long absence or with another savegame. Tests make absences with Pause or by advancing the clock
 * alone. The record belongs to the test and not to the game, so it outlives restarts.
 */
using Dazidiro.Savegames;
using Dazidiro.Testing;

namespace Dazidiro.Common.Tests;

public class SessionServiceTests
{
    readonly SessionSavegame record = new();

    [Fact]
    public async Task Sessions_start_with_the_game_and_after_a_long_absence()
    {
        await using var game = Start();
        var sessions = game.Resolve<ISessionService>();
        game.Resolve<ISessionSavegameDependentService>().SetSessionSavegame(record);
        // A fresh record stands at -1, so that the first session gets the number 0.
        Assert.Equal(-1, record.SessionCount);
        game.Resolve<IGameLifecycleEventBus>().PublishGameStarted();
        Assert.Equal((0, 1), (record.SessionCount, record.UniqueDaysPlayed));

        game.Run(10.1);
        // Just under the limit: the pause is counted but the session goes on, whereas the 60
        // seconds below begin a new one.
        game.Pause(TimeSpan.FromSeconds(59.9));
        Assert.Equal((0, 1), (sessions.CurrentSessionCount.Value, sessions.AppPausesSinceStart.Value));

        game.Pause(TimeSpan.FromSeconds(60));
        Assert.Equal((1, 2), (sessions.CurrentSessionCount.Value, sessions.AppPausesSinceStart.Value));
        // Play time is kept in whole seconds and leaves pauses out: 10.1 seconds count as 10, and
        // the 5.1 that follow bring the total to 15.
        Assert.Equal(10 * TimeSpan.TicksPerSecond, record.LastSessionTimeTicks);
        game.Run(5.1);
        Assert.Equal(15 * TimeSpan.TicksPerSecond, record.OverallPlayTimeTicks);
        Assert.Equal(5 * TimeSpan.TicksPerSecond, record.SessionTimeCountedTicks);
        Assert.Equal(1, record.UniqueDaysPlayed);

        game.Pause(TimeSpan.FromDays(1));
        Assert.Equal(2, record.UniqueDaysPlayed);
        Assert.Equal(game.Time.GetUtcNow().Ticks, record.SessionStartTimestampTicks);
    }

    [Fact]
    public async Task A_computer_that_has_slept_with_the_game_open_begins_a_session()
    {
        await using var game = Start();
        game.Resolve<ISessionSavegameDependentService>().SetSessionSavegame(record);
        game.Resolve<IGameLifecycleEventBus>().PublishGameStarted();
        game.Pause(TimeSpan.FromSeconds(59.9));
        game.Run(5);
        // Together with the pause this is more than 60 seconds away, but there was play in between
        // and absences do not add up.
        game.Time.Advance(TimeSpan.FromSeconds(50));
        game.Run(5);
        Assert.Equal((0, 1), (record.SessionCount, record.UniqueDaysPlayed));

        // The clock jumps a day without a pause being reported, and the service notices it while
        // running.
        game.Time.Advance(TimeSpan.FromDays(1));
        game.Run(5);
        Assert.Equal((1, 2), (record.SessionCount, record.UniqueDaysPlayed));
    }

    [Fact]
    public async Task Another_savegame_starts_a_session_at_once_and_the_end_is_stored()
    {
        await using var game = Start();
        game.Resolve<IGameLifecycleEventBus>().PublishGameStarted();
        game.Resolve<ISessionSavegameDependentService>().SetSessionSavegame(record);
        // Setting the same record again starts nothing, so its count stays 0, while the other
        // record goes from 7 to 8.
        game.Resolve<ISessionSavegameDependentService>().SetSessionSavegame(record);
        var other = new SessionSavegame { SessionCount = 7 };
        game.Resolve<ISessionSavegameDependentService>().SetSessionSavegame(other);
        Assert.Equal((0, 8), (record.SessionCount, other.SessionCount));

        game.Run(3);
        var end = game.Time.GetUtcNow().Ticks;
        // A regular restart stores the exact end, unlike a kill, so the time is read just before
        // it.
        game.Restart();
        Assert.Equal(end, other.SessionEndTimestampTicks);
    }

    [Fact]
    public async Task A_killed_game_has_not_played_another_day()
    {
        await using var game = Start();
        // Three starts on one record, with a kill after each, so no regular end is ever stored.
        for (var start = 0; start < 3; start++)
        {
            game.Resolve<ISessionSavegameDependentService>().SetSessionSavegame(record);
            game.Resolve<IGameLifecycleEventBus>().PublishGameStarted();
            game.Run(12);
            // The end time is also stored during play, so after 12 seconds it lags at most 10
            // behind the clock and a kill loses no more than that.
            Assert.InRange(TimeSpan.FromTicks(game.Time.GetUtcNow().Ticks - record.SessionEndTimestampTicks).TotalSeconds, 0, 10);
            game.KillAndRestart();
        }
        Assert.Equal(1, record.UniqueDaysPlayed);
    }

    static PlayedGame Start() => CommonGame.Start(binder => binder.Install<ApplicationSessionInstaller>());
}
